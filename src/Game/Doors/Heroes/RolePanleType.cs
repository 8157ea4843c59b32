namespace Marrowfel.UI;

/// <summary>The pages of the hero screen.</summary>
public enum RolePanleType
{
    none = 0,
    Role = 1,
    Bag = 2,
    Info = 3,
    Battle = 4,
}
