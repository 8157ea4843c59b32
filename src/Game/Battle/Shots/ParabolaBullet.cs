using System.Numerics;
using Host;

namespace Marrowfel;

/// <summary>Is thrown: it flies in a bow that ends at its target, also when that moves.</summary>
public sealed class ParabolaBullet : PropBase
{
    /// <summary>How high the bow is, beside the way.</summary>
    const float Height = 0.32f;
    const float LeastHeight = 0.8f;

    Vector3 start;
    float time;
    float seconds;

    /// <summary>Battle units in a second, along the ground.</summary>
    public required float moveSpeed { get; init; }

    public override bool PerFrame => true;

    public static Node Template(string sprite, float speed, float spin = 0) =>
        Make(sprite, new ParabolaBullet { moveSpeed = speed, rotateSpeed = spin });

    public override void OnUpdate(float deltaTime)
    {
        if (Goal is not { } goal)
        {
            CompletedCall(null);
            return;
        }
        time += deltaTime;
        if (time >= seconds)
        {
            Node.Position = goal;
            CompletedCall(goal);
            return;
        }
        var next = At(time / seconds, goal);
        Face(next - Node.Position, deltaTime);
        Node.Position = next;
    }

    protected override void Begin()
    {
        start = Node.Position;
        time = 0;
        seconds = Goal is { } goal ? MathF.Max(Vector3.Distance(start, goal), LeastHeight) / moveSpeed : 0;
    }

    Vector3 At(float share, Vector3 goal)
    {
        float height = MathF.Max(LeastHeight, Height * Vector3.Distance(start, goal));
        var place = Vector3.Lerp(start, goal, share);
        place.Y += 4 * height * share * (1 - share);
        return place;
    }
}
