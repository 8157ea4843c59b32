namespace Marrowfel;

/// <summary>The moment of an attack at which its effect plays.</summary>
public enum EEffectTriggerType
{
    start = 0,
    fire = 1,
    end = 2,
}
