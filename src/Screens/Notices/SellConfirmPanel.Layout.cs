using Host;

namespace Marrowfel.UI;

partial class SellConfirmPanel
{
    const float Width = 860;

    public static Node Template()
    {
        var root = Kit.Popup<SellConfirmPanel>(out var panel);
        var window = root.Window(Width, 500, out panel.titleText, out panel.closeBut, out panel.bgClose);
        panel.TweenTarget = window;
        panel.guideText = window.Heading(0, 40, Width - 120, 32, side: Side.Middle);
        panel.guideText.Wrap = true;
        panel.cancelBtn = window.Button(ButtonColour.Blue, -190, 96, 300, 110, out panel.cancelText).From(0.5f, 0);
        panel.okBtn = window.Button(ButtonColour.Green, 190, 96, 300, 110, out panel.okText).From(0.5f, 0);
        return root;
    }
}
