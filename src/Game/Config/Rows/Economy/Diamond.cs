namespace Marrowfel;

/// <summary>A diamond pack of the diamond store.</summary>
public sealed class Diamond
{
    /// <summary>Pack number.</summary>
    public int Id;

    /// <summary>Not read by the game.</summary>
    public int DiamondNum;

    /// <summary>Kind granted.</summary>
    public EGoodsType EGoodsType;

    /// <summary>Amount granted.</summary>
    public int Number;

    /// <summary>Bonus share, shown as a percentage (value times 100).</summary>
    public float DiamondAdditional;

    /// <summary>Goods id of the purchase.</summary>
    public string goodsId = "";

    /// <summary>Sprite name.</summary>
    public string GoodsIcon = "";
}
