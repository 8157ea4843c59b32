using System.Numerics;
using Host;

namespace Marrowfel;

/// <summary>Leaves at an angle and steers towards its target, harder the longer it flies.</summary>
public sealed class VectorBullet : PropBase
{
    /// <summary>How fast it turns at first, and how much faster after each second.</summary>
    const float Steering = 3;
    const float MoreSteering = 40;

    Vector3 heading;
    float time;

    /// <summary>Battle units in a second.</summary>
    public required float moveSpeed { get; init; }

    /// <summary>Degrees above the way to the target at which it leaves.</summary>
    public required float direction { get; init; }

    public override bool PerFrame => true;

    public static Node Template(string sprite, float speed, float direction) =>
        Make(sprite, new VectorBullet { moveSpeed = speed, direction = direction });

    public override void OnUpdate(float deltaTime)
    {
        float step = moveSpeed * deltaTime;
        if (WayBefore(step) is not { } way)
            return;
        time += deltaTime;
        float turn = MathF.Min(1, (Steering + MoreSteering * time) * deltaTime);
        heading = Vector3.Normalize(Vector3.Lerp(heading, Vector3.Normalize(way), turn));
        Node.Position += heading * step;
        Face(heading, deltaTime);
    }

    protected override void Begin()
    {
        time = 0;
        float side = Goal is { } goal && goal.X < Node.X ? -1 : 1;
        var (sin, cos) = MathF.SinCos(direction * MathF.PI / 180);
        heading = new Vector3(side * cos, sin, 0);
    }
}
