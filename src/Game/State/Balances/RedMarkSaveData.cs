using Brast;

namespace Marrowfel;

/// <summary>Which daily marks have been seen.</summary>
public sealed class RedMarkSaveData
{
    /// <summary>The day to which the marks belong.</summary>
    public DateTimeEx? DailyDT;

    /// <summary>The player hasn't looked at today's sign-in.</summary>
    public bool Sign;
}
