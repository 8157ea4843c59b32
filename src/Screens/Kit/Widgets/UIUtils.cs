using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>Small helps for panels.</summary>
public static class UIUtils
{
    /// <summary>Shows or hides what may be missing.</summary>
    public static void SetActive(this Node? obj, bool isActive)
    {
        if (obj != null)
            obj.Active = isActive;
    }

    /// <summary>For a cell of a list: letting go of one of its buttons after a drag is no click.</summary>
    public static void LetDragsPass(this Node cell)
    {
        foreach (var button in cell.All<IButton>())
            button.isInDrag = true;
    }
}
