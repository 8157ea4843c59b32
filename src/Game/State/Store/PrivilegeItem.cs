using Brast;

namespace Marrowfel;

/// <summary>A privilege card that the player owns.</summary>
public sealed class PrivilegeItem
{
    public PrivilegeType privilegeType;

    /// <summary>00:00 of the day on which it was added.</summary>
    public DateTimeEx dateTimeEx = new();

    /// <summary>Today's reward was claimed.</summary>
    public bool get;
}
