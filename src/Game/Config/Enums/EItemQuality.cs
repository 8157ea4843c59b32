namespace Marrowfel;

/// <summary>The qualities of items.</summary>
public enum EItemQuality
{
    Normal = 1,
    Good = 2,
    Superior = 3,
    Epic = 4,
    Red = 5,
}
