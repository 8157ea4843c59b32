namespace Host;

/// <summary>How a tween gets from 0 to 1. Any function of one's own will do, also a <see cref="Curve"/>.</summary>
public static class Ease
{
    const float Overshoot = 1.70158f;

    public static readonly Func<float, float> Linear = t => t;

    public static readonly Func<float, float> InSine = t => 1 - MathF.Cos(t * MathF.PI / 2);
    public static readonly Func<float, float> OutSine = t => MathF.Sin(t * MathF.PI / 2);
    public static readonly Func<float, float> InOutSine = t => (1 - MathF.Cos(t * MathF.PI)) / 2;

    public static readonly Func<float, float> InQuad = t => t * t;
    public static readonly Func<float, float> OutQuad = t => 1 - InQuad(1 - t);

    public static readonly Func<float, float> InQuint = t => t * t * t * t * t;
    public static readonly Func<float, float> OutQuint = t => 1 - InQuint(1 - t);

    /// <summary>Draws back first.</summary>
    public static readonly Func<float, float> InBack = t => t * t * ((Overshoot + 1) * t - Overshoot);

    /// <summary>Shoots over the goal and comes back.</summary>
    public static readonly Func<float, float> OutBack = t => 1 - InBack(1 - t);
}
