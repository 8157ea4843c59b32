using Host;

namespace Marrowfel.UI;

partial class RoleExchangePanel
{
    const int Columns = 5;
    const float Gap = 14;

    public static Node Template()
    {
        const float Width = Columns * BagCell.Size + (Columns - 1) * Gap;
        var root = Kit.Popup<RoleExchangePanel>(out var panel);
        var window = root.Window(860, 960, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.pageList = window.List(0, 172, Width, 432, BagCell.Template, Columns, Gap, lead: 12);
        panel.guideText = window.Heading(0, -92, 740, 32, side: Side.Middle);
        panel.picker = Picker.In(window, -186);
        panel.shopBtn = window.Button(ButtonColour.Green, 0, -348, 440, 136, out panel.shopText, size: 46);
        return root;
    }
}
