using Brast.UI;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

partial class LosePanel
{
    const float Width = 920;
    const float Height = 836;
    const float RowHeight = 156;
    const float RowStep = RowHeight + 14;

    public static Node Template()
    {
        var root = Kit.Popup<LosePanel>(out var panel);
        panel.bgClose = root.Ground();
        var box = panel.TweenTarget = root.Box(0, -40, Width, Height, "box");
        box.Shine(0, 570, 1500, new SKColor(0x9C, 0xB4, 0xFF, 110));
        box.Icon("broken shield", 0, 580, 290);
        var window = box.Frame(0, 0, Width, Height);
        panel.titleText = window.Ribbon(0, Height / 2, 560, "blue", 56);
        panel.guideText = window.Heading(0, 308, 800, 32, side: Side.Middle);
        panel.roleItemBtn = Way(window, 0, "red", "heroes", ButtonColour.Green, out panel.roleText, out panel.roleBtn);
        panel.eqItemBtn = Way(window, 1, "blue", "helmet", ButtonColour.Blue, out panel.eqText, out panel.eqBtn);
        panel.boxItemBtn = Way(window, 2, "ready", "gold box", ButtonColour.Blue, out panel.boxText, out panel.boxBtn);
        panel.goTexts = [GoText(panel.roleBtn), GoText(panel.eqBtn), GoText(panel.boxBtn)];
        panel.roleMark = MarkOf(panel.roleBtn);
        panel.eqMark = MarkOf(panel.eqBtn);
        panel.boxMark = MarkOf(panel.boxBtn);
        window.Icon("energy", -378, -332, 64);
        panel.tiliText = window.Text(60, -332, 780, 28);
        var hint = box.Picture("capsule", 0, -Height / 2 - 90, 580, 72);
        panel.okText = hint.Node.Title(0, 0, 520, 28);
        panel.okBtn = hint.Pressable();
        return root;
    }

    static IButton Way(
        Node window, int place, string card, string icon, ButtonColour colour, out Label text, out IButton go)
    {
        var row = window.Card(0, 180 - place * RowStep, Width - 72, RowHeight, card);
        row.Node.Icon(icon, -340, 4, 116);
        text = row.Node.Heading(-60, 4, 400, 36);
        go = row.Node.Button(colour, 300, 4, 210, 110);
        return row.Pressable();
    }

    static Node MarkOf(IButton button) => button.Node.Mark(94, 46);

    static Label GoText(IButton button) => button.Node.Title(0, 6, 170, 40);
}
