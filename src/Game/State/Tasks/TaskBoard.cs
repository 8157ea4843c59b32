using System.Runtime.InteropServices;
using Brast;
using Utility;

namespace Marrowfel;

/// <summary>The tasks of a day or of a week. It works on its part of the save record.</summary>
sealed class TaskBoard
{
    /// <summary>The counters that every record has: more than there are kinds of tasks.</summary>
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
            CounterOf(type);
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
        var counter = CounterOf(type);
        if (type == TaskTypes.HeroLevel)
            KeepHeroLevel(counter, value[0], value[1]);
        else
            counter[0] = TaskTypes.IsState(type) ? value[0] : counter[0] + value[0];
    }

    /// <summary>One of <see cref="TaskStates"/>.</summary>
    public int State(TaskConfig task) =>
        StateOf(Progress(task) >= task.TaskTypeValue[0], claimedTasks.Contains(task.ID));

    public int Progress(TaskConfig task) => Math.Min(CounterOf(task.TaskType)[0], task.TaskTypeValue[0]);

    public int State(Activevalue chest, int points) =>
        StateOf(points >= chest.TaskTypeValue, claimedChests.Contains(chest.ID));

    public void Claim(TaskConfig task) => claimedTasks.Add(task.ID);

    public void Claim(Activevalue chest) => claimedChests.Add(chest.ID);

    /// <summary>What can be claimed comes first, what is claimed already last.</summary>
    public void Sort() => Tasks =
    [
        .. Tasks.OrderByDescending(task => State(task) == TaskStates.Ready)
            .ThenBy(task => State(task) == TaskStates.Claimed),
    ];

    /// <summary>How many rewards wait.</summary>
    public int CountClaimable(int points) =>
        Tasks.Count(task => State(task) == TaskStates.Ready)
        + Chests.Count(chest => State(chest, points) == TaskStates.Ready);

    /// <summary>A table may ask for kinds that the record doesn't know yet.</summary>
    List<int> CounterOf(int type)
    {
        if (!counters.TryGetValue(type, out var counter) || counter.Count == 0)
            counters[type] = counter = [0];
        return counter;
    }

    static int StateOf(bool isReached, bool isClaimed) =>
        !isReached ? TaskStates.Ahead : isClaimed ? TaskStates.Claimed : TaskStates.Ready;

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
