namespace Marrowfel;

/// <summary>The rarities of heroes.</summary>
public enum ERoleQuality
{
    Superior = 1,
    Epic = 2,
    Red = 3,
}
