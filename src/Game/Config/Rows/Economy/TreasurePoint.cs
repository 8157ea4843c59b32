namespace Marrowfel;

/// <summary>Milestones of the box points.</summary>
public sealed class TreasurePoint
{
    /// <summary>Milestone number.</summary>
    public int Id;

    /// <summary>Milestone group (key of the grouping).</summary>
    public int Type;

    /// <summary>Points needed for the step.</summary>
    public int Point;

    /// <summary>Item ids of the reward triple.</summary>
    public int[] Rewards = [];

    /// <summary>Goods kinds.</summary>
    public EGoodsType[] EGoodsType = [];

    /// <summary>Amounts.</summary>
    public int[] Number = [];

    /// <summary>1 marks a repeating step.</summary>
    public int IsLoop;
}
