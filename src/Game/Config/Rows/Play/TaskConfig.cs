namespace Marrowfel;

/// <summary>A daily or weekly task.</summary>
public sealed class TaskConfig
{
    /// <summary>Task id.</summary>
    public string ID = "";

    /// <summary>1 daily, otherwise weekly.</summary>
    public int TaskClass;

    /// <summary>Claim style of the task's button (1 or 2).</summary>
    public int TaskGetType;

    /// <summary>Text key of the task text.</summary>
    public string TaskDes = "";

    /// <summary>Selection chance of the task when the task board is rolled.</summary>
    public int TaskWeight;

    /// <summary>Task kind.</summary>
    public int TaskType;

    /// <summary>Targets of the task.</summary>
    public List<int> TaskTypeValue = [];

    /// <summary>Item id of the reward.</summary>
    public int Award;

    /// <summary>Goods kind of the reward.</summary>
    public EGoodsType ActAward;

    /// <summary>Amount of the reward.</summary>
    public int ActAwardNum;

    /// <summary>Activity points granted on completion.</summary>
    public int ActiveValue;
}
