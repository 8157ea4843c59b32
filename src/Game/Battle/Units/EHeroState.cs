namespace Marrowfel;

/// <summary>What a unit is doing.</summary>
public enum EHeroState
{
    None = 0,
    Idle = 1,
    Walk = 2,
    Attack = 3,
    Die = 4,

    /// <summary>Knocked back.</summary>
    Back = 5,
    Run = 6,
}
