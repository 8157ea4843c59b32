using Art;
using Host;

namespace Marrowfel.UI;

partial class RemoveADPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<RemoveADPanel>(out var panel);
        var window = root.Window(860, 560, out panel.nameText, out panel.closeBtn, out panel.bgClose, "violet");
        panel.TweenTarget = window;
        window.Shine(-286, 86, 300, Palette.Gold.WithAlpha(90));
        window.Icon("video", -286, 86, 190);
        window.Icon("cross", -222, 30, 100);
        panel.titleText = window.Paragraph(120, 86, 500, 200, 32, side: Side.Middle);
        panel.titleText.Up = Side.Middle;
        panel.price = PriceTag.In(window, 0, -110, 440, 136, 52);
        panel.noteText = window.Text(0, -216, 760, 22, side: Side.Middle);
        return root;
    }
}
