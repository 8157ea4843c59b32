using Host;

namespace Marrowfel;

/// <summary>Is there at once: it hits where it appears, and is seen for a moment more.</summary>
public sealed class ImmediacyProp : PropBase
{
    const float Tilt = 30;

    float time;

    /// <summary>Seconds for which it is seen.</summary>
    public required float life { get; init; }

    public override bool PerFrame => true;

    public static Node Template(string sprite, float seconds) => Make(sprite, new ImmediacyProp { life = seconds });

    public override void OnUpdate(float deltaTime)
    {
        time += deltaTime;
        Node.Alpha = 1 - time / life;
        if (time >= life)
            Recycle();
    }

    protected override void Begin()
    {
        time = 0;
        Node.Alpha = 1;
        Node.Angle = Tilt * (2 * App.Current.Random.NextSingle() - 1);
        if (Goal is not { } goal)
            return;
        Node.Position = goal;
        Hit(goal);
    }
}
