namespace Marrowfel;

/// <summary>How a turret fires.</summary>
public enum EAtkCharacterization
{
    Alternate = 1,
    Normal = 2,
    PopUp = 3,
}
