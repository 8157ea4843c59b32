using Brast;

namespace Marrowfel;

/// <summary>The day on which the sign-in was last renewed.</summary>
public sealed class RedMarkSaveData
{
    public DateTimeEx? DailyDT;

    /// <summary>Kept in the record; what is marked follows from whether the player has signed in.</summary>
    public bool Sign;
}
