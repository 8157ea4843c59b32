using Brast;

namespace Marrowfel;

/// <summary>The practice money that the player has, and the day up to which it was paid.</summary>
public sealed class PracticePurseSaveData
{
    public int Cents;
    public DateTimeEx? Day;
}
