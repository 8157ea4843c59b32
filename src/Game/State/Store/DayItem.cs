namespace Marrowfel;

/// <summary>One offer of the daily store.</summary>
public sealed class DayItem
{
    /// <summary>The row of the table from which it was drawn, and that row's kind.</summary>
    public int Id;
    public int Type;

    public int SaleGoods;
    public EGoodsType EGoodsType;
    public int Number;
    public int Price;

    /// <summary>Tenths of the full price.</summary>
    public int Discount;

    /// <summary>It was bought today.</summary>
    public bool Purchase;

    public string icon = "";
    public ItemSort ItemSort;
}
