using Brast;

namespace Marrowfel;

/// <summary>Keeps daily and weekly tasks.</summary>
public sealed class TaskManager : AbstractSystem
{
    public TaskSaveData TaskSaveData { get; private set; } = new();

    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);

    /// <summary>Opens the daily and weekly tasks for good.</summary>
    public void OpenTask() => Unbuilt.Asked(this);

    /// <summary>Something happened that tasks may ask for.</summary>
    public void SetTaskValve(int type, List<int> value) => Unbuilt.Asked(this);

    /// <summary>Rewards that wait to be claimed.</summary>
    public int TaskNumber() => 0;

    public void SaveData() => Unbuilt.Asked(this);
}
