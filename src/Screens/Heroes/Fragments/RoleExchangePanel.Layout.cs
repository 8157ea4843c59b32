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
        var window = root.Window(860, 1030, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.pageList = window.List(0, 173, Width, 500, BagCell.Template, Columns, Gap, lead: 12);
        panel.guideText = window.Heading(0, -127, 740, 32, side: Side.Middle);
        panel.picker = Picker.In(window, -221);
        panel.shopBtn = window.Button(ButtonColour.Green, 0, -383, 440, 136, out panel.shopText, size: 46);
        return root;
    }
}
