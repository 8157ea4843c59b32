namespace Marrowfel;

/// <summary>One step of the main task line.</summary>
public sealed class MaintaskConfig
{
    /// <summary>Step id.</summary>
    public string ID = "";

    /// <summary>Text key of the task text.</summary>
    public string TaskDes = "";

    /// <summary>Task kind, a number of TaskTypes.</summary>
    public int TaskType;

    /// <summary>Targets of the task; entry 0 is the main target (for level tasks a level number).</summary>
    public List<int> TaskTypeValue = [];

    /// <summary>Item id of the reward.</summary>
    public int Award;

    /// <summary>Goods kind of the reward.</summary>
    public EGoodsType ActAward;

    /// <summary>Amount of the reward.</summary>
    public int ActAwardNum;
}
