using System.Numerics;
using Host;

namespace Marrowfel;

/// <summary>
/// Lightning somewhere in the sky, now and then, and wind. Only the thin bolt flashes; the light around it fades softly
/// and comes at most three times a second, because a flickering screen can harm people.
/// </summary>
sealed class Storm : Component
{
    const float Gusts = 0.8f;
    const float Light = 0.5f;
    const float Fading = 1.5f;

    readonly Random random = new(1);
    float wait;
    float time;
    bool isLit;

    public required Node Thunder { get; init; }
    public required Node Glow { get; init; }
    public required SceneryLayer Wind { get; init; }

    protected override void Created()
    {
        Thunder.Active = false;
        Glow.Alpha = 0;
        wait = Between(0.1f, 2);
    }

    protected override void Update(float dt)
    {
        time += dt;
        Wind.Scroll += dt * Gusts;
        Glow.Alpha = MathF.Max(0, Glow.Alpha - dt * Fading);
        if (time < wait)
            return;
        time = 0;
        isLit = !isLit;
        Thunder.Active = isLit;
        wait = isLit ? Between(0.02f, 0.03f) : Between(0.1f, 2);
        if (isLit)
            Strike();
    }

    void Strike()
    {
        var at = new Vector2(Between(-500, 500), Between(830, 970));
        Thunder.Position = new Vector3(at, Thunder.Depth);
        if (Glow.Alpha > 0)
            return;
        Glow.Position = new Vector3(at, Glow.Depth);
        Glow.Alpha = Light;
    }

    float Between(float from, float to) => from + random.NextSingle() * (to - from);
}
