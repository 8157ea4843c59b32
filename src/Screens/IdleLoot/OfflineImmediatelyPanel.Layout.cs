using Host;

namespace Marrowfel.UI;

partial class OfflineImmediatelyPanel
{
    public static Node Template()
    {
        const float Width = 860;
        var root = Kit.Popup<OfflineImmediatelyPanel>(out var panel);
        var window = root.Window(Width, 690, out panel.titleText, out panel.cancelBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.coinCell = window.Cell(-104, 166, 176, 1, "coin");
        panel.dustCell = window.Cell(104, 166, 176, 3, "dust");
        panel.guideText = window.Paragraph(0, -4, Width - 90, 90, 25, side: Side.Middle);
        panel.guideText.Up = Side.Middle;
        panel.guideText2 = window.Heading(0, -92, Width - 140, 25, side: Side.Middle);
        panel.okBtn = window.PriceButton(
            ButtonColour.Green, 0, -212, 440, 136, out panel.okText, out panel.costValueText, out _, "diamond");
        return root;
    }
}
