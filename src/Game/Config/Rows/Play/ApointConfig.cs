namespace Marrowfel;

/// <summary>Adaptive weights of one slot award in the main pool.</summary>
public sealed class ApointConfig
{
    /// <summary>Slot award id (key).</summary>
    public string ContentId = "";

    /// <summary>
    /// Replacement weights; when the slot machine adjusts this award with count n, entry n becomes the award's weight
    /// in the main pool.
    /// </summary>
    public int[] Weight = [];

    /// <summary>Not read by the game.</summary>
    public int[] Apoint = [];

    /// <summary>In the row of the bonus, its percentage.</summary>
    public int[] Value = [];
}
