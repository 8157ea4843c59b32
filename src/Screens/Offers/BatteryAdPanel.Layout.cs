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
        panel.AddPicker(window, -80);
        panel.shopBtn = window.Button(ButtonColour.Green, 0, -262, 440, 136, out panel.shopText, "diamond", 46);
        return root;
    }

    void AddPicker(Node window, float y)
    {
        jianBtn = window.IconButton(ButtonColour.Blue, "minus", -240, y, 104, 0.5f);
        valueText = window.Well(-90, y, 164, 96).Node.Heading(0, 0, 150, 40, side: Side.Middle);
        addBtn = window.IconButton(ButtonColour.Blue, "plus", 60, y, 104, 0.5f);
        allBtn = window.Button(ButtonColour.Violet, 212, y, 160, 104, out allText, size: 32);
    }
}
