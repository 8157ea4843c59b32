using System.Numerics;
using Host;

namespace Marrowfel.UI;

/// <summary>Turns on and on, 10 degrees a second.</summary>
public sealed class Turning : Component
{
    public float Speed { get; set; } = 10;

    protected override void Update(float dt) => Node.Angle -= Speed * dt;
}

/// <summary>Grows and shrinks a little, as if it breathed.</summary>
public sealed class Breathing : Component
{
    const float Cycle = 1.6f;

    float time;

    protected override void Update(float dt)
    {
        time = (time + dt) % Cycle;
        Node.Scale = Vector2.One * (1 + 0.06f * MathF.Sin(time / Cycle * MathF.Tau));
    }
}

/// <summary>Calls for attention every three seconds, then rests.</summary>
public sealed class Nudge : Component
{
    const float Pause = 3;
    const float Length = 0.3f;

    float time;

    protected override void Update(float dt)
    {
        time += dt;
        if (time < Pause)
            return;
        float part = (time - Pause) / Length;
        Node.Scale = Vector2.One * (1 + 0.15f * MathF.Sin(MathF.Min(part, 1) * MathF.PI));
        if (part < 1)
            return;
        Rested();
    }

    protected override void Rested()
    {
        Node.Scale = Vector2.One;
        time = 0;
    }
}

/// <summary>Taps twice and waits, around the point that the finger shows.</summary>
public sealed class Tapping : Component
{
    const float Cycle = 2.2f;
    const float Tap = 0.4f;

    float time;

    protected override void Update(float dt)
    {
        time = (time + dt) % Cycle;
        float press = time < 2 * Tap ? MathF.Sin(time % Tap / Tap * MathF.PI) : 0;
        Node.Scale = Vector2.One * (1 - 0.14f * press);
    }
}

/// <summary>Waves three times, then rests.</summary>
public sealed class Waving : Component
{
    const float Cycle = 4;
    const float Wave = 0.5f;
    const int Waves = 3;

    float time;

    protected override void Update(float dt)
    {
        time = (time + dt) % Cycle;
        Node.Angle = time < Waves * Wave ? 26 * MathF.Sin(time / Wave * MathF.Tau) : 0;
    }
}

/// <summary>Floats to and fro over the screen.</summary>
public sealed class Drifting : Component
{
    const float Crossing = 3.5f;
    const float Bob = 0.75f;

    Vector2? middle;
    float time;

    public required float Width { get; init; }
    public required float Height { get; init; }

    protected override void Update(float dt)
    {
        middle ??= Node.Anchored;
        time += dt;
        float across = ThereAndBack(time / Crossing) - 0.5f;
        float up = Ease.InOutSine(ThereAndBack(time / Bob));
        Node.Anchored = middle.Value + new Vector2(across * Width, up * Height);
    }

    /// <summary>From 0 to 1 and back to 0, again and again.</summary>
    static float ThereAndBack(float time) => 1 - MathF.Abs(time % 2 - 1);
}

/// <summary>Short movements that show the player what has just changed.</summary>
public static class Gestures
{
    /// <summary>Grows and shrinks back once.</summary>
    public static Tween Pulse(this Node node, float scale = 1.15f, float seconds = 0.4f) => Tweens.Sequence()
        .Append(node.ScaleTo(scale, seconds / 2).Ease(Ease.InSine))
        .Append(node.ScaleTo(1, seconds / 2).Ease(Ease.InSine));
}
