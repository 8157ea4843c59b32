using Art;
using Host;

namespace Marrowfel.UI;

partial class BatteryAdPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<BatteryAdPanel>(out var panel);
        var window = root.Window(860, 790, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        window.Shine(0, 190, 460, Palette.Gold.WithAlpha(90));
        panel.cell = window.Cell(0, 190, 200);
        panel.guideText = window.Heading(0, 40, 740, 32, side: Side.Middle);
        panel.picker = Picker.In(window, -80);
        panel.shopBtn = window.Button(ButtonColour.Green, 0, -262, 440, 136, out panel.shopText, "diamond", 46);
        return root;
    }
}
