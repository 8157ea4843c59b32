namespace Marrowfel;

/// <summary>Handbook milestones earned by collecting heroes.</summary>
public sealed class CodexReward
{
    /// <summary>Milestone number.</summary>
    public int Id;

    /// <summary>Handbook points needed.</summary>
    public int Points;

    /// <summary>Item ids of the reward triple.</summary>
    public int[] Reward = [];

    /// <summary>Goods kinds.</summary>
    public EGoodsType[] EGoodsType = [];

    /// <summary>Amounts.</summary>
    public int[] Number = [];
}
