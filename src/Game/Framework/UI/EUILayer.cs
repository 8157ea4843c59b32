namespace Brast.UI;

/// <summary>The canvases of the game, from back to front.</summary>
[Flags]
public enum EUILayer
{
    bottom = 1,
    center = 2,
    top = 4,
    pop = 8,
    overlay = 16,
}
