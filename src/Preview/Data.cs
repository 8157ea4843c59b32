/*
 * Holds the sample data the panels run on: the player's switches, two task lists with their
 * activity points, and the interface texts. TaskPanel sorts the lists through TaskManager, asks
 * GetRed for the tab dots and hands finished tasks to ReceiveAward, while SettingPanel flips the
 * flags of UserManager. Both managers are single shared instances, so a change outlives the panel
 * that made it.
 */
namespace Preview;

/// Small stand-ins for the game's own services.
public sealed class UserManager { public static readonly UserManager Instance = new(); public bool BgmFlag = true, ShakeFlag, SoundFxFlag = true; }

public sealed class GameTask(string name, string icon, int award, int value, int target, int points)
{ public string Name = name, Icon = icon; public int Award = award, Value = value, Target = target, Points = points; public bool Claimed; public bool Ready => !Claimed && Value >= Target; }

public sealed class TaskManager
{
    public static TaskManager Instance = new();
    /// <summary>
    /// Ascending order matters: TaskPanel takes the last entry as the full length of the activity
    /// bar.
    /// </summary>
    public static readonly int[] Thresholds = [20, 50, 100];
    public int DayActive = 35, WeeklyActive = 60;
    public readonly List<GameTask> dayTaskConfigs = [ new("Defeat 50 monsters", "icon/coin", 500, 37, 50, 10), new("Spin the reels 20 times", "icon/gem", 10, 20, 20, 15), new("Raise a hero's level", "icon/battery", 3, 1, 1, 10),
        new("Open 3 chests", "icon/key", 1, 1, 3, 10), new("Win a boss fight", "icon/gem", 20, 0, 1, 20), new("Collect 10K coins", "icon/coin", 800, 6200, 10000, 10), new("Upgrade the turret", "icon/stone", 5, 0, 2, 15), new("Log in", "icon/coin", 200, 1, 1, 5) { Claimed = true } ];
    public readonly List<GameTask> weekTaskConfigs = [ new("Defeat 1000 monsters", "icon/gem", 50, 412, 1000, 20), new("Clear 10 stages", "icon/chest", 1, 10, 10, 20), new("Recruit 5 heroes", "icon/key", 3, 2, 5, 20) ];
    static int Rank(GameTask t) => t.Ready ? 0 : t.Claimed ? 2 : 1;
    /// <summary>
    /// Ready tasks come first, then open ones, then claimed ones; OrderBy is stable, so equals keep
    /// their order. ToArray must run before Clear, because the lazy query would otherwise read an
    /// emptied list.
    /// </summary>
    public void Sort() { foreach (var l in new[] { dayTaskConfigs, weekTaskConfigs }) { var s = l.OrderBy(Rank).ToArray(); l.Clear(); l.AddRange(s); } }
    public bool GetRed(int period) => (period == 0 ? dayTaskConfigs : weekTaskConfigs).Exists(t => t.Ready);
    /// <summary>
    /// Does not test Ready itself, so the caller must. Claiming the 15 point reel task lifts
    /// DayActive from 35 to 50, which reaches the second threshold.
    /// </summary>
    public void ReceiveAward(GameTask t, bool week) { t.Claimed = true; if (week) WeeklyActive += t.Points; else DayActive += t.Points; }
    public TimeSpan Left(bool week) => week ? new(3, 7, 0, 0) : new(11, 42, 0);
}

public static class I18n
{
    static readonly Dictionary<string, string> texts = new() { ["Setting_title_setting"] = "Settings", ["Setting_btn_language"] = "Language", ["Setting_btn_appraise"] = "Rate us", ["Setting_btn_contact"] = "Feedback", ["Setting_btn_policy"] = "Privacy", ["Setting_btn_servise"] = "Terms",
        ["Mission_title_daily"] = "Daily tasks", ["Mission_title_weekly"] = "Weekly tasks", ["Mission_btn_daily"] = "Daily", ["Mission_btn_weekly"] = "Weekly", ["Main_btn_getgold"] = "Claim", ["Mission_btn_finish"] = "Open" };
    public static void Set(string key, string text) => texts[key] = text;
    /// <summary>
    /// An unknown key comes back as its own text.
    /// </summary>
    public static string GetText(string key) => texts.GetValueOrDefault(key, key);
}
