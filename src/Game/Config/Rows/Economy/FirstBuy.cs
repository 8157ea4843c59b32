namespace Marrowfel;

/// <summary>The first-purchase pack.</summary>
public sealed class FirstBuy
{
    /// <summary>Pack number.</summary>
    public int Id;

    /// <summary>Item ids of the reward triple.</summary>
    public int[] SaleGoods = [];

    /// <summary>Goods kinds of the reward triple.</summary>
    public EGoodsType[] EGoodsType = [];

    /// <summary>Amounts of the reward triple.</summary>
    public int[] Number = [];

    /// <summary>Goods id of the purchase.</summary>
    public string goodsId = "";

    /// <summary>Text key of the description.</summary>
    public string Des = "";
}
