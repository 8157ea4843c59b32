using Host;

namespace Marrowfel.UI;

partial class RatePanel
{
    public static Node Template()
    {
        const float Width = 860;
        var root = Kit.Popup<RatePanel>(out var panel);
        var window = root.Window(Width, 740, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.hero = window.Asker(86, Width - 72, out panel.guideText);
        panel.rateBtn = window.Button(ButtonColour.Green, -198, -236, 372, 128, out panel.rateText, size: 36);
        panel.fbBtn = window.Button(ButtonColour.Blue, 198, -236, 372, 128, out panel.fbText, size: 36);
        panel.okBtn = window.Button(ButtonColour.Green, 0, -236, 372, 128, out panel.okText, size: 36);
        return root;
    }
}
