namespace Brast.UI;

/// <summary>Which animation of a panel has ended.</summary>
public enum EPanelAction
{
    enter = 0,
    quit = 1,
}
