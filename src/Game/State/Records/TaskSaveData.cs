using Brast;

namespace Marrowfel;

/// <summary>How far daily and weekly tasks are.</summary>
public sealed class TaskSaveData
{
    /// <summary>Daily and weekly tasks are active; until then reports are not counted.</summary>
    public bool ActiveTask;

    /// <summary>Today's counters; element 0 is the count (type 18 holds more, below).</summary>
    public OrderedDictionary<int, List<int>> DayValue = [];

    /// <summary>This week's counters.</summary>
    public OrderedDictionary<int, List<int>> WeeklyValue = [];

    /// <summary>Daily task ids claimed today.</summary>
    public List<string> GetDayAward = [];

    /// <summary>Weekly task ids claimed this week.</summary>
    public List<string> GetWeekAward = [];

    /// <summary>Daily activity chests claimed.</summary>
    public List<string> GetDayActive = [];

    /// <summary>Weekly activity chests claimed.</summary>
    public List<string> GetWeekActive = [];

    /// <summary>Activity points earned today.</summary>
    public int DayActive;

    /// <summary>Activity points earned this week.</summary>
    public int WeeklyActive;

    /// <summary>Ids of today's tasks.</summary>
    public List<string> DayTaskList = [];

    /// <summary>Ids of this week's tasks.</summary>
    public List<string> WeeklyTaskLiat = [];

    /// <summary>00:00 (trusted local time) of the day of the last daily reset.</summary>
    public DateTimeEx? DailyDT;

    /// <summary>Time of the next weekly reset (a Monday 00:00).</summary>
    public DateTimeEx? WeeklyDT;
}
