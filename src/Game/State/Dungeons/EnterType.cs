namespace Marrowfel;

/// <summary>How the next entry of a dungeon is paid.</summary>
public enum EnterType
{
    Free = 0,
    Advertising = 1,
    Diamond = 2,

    /// <summary>Not decided yet: the day's list tells.</summary>
    initial = 3,
}
