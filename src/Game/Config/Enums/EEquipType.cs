namespace Marrowfel;

/// <summary>The slots for equipment.</summary>
public enum EEquipType
{
    None = -1,
    Weapon = 0,
    Head = 1,
    Body = 2,
}
