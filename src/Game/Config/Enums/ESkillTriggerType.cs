namespace Marrowfel;

/// <summary>What sets off a skill of equipment.</summary>
public enum ESkillTriggerType
{
    Timmer = 0,
}
