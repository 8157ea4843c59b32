namespace Marrowfel;

/// <summary>One outcome of a slot spin.</summary>
public sealed class CasinoAwardConfig
{
    /// <summary>Slot award id (six digits, for example "320013").</summary>
    public string ID = "";

    /// <summary>Goods kind granted.</summary>
    public EGoodsType AwardType;

    /// <summary>Amount granted (also the per-point payment when named by DungeonInformation.lowgift).</summary>
    public float Value;

    /// <summary>The symbol shown on each reel; the number is also the item id of its icon.</summary>
    public EDropItemType[] ItemTypes = [];

    /// <summary>Spin time of each reel.</summary>
    public float[] RollingTime = [];

    /// <summary>Stop time of each reel.</summary>
    public float[] StopTime = [];

    /// <summary>Stop-curve kind of each reel.</summary>
    public int[] Stoptype = [];
}
