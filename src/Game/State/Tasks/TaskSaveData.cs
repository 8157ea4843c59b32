using Brast;

namespace Marrowfel;

/// <summary>How far daily and weekly tasks are.</summary>
public sealed class TaskSaveData
{
    /// <summary>The player has come far enough for tasks; before that nothing counts.</summary>
    public bool ActiveTask;

    /// <summary>
    /// What has happened today and this week, by kind of task. The count comes first; for levels of heroes, pairs of
    /// hero and level follow it.
    /// </summary>
    public OrderedDictionary<int, List<int>> DayValue = [];
    public OrderedDictionary<int, List<int>> WeeklyValue = [];

    // Tasks, and chests for activity points, that were claimed.
    public List<string> GetDayAward = [];
    public List<string> GetWeekAward = [];
    public List<string> GetDayActive = [];
    public List<string> GetWeekActive = [];

    /// <summary>Activity points, which claimed tasks give.</summary>
    public int DayActive;
    public int WeeklyActive;

    // The tasks that were drawn for the day and the week.
    public List<string> DayTaskList = [];
    public List<string> WeeklyTaskLiat = [];

    /// <summary>00:00 of the day of the daily tasks, by the trusted clock.</summary>
    public DateTimeEx? DailyDT;

    /// <summary>When the next week begins, always a Monday 00:00.</summary>
    public DateTimeEx? WeeklyDT;
}
