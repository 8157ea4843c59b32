using Host;

namespace Marrowfel.UI;

/// <summary>
/// How the reels of the slot machine and of the dungeons move. The pieces of a spin belong together: a reel reaches its
/// full speed with the start, and the stop takes it over from there.
/// </summary>
public static class ReelCurves
{
    /// <summary>Draws back a little and leaps off.</summary>
    public static readonly Func<float, float> Start =
        new Curve(new(0, 0), new(0.45f, -0.12f), new(1, 1, 2.4f)).Evaluate;

    /// <summary>The same for a long reel, which has a far way to go.</summary>
    public static readonly Func<float, float> LongStart =
        new Curve(new(0, 0), new(0.3f, -0.012f), new(1, 1, 1.6f)).Evaluate;

    public static readonly Func<float, float> Roll = Ease.Linear;

    /// <summary>
    /// For a long reel, which passes about a cell in a frame. A little more than one looks fast; just one would look as
    /// if it stood still.
    /// </summary>
    public static readonly Func<float, float> LongRoll = t => 1.2f * t;

    /// <summary>Slows down over the last symbols, runs into its stop and bounces back: for 0.7 seconds.</summary>
    public static readonly Func<float, float> Stop = new Curve(
        new(0, 0, 0, 2.4f), new(0.42f, 0.80f, 1.15f, 1.15f), new(0.69f, 1, 0.45f, 0.45f), new(0.76f, 1.016f),
        new(0.88f, 0.997f), new(1, 1)).Evaluate;

    /// <summary>Creeps towards the last symbol and drops into place: for 1.2 seconds.</summary>
    public static readonly Func<float, float> SlowStop = new Curve(
        new(0, 0, 0, 2.7f), new(0.5f, 0.88f, 0.45f, 0.45f), new(0.84f, 1.012f), new(0.93f, 0.998f), new(1, 1)).Evaluate;

    /// <summary>Slows down evenly, for a long reel: for 1.5 seconds.</summary>
    public static readonly Func<float, float> LongStop = new Curve(
        new(0, 0, 0, 4.5f), new(0.4f, 0.78f, 0.85f, 0.85f), new(0.84f, 1.008f), new(0.93f, 0.999f), new(1, 1)).Evaluate;

    /// <summary>The stops by the numbers that the awards' rows give them.</summary>
    public static readonly Func<float, float>[] Stops = [Stop, SlowStop];

    /// <summary>The same curve, which tells when the reel runs into its stop; it bounces a little after that.</summary>
    public static Func<float, float> Hitting(Func<float, float> curve, Action hit)
    {
        bool hasHit = false;
        return time =>
        {
            float way = curve(time);
            if (way >= 1 && !hasHit)
            {
                hasHit = true;
                hit();
            }
            return way;
        };
    }
}
