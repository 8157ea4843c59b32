using Host;

namespace Utility;

/// <summary>
/// The game's trusted "now". Setting the machine's clock gains nothing: time since boot tells how much really passed.
/// After a restart of the machine, which ends that measure, its clock is believed again.
/// </summary>
public static class TimeSystem
{
    static TrustedClock Clock => App.Current.Single<TrustedClock>();

    /// <summary>Asks the network again when the machine's clock was set.</summary>
    public static bool NeedRecheckNetTime
    {
        get => Clock.NeedRecheckNetTime;
        set => Clock.NeedRecheckNetTime = value;
    }

    /// <summary>Once at the start.</summary>
    public static void Init(bool useNetTime) => Clock.Init(useNetTime);

    /// <summary>Now, in the player's time zone.</summary>
    public static DateTime GetLoacalTime(Action<ActionType>? action = null) => GetTime(action).ToLocalTime();

    /// <summary>Now, in universal time.</summary>
    public static DateTime GetTime(Action<ActionType>? action = null) => Clock.GetTime(action);

    /// <summary>Keeps where the clock stands. Called whenever the game may end.</summary>
    public static void OnApplicationQuit() => Clock.OnApplicationQuit();

    /// <summary>Called after the clock was kept; there is one such action.</summary>
    public static void SetQuitListion(Action? action) => Clock.ApplicationQuit = action;

    /// <summary>Called on every read, by where the time came from.</summary>
    public static void Regist(Action? online, Action? offline, Action? cheat) => Clock.Regist(online, offline, cheat);

    public static void DeregistAll() => Clock.Regist(null, null, null);

    /// <summary>Believes the machine's clock in any case; kept for later starts.</summary>
    public static void ForbidCheck(bool forbid) => Clock.ForbidCheck(forbid);

    /// <summary>Asks the network: the time server and the web page of the settings in turn.</summary>
    public static void SetOnlineTime() => Clock.SetOnlineTime();

    /// <summary>Takes over a time given in milliseconds since 1970.</summary>
    public static void SetOnlineTime(long ms) => Clock.SetOnlineTime(ms);
}
