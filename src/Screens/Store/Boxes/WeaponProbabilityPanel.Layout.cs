using Art;
using Host;

namespace Marrowfel.UI;

partial class WeaponProbabilityPanel
{
    const float Width = 920;
    const int PerLine = 3;
    const int MostGoods = 6;

    public static Node Template()
    {
        const float Height = 1120;
        var root = Kit.Popup<WeaponProbabilityPanel>(out var panel);
        var window = root.Window(Width, Height, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        var head = window.Card(0, 286, Width - 72, 380, "violet").Node;
        head.Shine(0, 30, 360, Palette.Gold.WithAlpha(120));
        panel.box = head.Icon("wooden box", 0, 34, 230);
        panel.title2Text = head.Title(0, -98, 500, 40);
        panel.MiaosuText = head.Heading(0, -152, 600, 28, side: Side.Middle);
        panel.leftBtn = head.IconButton(ButtonColour.Violet, "previous", -344, 20, 104);
        panel.RightBtn = head.IconButton(ButtonColour.Violet, "next", 344, 20, 104);
        panel.goods = [.. Enumerable.Range(0, MostGoods).Select(i => panel.AddGood(window, i))];
        return root;
    }

    Chance AddGood(Node window, int place)
    {
        const float Step = 288;
        var card = window.Card((place % PerLine - 1) * Step, -54 - place / PerLine * 306, Step - 16, 290).Node;
        var cell = card.Cell(0, 40, 168);
        return new(card, cell, card.Heading(0, -94, Step - 40, 40, side: Side.Middle));
    }
}
