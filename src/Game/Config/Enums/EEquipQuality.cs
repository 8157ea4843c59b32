namespace Marrowfel;

/// <summary>The qualities of equipment and turrets.</summary>
public enum EEquipQuality
{
    Poor = 0,
    Normal = 1,
    Good = 2,
    Superior = 3,
    Epic = 4,
    Red = 5,
}
