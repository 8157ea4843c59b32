namespace Marrowfel;

/// <summary>A prize of the flying advertisement bubble.</summary>
public sealed class FlyItem
{
    /// <summary>Prize number.</summary>
    public int Id;

    /// <summary>Item ids.</summary>
    public int[] SaleGoods = [];

    /// <summary>Goods kinds.</summary>
    public EGoodsType[] EGoodsType = [];

    /// <summary>Amounts.</summary>
    public float[] Number = [];

    /// <summary>Times the prize may be taken.</summary>
    public int Limit;

    /// <summary>Pick weight of the prize.</summary>
    public int Weight;
}
