namespace Marrowfel;

/// <summary>Where on a unit an effect sits.</summary>
public enum EEffectPositionType
{
    head = 0,
    thorax = 1,
    food = 2,
}
