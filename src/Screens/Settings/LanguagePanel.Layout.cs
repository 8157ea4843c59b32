using System.Numerics;
using Host;

namespace Marrowfel.UI;

partial class LanguagePanel
{
    const float Gap = 14;

    /// <summary>Above and below the list.</summary>
    const float Edges = 130;

    public static Node Template()
    {
        var root = Kit.Popup<LanguagePanel>(out var panel);
        var window = root.Window(860, 900, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.scrollRect = window.List(0, -20, LanguageOption.Size.X, 0, LanguageOption.Template, gap: Gap);
        var list = panel.scrollRect.Node;
        list.AnchorMin = new Vector2(0.5f, 0);
        list.AnchorMax = new Vector2(0.5f, 1);
        list.SizeDelta = list.SizeDelta with { Y = -Edges };
        return root;
    }

    /// <summary>As high as its languages, until there are so many that they scroll.</summary>
    static float HeightFor(int count) => Math.Clamp(count * (LanguageOption.Size.Y + Gap) + Edges + 20, 420, 1300);
}
