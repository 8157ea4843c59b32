using Art;
using Host;

namespace Marrowfel.UI;

partial class UserGiftPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<UserGiftPanel>(out var panel);
        var window = root.Window(860, 900, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        window.Shine(0, 256, 460, Palette.Gold.WithAlpha(90));
        panel.heap = Heap.In(window, 156);
        panel.cell = window.Cell(0, 256, 200);
        panel.guideText = window.Heading(0, 114, 740, 32, side: Side.Middle);
        panel.AddContent(window, 24);
        panel.slider = window.Bar(0, -62, 584, 36, "orange", out panel.sliderText);
        panel.picker = Picker.In(window, -156);
        panel.shopBtn = window.Button(ButtonColour.Green, 0, -322, 440, 136, out panel.shopText, size: 46);
        return root;
    }

    /// <summary>What is in the chosen gifts.</summary>
    void AddContent(Node window, float y)
    {
        var content = window.Well(0, y, 740, 104).Node;
        contentIcon = content.Icon("coin", -310, 0, 84);
        contentAmount = content.Heading(-170, 0, 180, 36);
        contentText = content.Paragraph(140, 0, 420, 92, 22);
        contentText.Up = Side.Middle;
    }
}
