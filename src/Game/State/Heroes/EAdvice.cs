namespace Marrowfel;

/// <summary>Ways in which a team grows.</summary>
public enum EAdvice
{
    Levels,
    Gear,
    Boxes,

    /// <summary>A battery lies in the bag.</summary>
    Battery,

    /// <summary>The same team wins, now that it is rested.</summary>
    Rematch,

    /// <summary>Nothing can be paid for now.</summary>
    Practice,
}
