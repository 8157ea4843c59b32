using Brast;
using Marrowfel.UI;

namespace Marrowfel;

/// <summary>
/// Keeps the daily and weekly tasks. Everything that tasks may ask for is reported here; the main tasks hear of it
/// first.
/// </summary>
public sealed partial class TaskManager : AbstractSystem
{
    const string SavePath = "TaskSaveDataPath";

    StorageSystem storageSystem = null!;
    AssetsManager assetsManager = null!;
    MainTaskManager mainTaskManager = null!;
    StoreManager storeManager = null!;
    EventManager eventManager = null!;
    SceneExecutor sceneExecutor = null!;
    TaskExecutor taskExecutor = null!;
    TaskBoard day = null!;
    TaskBoard week = null!;

    /// <summary>A boss has died in the level that is being fought.</summary>
    bool bossDie;

    public TaskSaveData TaskSaveData { get; private set; } = null!;

    public List<TaskConfig> dayTaskConfigs => day.Tasks;
    public List<TaskConfig> weekTaskConfigs => week.Tasks;
    public List<Activevalue> dayList => day.Chests;
    public List<Activevalue> weekList => week.Chests;

    protected override void OnInit()
    {
        storageSystem = ThisScope.Need<StorageSystem>();
        assetsManager = ThisScope.Need<AssetsManager>();
        mainTaskManager = ThisScope.Need<MainTaskManager>();
        storeManager = ThisScope.Need<StoreManager>();
        eventManager = ThisScope.Need<EventManager>();
        sceneExecutor = ThisScope.Need<SceneExecutor>();
        taskExecutor = ThisScope.Need<TaskExecutor>();
        ThisScope.Need<DayWatch>().Look += Renew;
        var record = TaskSaveData = storageSystem.ReadData<TaskSaveData>(SavePath) ?? new();
        day = new(record.DayValue, record.DayTaskList, record.GetDayAward, record.GetDayActive);
        week = new(record.WeeklyValue, record.WeeklyTaskLiat, record.GetWeekAward, record.GetWeekActive);
    }

    public void SaveData() => storageSystem.CommitData(SavePath, TaskSaveData);

    /// <summary>Opens the daily and weekly tasks for good.</summary>
    public void OpenTask()
    {
        if (TaskSaveData.ActiveTask)
            return;
        TaskSaveData.ActiveTask = true;
        SetTaskValve(TaskTypes.Login, 1);
    }

    /// <summary>Something happened that tasks may ask for.</summary>
    /// <param name="type">One of <see cref="TaskTypes"/>.</param>
    public void SetTaskValve(int type, params List<int> value)
    {
        mainTaskManager.SetTaskValve(type, value);
        if (!TaskSaveData.ActiveTask)
            return;
        if (type == TaskTypes.BossKilled)
            bossDie = true;
        else
            Count(type, value);
        if (type == TaskTypes.LevelCleared && bossDie)
        {
            bossDie = false;
            Count(TaskTypes.BossKilled, value);
        }
        SaveData();
        sceneExecutor.Invoke(SceneExecutor.Msg_RedTask, []);
        taskExecutor.Invoke(TaskExecutor.MSG_Update, []);
    }

    /// <summary>One of <see cref="TaskStates"/>.</summary>
    public int State(string id) => Find(id) is (var board, var task) ? board.State(task) : TaskStates.Ahead;

    /// <summary>How far a task is, at most its target.</summary>
    public int GetValue(string id) => Find(id) is (var board, var task) ? board.Progress(task) : 0;

    /// <summary>The same for a chest.</summary>
    public int State(Activevalue chest)
    {
        bool isDaily = chest.TaskClass == DailyClass;
        int points = isDaily ? TaskSaveData.DayActive : TaskSaveData.WeeklyActive;
        return (isDaily ? day : week).State(chest, points);
    }

    /// <summary>Rewards that wait to be claimed.</summary>
    public int TaskNumber() =>
        day.CountClaimable(TaskSaveData.DayActive) + week.CountClaimable(TaskSaveData.WeeklyActive);

    /// <summary>Whether a reward of the day (0) or of the week waits to be claimed.</summary>
    public bool GetRed(int type) => type == 0
        ? day.CountClaimable(TaskSaveData.DayActive) > 0
        : week.CountClaimable(TaskSaveData.WeeklyActive) > 0;

    public void Sort()
    {
        day.Sort();
        week.Sort();
    }

    (TaskBoard board, TaskConfig task)? Find(string id)
    {
        foreach (var board in new[] { day, week })
            if (board.Tasks.Find(task => task.ID == id) is { } task)
                return (board, task);
        return null;
    }

    void Count(int type, List<int> value)
    {
        day.Count(type, value);
        week.Count(type, value);
    }
}
