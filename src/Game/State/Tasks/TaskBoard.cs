using System.Runtime.InteropServices;
using Brast;
using Utility;

namespace Marrowfel;

/// <summary>The tasks of a day or of a week. It works on its part of the save record.</summary>
sealed class TaskBoard
{
    /// <summary>More than there are kinds of tasks.</summary>
    const int CounterCount = 49;

    readonly OrderedDictionary<int, List<int>> counters;
    readonly List<string> taskIDs;
    readonly List<string> claimedTasks;
    readonly List<string> claimedChests;

    public TaskBoard(
        OrderedDictionary<int, List<int>> counters,
        List<string> taskIDs,
        List<string> claimedTasks,
        List<string> claimedChests)
    {
        this.counters = counters;
        this.taskIDs = taskIDs;
        this.claimedTasks = claimedTasks;
        this.claimedChests = claimedChests;
        for (int type = 1; type <= CounterCount; type++)
            if (!counters.TryAdd(type, [0]) && counters[type].Count == 0)
                counters[type].Add(0);
    }

    public List<TaskConfig> Tasks { get; private set; } = [];

    /// <summary>What the points of claimed tasks unlock.</summary>
    public List<Activevalue> Chests { get; private set; } = [];

    /// <summary>Finds the rows of the tasks, and draws new ones when there are none.</summary>
    public void Fill(List<TaskConfig> tasks, List<Activevalue> chests)
    {
        taskIDs.DropUnknown(id => tasks.Exists(task => task.ID == id), "tasks");
        if (taskIDs.Count == 0)
            taskIDs.AddRange(tasks.Where(task => MathUtils.Chance(task.TaskWeight)).Select(task => task.ID));
        Tasks = [.. taskIDs.Select(id => tasks.Find(task => task.ID == id)!)];
        Chests = chests;
    }

    public void Clear()
    {
        taskIDs.Clear();
        claimedTasks.Clear();
        claimedChests.Clear();
        foreach (var counter in counters.Values)
            CollectionsMarshal.AsSpan(counter).Clear();
    }

    public void Count(int type, List<int> value)
    {
        var counter = counters[type];
        if (type == TaskTypes.HeroLevel)
            KeepHeroLevel(counter, value[0], value[1]);
        else
            counter[0] = TaskTypes.IsState(type) ? value[0] : counter[0] + value[0];
    }

    /// <summary>0 under way, 1 done, 2 claimed.</summary>
    public int State(TaskConfig task) =>
        Progress(task) < task.TaskTypeValue[0] ? 0 : claimedTasks.Contains(task.ID) ? 2 : 1;

    public int Progress(TaskConfig task) => Math.Min(counters[task.TaskType][0], task.TaskTypeValue[0]);

    /// <summary>0 too few points, 1 ready, 2 claimed.</summary>
    public int State(Activevalue chest, int points) =>
        points < chest.TaskTypeValue ? 0 : claimedChests.Contains(chest.ID) ? 2 : 1;

    public void Claim(TaskConfig task) => claimedTasks.Add(task.ID);

    public void Claim(Activevalue chest) => claimedChests.Add(chest.ID);

    /// <summary>What can be claimed comes first, what is claimed already last.</summary>
    public void Sort() => Tasks = [.. Tasks.OrderBy(task => State(task) switch { 1 => 0, 0 => 1, _ => 2 })];

    /// <summary>How many rewards wait.</summary>
    public int CountClaimable(int points) =>
        Tasks.Count(task => State(task) == 1) + Chests.Count(chest => State(chest, points) == 1);

    /// <summary>After the count, which is not used, come pairs of hero and level.</summary>
    static void KeepHeroLevel(List<int> counter, int hero, int level)
    {
        for (int i = 1; i < counter.Count; i += 2)
            if (counter[i] == hero)
            {
                counter[i + 1] = level;
                return;
            }
        counter.AddRange([hero, level]);
    }
}
