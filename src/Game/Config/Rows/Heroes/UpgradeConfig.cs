namespace Marrowfel;

/// <summary>The hero level curve, also used for the pet: row index = level - 1, row count = maximum level.</summary>
public sealed class UpgradeConfig
{
    /// <summary>Row number.</summary>
    public int ID;

    /// <summary>Coins to reach the next level.</summary>
    public int Levelup_cost;

    /// <summary>Stat multiplier at this level.</summary>
    public float coefficient;
}
