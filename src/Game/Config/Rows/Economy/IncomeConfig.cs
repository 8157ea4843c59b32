namespace Marrowfel;

/// <summary>
/// Idle income rates by chapter; readers take the first row whose level is at least the current chapter, else the
/// last row.
/// </summary>
public sealed class IncomeConfig
{
    /// <summary>Chapter threshold.</summary>
    public int level;

    /// <summary>Coin income rate.</summary>
    public float coin_value;

    /// <summary>Dust income rate.</summary>
    public float dust_value;

    /// <summary>Stone income rate.</summary>
    public float stone_value;
}
