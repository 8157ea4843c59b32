using Brast;

namespace Marrowfel;

/// <summary>Which daily marks have been seen.</summary>
public sealed class RedMarkSaveData
{
    /// <summary>00:00 (device clock) of the day of the last daily check.</summary>
    public DateTimeEx? DailyDT;

    /// <summary>
    /// Daily sign-in red mark: set on the first start-up of a day, cleared by the sign-in panel when it shows.
    /// </summary>
    public bool Sign;
}
