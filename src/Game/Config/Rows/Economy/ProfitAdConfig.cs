namespace Marrowfel;

/// <summary>
/// Ad reward amounts by progress; readers take the first row whose ad_level exceeds the level index, else the last
/// row.
/// </summary>
public sealed class ProfitAdConfig
{
    /// <summary>Level-index threshold.</summary>
    public int ad_level;

    /// <summary>Coin reward of the ad.</summary>
    public int coin_ad_value;

    /// <summary>Diamond reward of the ad.</summary>
    public int dimone_diamond_value;
}
