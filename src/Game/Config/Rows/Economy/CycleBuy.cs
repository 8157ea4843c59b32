namespace Marrowfel;

/// <summary>A gift pack that can be bought a number of times per day, week or month.</summary>
public sealed class CycleBuy
{
    /// <summary>Pack number.</summary>
    public int Id;

    /// <summary>Period (day, week, month).</summary>
    public CycleBuyType Type;

    /// <summary>Item ids of the reward triple.</summary>
    public int[] SaleGoods = [];

    /// <summary>Goods kinds.</summary>
    public EGoodsType[] EGoodsType = [];

    /// <summary>Amounts.</summary>
    public int[] Number = [];

    /// <summary>Purchases allowed per period.</summary>
    public int Times;

    /// <summary>Goods id of the purchase.</summary>
    public string goodsId = "";
}
