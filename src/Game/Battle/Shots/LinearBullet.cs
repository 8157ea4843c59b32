using System.Numerics;
using Art;
using Host;

namespace Marrowfel;

/// <summary>Flies straight to its target, wherever that goes.</summary>
public sealed class LinearBullet : PropBase
{
    /// <summary>Battle units in a second.</summary>
    public required float moveSpeed { get; init; }

    public override bool PerFrame => true;

    /// <param name="sprite">One of the shots in <see cref="BattleSprites"/>.</param>
    public static Node Template(string sprite, float speed)
    {
        var node = new Node(sprite);
        new Node("picture") { Scale = new Vector2(UnitViews.Scale) }.Under(node)
            .Add(new Image { Sprite = BattleSprites.Sheet[sprite] });
        return node.Add(new LinearBullet { moveSpeed = speed }).Node;
    }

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
        Node.Angle = MathF.Atan2(-way.Y, -way.X) * 180 / MathF.PI;
    }
}
