using System.Numerics;
using Host;

namespace Marrowfel;

/// <summary>Flies straight to its target, wherever that goes.</summary>
public sealed class LinearBullet : PropBase
{
    /// <summary>Battle units in a second.</summary>
    public required float moveSpeed { get; init; }

    public override bool PerFrame => true;

    public static Node Template(string sprite, float speed) => Make(sprite, new LinearBullet { moveSpeed = speed });

    public override void OnUpdate(float deltaTime)
    {
        if (Goal is not { } goal)
        {
            CompletedCall(null);
            return;
        }
        var way = goal - Node.Position;
        float step = moveSpeed * deltaTime;
        if (way.Length() <= MathF.Max(step, NearLimit))
        {
            Node.Position = goal;
            CompletedCall(goal);
            return;
        }
        Node.Position += Vector3.Normalize(way) * step;
        Face(way);
    }
}
