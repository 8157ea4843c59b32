using Host;

namespace Marrowfel.UI;

partial class SellConfirmPanel
{
    const float Width = 860;
    const float Height = 740;

    /// <summary>Without the buttons.</summary>
    const float MessageHeight = 560;

    public static Node Template()
    {
        var root = Kit.Popup<SellConfirmPanel>(out var panel);
        var window = root.Window(Width, Height, out panel.titleText, out panel.closeBut, out panel.bgClose);
        panel.TweenTarget = window;
        panel.hero = window.AskerOnTop(Width - 72, out panel.guideText);
        panel.cancelBtn = window.Button(ButtonColour.Blue, -190, 106, 300, 110, out panel.cancelText).From(0.5f, 0);
        panel.okBtn = window.Button(ButtonColour.Green, 190, 106, 300, 110, out panel.okText).From(0.5f, 0);
        return root;
    }
}
