using System.Globalization;
using Host;

namespace Utility;

/// <summary>Compares how far the machine's clock and the time since boot have moved since it last looked.</summary>
sealed class TrustedClock
{
    const string LastTickTime_SaveKey = "LastTickTime_SaveKey";
    const string LastLocalTime_SaveKey = "LastLocalTime_SaveKey";
    const string LastBoot_SaveKey = "LastBoot_SaveKey";
    const string ForbidCheck_SaveKey = "ForbidCheck_SaveKey";

    /// <summary>Seconds by which the two clocks may differ.</summary>
    const long Tolerance = 60;

    /// <summary>Seconds of absence after which a start believes the machine's clock.</summary>
    const long LongAbsence = 900;

    readonly Preferences preferences = App.Current.Preferences;
    readonly MachineClock machine = App.Current.Clock;
    readonly Dictionary<ActionType, Action?> actionDic = [];
    bool forbidCheck;
    bool gotNetTime;
    bool isAsking;
    int questions;
    DateTime nowOlDateTime;

    public Action? ApplicationQuit { get; set; }

    public bool NeedRecheckNetTime { get; set; }

    /// <summary>Whole seconds since the machine started, sleep included.</summary>
    long TickCount => (long)machine.SinceBoot.TotalSeconds;

    bool IsSameBoot => preferences.Get(LastBoot_SaveKey) == machine.BootIdentity;

    public void Init(bool useNetTime)
    {
        forbidCheck = bool.TryParse(preferences.Get(ForbidCheck_SaveKey), out bool forbid) && forbid;
        long tick = TickCount;
        long local = GetTimeTick(machine.UtcNow);
        long bootGap = tick - Read(LastTickTime_SaveKey, tick);
        long wallGap = local - Read(LastLocalTime_SaveKey, local);
        if (!IsSameBoot || bootGap >= LongAbsence || Math.Abs(wallGap - bootGap) < Tolerance)
            Keep(local, tick);
        if (useNetTime)
            SetOnlineTime();
    }

    public DateTime GetTime(Action<ActionType>? action)
    {
        if (forbidCheck)
            return machine.UtcNow;
        long tick = TickCount;
        long lastTick = Read(LastTickTime_SaveKey, tick);
        if (gotNetTime)
        {
            nowOlDateTime = nowOlDateTime.AddSeconds(tick - lastTick);
            return Answer(nowOlDateTime, tick, ActionType.Online, action);
        }
        var now = machine.UtcNow;
        long local = GetTimeTick(now);
        long drift = local - Read(LastLocalTime_SaveKey, local) - (tick - lastTick);
        bool isTrusted = !IsSameBoot || tick < lastTick || Math.Abs(drift) < Tolerance;
        if (isTrusted)
            return Answer(now, tick, ActionType.OffLine, action);
        if (NeedRecheckNetTime && !isAsking)
            SetOnlineTime();
        return Answer(now.AddSeconds(-drift), tick, ActionType.Cheat, action);
    }

    public void OnApplicationQuit()
    {
        Keep(GetTimeTick(GetTime(null)), TickCount);
        ApplicationQuit?.Invoke();
    }

    public void Regist(Action? online, Action? offline, Action? cheat)
    {
        actionDic[ActionType.Online] = online;
        actionDic[ActionType.OffLine] = offline;
        actionDic[ActionType.Cheat] = cheat;
    }

    public void ForbidCheck(bool forbid)
    {
        forbidCheck = forbid;
        preferences.Set(ForbidCheck_SaveKey, forbid.ToString());
    }

    /// <summary>Who doesn't answer leaves the machine's clock in use.</summary>
    public async void SetOnlineTime()
    {
        var (server, page) = (Marrowfel.Settings.Current.TimeServer, Marrowfel.Settings.Current.TimePage);
        bool asksPage = server == "" || page != "" && questions % 2 == 1;
        string address = asksPage ? page : server;
        if (address == "")
            return;
        questions++;
        isAsking = true;
        try
        {
            SetOnlineTime(await (asksPage ? NetworkTime.AskPage(address) : NetworkTime.Ask(address)));
        }
        catch (Exception error)
        {
            Log.Warning($"no time from {address}: {error.Message}");
        }
        isAsking = false;
    }

    public void SetOnlineTime(long ms)
    {
        nowOlDateTime = DateTime.UnixEpoch.AddMilliseconds(ms);
        gotNetTime = true;
        Keep(GetTimeTick(nowOlDateTime), TickCount);
    }

    DateTime Answer(DateTime time, long tick, ActionType kind, Action<ActionType>? action)
    {
        Keep(GetTimeTick(time), tick);
        actionDic.GetValueOrDefault(kind)?.Invoke();
        action?.Invoke(kind);
        return time;
    }

    void Keep(long local, long tick)
    {
        Write(LastLocalTime_SaveKey, local);
        Write(LastTickTime_SaveKey, tick);
        preferences.Set(LastBoot_SaveKey, machine.BootIdentity);
    }

    void Write(string key, long seconds)
    {
        if (Read(key, -1) != seconds)
            preferences.Set(key, seconds.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>A value that is missing, not positive or no number counts as never kept.</summary>
    long Read(string key, long missing) =>
        long.TryParse(preferences.Get(key), CultureInfo.InvariantCulture, out long seconds) && seconds > 0
            ? seconds
            : missing;

    static long GetTimeTick(DateTime time) => (long)Math.Round((time - DateTime.UnixEpoch).TotalSeconds);
}
