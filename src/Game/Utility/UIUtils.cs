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
}
