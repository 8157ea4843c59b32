using Host;

namespace Marrowfel.UI;

partial class UserGiftPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<UserGiftPanel>(out var panel);
        var window = root.Window(860, 930, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.heap = Heap.OnDisplay(window, 256, 788, out panel.cell);
        panel.guideText = window.Heading(0, 82, 740, 32, side: Side.Middle);
        panel.AddContent(window, -6);
        panel.slider = window.Bar(0, -92, 584, 36, "orange", out panel.sliderText);
        panel.picker = Picker.In(window, -186);
        panel.shopBtn = window.Button(ButtonColour.Green, 0, -340, 440, 136, out panel.shopText, size: 46);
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
