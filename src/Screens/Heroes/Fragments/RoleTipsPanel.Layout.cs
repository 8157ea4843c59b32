using Art;
using Host;

namespace Marrowfel.UI;

partial class RoleTipsPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<RoleTipsPanel>(out var panel);
        var window = root.Window(860, 790, out panel.TitleText, out panel.closeBut, out panel.bgClose);
        panel.TweenTarget = window;
        window.Shine(0, 196, 460, Palette.Gold.WithAlpha(90));
        panel.heap = Heap.In(window, 96);
        panel.cell = window.Cell(0, 196, 200);
        panel.titleText = window.Heading(0, 58, 740, 32, side: Side.Middle);
        panel.slider = window.Bar(0, -8, 584, 36, "orange", out panel.valueText);
        panel.picker = Picker.In(window, -102);
        panel.choujiangBut = window.Button(ButtonColour.Blue, -190, -264, 340, 128, out panel.choujiangtext, size: 40);
        panel.duihuanBut = window.Button(ButtonColour.Green, 190, -264, 340, 128, out panel.duihuantext, size: 40);
        return root;
    }
}
