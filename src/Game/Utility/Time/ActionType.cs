namespace Utility;

/// <summary>Where a time came from.</summary>
public enum ActionType
{
    /// <summary>From a time server, and counted on since.</summary>
    Online = 0,

    /// <summary>From the machine's own clock.</summary>
    OffLine = 1,

    /// <summary>From the machine's own clock, corrected because somebody set it.</summary>
    Cheat = 2,
}
