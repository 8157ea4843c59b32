namespace Marrowfel;

/// <summary>A box pool.</summary>
public sealed class EquipContentConfig
{
    /// <summary>Box pool id.</summary>
    public int ID;

    /// <summary>Item ids.</summary>
    public int[] Content = [];

    /// <summary>Goods kinds.</summary>
    public EGoodsType[] EGoodsType = [];

    /// <summary>Amounts.</summary>
    public int[] Number = [];

    /// <summary>Pick weights.</summary>
    public int[] Weight = [];
}
