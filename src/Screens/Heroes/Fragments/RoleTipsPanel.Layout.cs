using Host;

namespace Marrowfel.UI;

partial class RoleTipsPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<RoleTipsPanel>(out var panel);
        var window = root.Window(860, 840, out panel.TitleText, out panel.closeBut, out panel.bgClose);
        panel.TweenTarget = window;
        panel.heap = Heap.OnDisplay(window, 211, 788, out panel.cell);
        panel.titleText = window.Heading(0, 36, 740, 28, side: Side.Middle).Tall(76);
        panel.slider = window.Bar(0, -30, 584, 36, "orange", out panel.valueText);
        panel.picker = Picker.In(window, -126);
        panel.choujiangBut = window.Button(ButtonColour.Blue, -190, -290, 340, 128, out panel.choujiangtext, size: 40);
        panel.duihuanBut = window.Button(ButtonColour.Green, 190, -290, 340, 128, out panel.duihuantext, size: 40);
        return root;
    }
}
