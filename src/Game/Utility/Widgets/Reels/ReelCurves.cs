using Host;

namespace Marrowfel.UI;

/// <summary>
/// How the reels of the slot machine and of the dungeons move. The pieces of a spin join without a jump in speed when it
/// is timed as usual.
/// </summary>
public static class ReelCurves
{
    /// <summary>Draws back a little and leaps off.</summary>
    public static readonly Func<float, float> Start =
        new Curve(new(0, 0), new(0.45f, -0.12f), new(1, 1, 2.4f)).Evaluate;

    public static readonly Func<float, float> Roll = Ease.Linear;

    /// <summary>Runs into its stop and bounces back: for 0.7 seconds.</summary>
    public static readonly Func<float, float> Stop = new Curve(
        new(0, 0, 0, 1.58f), new(0.66f, 1, 1.2f, 0.9f), new(0.74f, 1.02f), new(0.87f, 0.996f), new(1, 1)).Evaluate;

    /// <summary>Creeps towards the last symbol and drops into place: for 1.2 seconds.</summary>
    public static readonly Func<float, float> SlowStop = new Curve(
        new(0, 0, 0, 2.7f), new(0.5f, 0.88f, 0.45f, 0.45f), new(0.84f, 1.012f), new(0.93f, 0.998f), new(1, 1)).Evaluate;

    /// <summary>The stops by the numbers that the awards' rows give them.</summary>
    public static readonly Func<float, float>[] Stops = [Stop, SlowStop];
}
