namespace Marrowfel;

/// <summary>A good sold in a store or bought with money.</summary>
public sealed class GoodsConfig
{
    /// <summary>Goods id (referenced by every goodsId field).</summary>
    public string ID = "";

    /// <summary>Kind granted.</summary>
    public EGoodsType GoodsType;

    /// <summary>How it is paid (free, rewarded ad, diamonds, purchase, keys).</summary>
    public ECostType CostType;

    /// <summary>Price in the cost kind.</summary>
    public float CostValue;

    /// <summary>Amount granted.</summary>
    public int Value;

    /// <summary>Purchases allowed per day; at 9999 and above purchases are not counted (unlimited).</summary>
    public int TimesPerDay;

    /// <summary>Not read by the game.</summary>
    public float Plus;

    /// <summary>Store section.</summary>
    public StoreType StoreType;

    /// <summary>Chance from 0 to 1 that the good is offered in the daily store roll.</summary>
    public float GoodsLook;

    /// <summary>Sprite name of the good.</summary>
    public string GoodsIcon = "";
}
