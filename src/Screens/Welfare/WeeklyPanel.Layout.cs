using Art;
using Host;

namespace Marrowfel.UI;

partial class WeeklyPanel
{
    const float Width = 880;
    const int Days = 7;

    public static Node Template()
    {
        const float Height = 1480;
        const float Step = WeeklyItem.Height + 10;
        const float Inner = Width - 72;
        var root = Kit.Popup<WeeklyPanel>(out var panel);
        var window = root.Window(Width, Height, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        var head = window.Card(0, 546, Inner, 230, "violet").Node;
        head.Shine(-286, 0, 250, Palette.Gold.WithAlpha(120));
        head.Icon("silver card", -286, 0, 190);
        panel.infoTitleText = head.Title(110, 70, 540, 36);
        panel.infoGuideText = head.Heading(110, 18, 588, 22, side: Side.Middle);
        panel.infoTitleText2 = head.Paragraph(110, -54, 540, 84, 25, side: Side.Middle);
        panel.weeklyItems = [.. Enumerable.Range(0, Days).Select(i => WeeklyItem.In(window, 356 - i * Step, Inner))];
        panel.buy = PriceTag.In(window, 0, -634, 460, 128, 46);
        return root;
    }
}
