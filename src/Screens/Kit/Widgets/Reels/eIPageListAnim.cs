namespace Marrowfel.UI;

/// <summary>The way in which a reel rolls.</summary>
public enum eIPageListAnim
{
    Horizontal = 0,
    Vertical = 1,
}
