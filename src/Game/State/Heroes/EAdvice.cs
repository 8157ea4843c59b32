namespace Marrowfel;

/// <summary>Ways in which a team grows.</summary>
public enum EAdvice
{
    Levels,
    Gear,
    Boxes,

    /// <summary>Nothing can be paid for now.</summary>
    Practice,
}
