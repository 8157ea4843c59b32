using Host;

namespace Marrowfel.UI;

partial class BatteryAdPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<BatteryAdPanel>(out var panel);
        var window = root.Window(860, 790, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.heap = Heap.OnDisplay(window, 186, 788, out panel.cell);
        panel.guideText = window.Heading(0, 8, 740, 32, side: Side.Middle);
        panel.picker = Picker.In(window, -92);
        panel.shopBtn = window.Button(ButtonColour.Green, 0, -262, 440, 136, out panel.shopText, "diamond", 46);
        return root;
    }
}
