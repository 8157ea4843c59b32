namespace Marrowfel;

/// <summary>One VIP level.</summary>
public sealed class VIP
{
    /// <summary>Level number.</summary>
    public int VipLevel;

    /// <summary>Cumulative purchase amount that reaches the level.</summary>
    public float Amount;

    /// <summary>Exchanges of diamonds for coins that a day has more.</summary>
    public int CoinsPurchased;

    /// <summary>Income bonus factor.</summary>
    public float GoldYield;

    /// <summary>Times a day that the daily store can be drawn anew, beside the usual.</summary>
    public int MarketRefresh;

    /// <summary>Flat attack bonus.</summary>
    public int Atk;

    /// <summary>Attack bonus factor.</summary>
    public float AtkPercent;

    /// <summary>Flat health bonus.</summary>
    public int Hp;

    /// <summary>Health bonus factor.</summary>
    public float HpPercent;

    /// <summary>Item ids of the level's discount pack.</summary>
    public int[] DiscountItem = [];

    /// <summary>Goods kinds of the pack.</summary>
    public EGoodsType[] EGoodsType = [];

    /// <summary>Amounts of the pack.</summary>
    public int[] Number = [];

    /// <summary>List price of the pack.</summary>
    public int Price;

    /// <summary>Discounted price of the pack.</summary>
    public int DiscountPrice;
}
