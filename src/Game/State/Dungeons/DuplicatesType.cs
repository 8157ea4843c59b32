namespace Marrowfel;

/// <summary>The dungeons as their list shows them.</summary>
public enum DuplicatesType
{
    Gold = 1,
    Diamond = 2,
    Intensify = 3,
    Abysm = 4,
    Climb = 5,

    /// <summary>A card for what is still to come.</summary>
    other = 6,
}
