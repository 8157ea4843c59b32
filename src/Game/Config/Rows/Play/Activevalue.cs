namespace Marrowfel;

/// <summary>An activity-point milestone of the task board.</summary>
public sealed class Activevalue
{
    /// <summary>Milestone id.</summary>
    public string ID = "";

    /// <summary>Activity points needed.</summary>
    public int TaskTypeValue;

    /// <summary>1 daily, otherwise weekly.</summary>
    public int TaskClass;

    /// <summary>Item id of the reward.</summary>
    public int Award;

    /// <summary>Goods kind of the reward.</summary>
    public EGoodsType AwardType;

    /// <summary>Amount of the reward.</summary>
    public int ActAwardNum;
}
