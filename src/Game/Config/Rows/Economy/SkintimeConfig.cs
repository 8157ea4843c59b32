namespace Marrowfel;

/// <summary>A skin offer.</summary>
public sealed class SkintimeConfig
{
    /// <summary>Skin offer id.</summary>
    public string ID = "";

    /// <summary>Purchase options, each an ECostType number and a price joined by "_".</summary>
    public string[] CostType = [];

    /// <summary>Duration of the skin (not read by the game).</summary>
    public int Skintime;
}
