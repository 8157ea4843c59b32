using Host;

namespace Marrowfel.UI;

partial class SellConfirmPanel
{
    const float Width = 860;

    public static Node Template()
    {
        var root = Kit.Popup<SellConfirmPanel>(out var panel);
        var window = root.Window(Width, 740, out panel.titleText, out panel.closeBut, out panel.bgClose);
        panel.TweenTarget = window;
        panel.hero = window.AskerOnTop(Width - 72, out panel.guideText);
        panel.messageText = window.Paragraph(0, 116, Width - 110, 190, 28, side: Side.Middle);
        panel.messageText.Node.From(0.5f, 0);
        panel.messageText.Up = Side.Middle;
        panel.cancelBtn = window.Button(ButtonColour.Blue, -190, 106, 300, 110, out panel.cancelText).From(0.5f, 0);
        panel.okBtn = window.Button(ButtonColour.Green, 190, 106, 300, 110, out panel.okText).From(0.5f, 0);
        return root;
    }
}
