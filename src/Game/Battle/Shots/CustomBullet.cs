using System.Numerics;
using Host;

namespace Marrowfel;

/// <summary>Winds along a way of its own first, and flies at its target only then.</summary>
public sealed class CustomBullet : PropBase
{
    Route route = null!;
    float time;

    /// <summary>Points from the muzzle on, for an owner who looks to the right.</summary>
    public required Vector2[] Path { get; init; }

    /// <summary>Seconds along the way, and battle units in a second after it.</summary>
    public required float MoveDuration { get; init; }
    public required float moveSpeed { get; init; }

    public override bool PerFrame => true;

    public static Node Template(string sprite, float speed, float seconds, params Vector2[] path) =>
        Make(sprite, new CustomBullet { moveSpeed = speed, MoveDuration = seconds, Path = path });

    public override void OnUpdate(float deltaTime)
    {
        time += deltaTime;
        if (time >= MoveDuration)
        {
            FlyStraight(moveSpeed * deltaTime, deltaTime);
            return;
        }
        var next = route.At(route.Length * time / MoveDuration);
        Face(next - Node.Position, deltaTime);
        Node.Position = next;
    }

    protected override void Begin()
    {
        time = 0;
        var start = Node.Position;
        float side = Goal is { } goal && goal.X < start.X ? -1 : 1;
        route = Route.Smooth([start, .. Path.Select(point => start + new Vector3(point.X * side, point.Y, 0))]);
    }
}
