namespace Marrowfel;

/// <summary>
/// Coin multiplier of slot awards by chapter; readers take the first row whose Level is at least the chapter, else
/// the last row.
/// </summary>
public sealed class LevelCoinDropConfig
{
    /// <summary>Chapter threshold.</summary>
    public int Level;

    /// <summary>Coin multiplier.</summary>
    public float CoinDropMuti;
}
