namespace Marrowfel;

/// <summary>Offers of the daily store roll.</summary>
public sealed class Market
{
    /// <summary>Offer number.</summary>
    public int Id;

    /// <summary>Offer group.</summary>
    public int Type;

    /// <summary>Item ids.</summary>
    public int[] SaleGoods = [];

    /// <summary>Goods kinds.</summary>
    public EGoodsType[] EGoodsType = [];

    /// <summary>Amounts.</summary>
    public int[] Number = [];

    /// <summary>Prices, parallel to the goods.</summary>
    public int[] Price = [];

    /// <summary>Discounts, parallel to the goods.</summary>
    public int[] Discount = [];

    /// <summary>Pick weights, parallel to the goods.</summary>
    public int[] Weight = [];
}
