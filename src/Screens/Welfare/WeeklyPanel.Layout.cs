using Art;
using Host;

namespace Marrowfel.UI;

partial class WeeklyPanel
{
    const float Width = 880;
    const int Days = 7;

    public static Node Template()
    {
        const float Height = 1150;
        const float Inner = Width - 72;
        var root = Kit.Popup<WeeklyPanel>(out var panel);
        var window = root.Window(Width, Height, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        var head = window.Card(0, 380, Inner, 230, "violet").Node;
        head.Shine(-286, 0, 250, Palette.Gold.WithAlpha(120));
        head.Icon("silver card", -286, 0, 190);
        panel.infoTitleText = head.Title(110, 70, 540, 36);
        panel.infoGuideText = head.Heading(110, 18, 588, 22, side: Side.Middle);
        panel.infoTitleText2 = head.Paragraph(110, -54, 540, 84, 25, side: Side.Middle);
        panel.weeklyItems = [.. Enumerable.Range(0, Days).Select(i => Day(window, i, Inner))];
        panel.buy = PriceTag.In(window, 0, -464, 460, 136, 46);
        return root;
    }

    /// <summary>Four in a line; the last one has the room of two.</summary>
    static WeeklyItem Day(Node window, int index, float width)
    {
        const int PerLine = 4;
        const float Gap = 14;
        bool isLast = index == Days - 1;
        float step = (width + Gap) / PerLine;
        float x = (index % PerLine - (PerLine - 1) / 2f + (isLast ? 0.5f : 0)) * step;
        float y = 100 - index / PerLine * (WeeklyItem.Height + Gap);
        return WeeklyItem.In(window, x, y, (isLast ? 2 : 1) * step - Gap, isLast);
    }
}
