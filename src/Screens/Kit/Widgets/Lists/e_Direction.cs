namespace Marrowfel.UI;

/// <summary>The way in which a list scrolls.</summary>
public enum e_Direction
{
    Horizontal = 0,
    Vertical = 1,
}
