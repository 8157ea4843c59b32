namespace Marrowfel;

/// <summary>A prize wheel for a range of progress.</summary>
public sealed class PrizeWheelConfig
{
    /// <summary>Wheel number.</summary>
    public int roll_id;

    /// <summary>Chapter threshold of the wheel.</summary>
    public int roll_level;

    /// <summary>Item ids of the segments.</summary>
    public int[] Item_id = [];

    /// <summary>Goods kinds of the segments.</summary>
    public EGoodsType[] EGoodsType = [];

    /// <summary>Amounts of the segments.</summary>
    public int[] Number = [];

    /// <summary>Pick weights of the segments.</summary>
    public int[] Weight = [];
}
