using Host;

namespace Marrowfel.UI;

partial class CasinoClosePanel
{
    const float Width = 860;

    public static Node Template()
    {
        var root = Kit.Popup<CasinoClosePanel>(out var panel);
        var window = root.Window(Width, 740, out panel.titleText, out panel.closeBtn, out _);
        panel.TweenTarget = window;
        panel.hero = window.AskerOnTop(Width - 72, out panel.guideText);
        panel.cancelBtn = window.Button(ButtonColour.Green, 190, 106, 300, 110, out panel.cancelText).From(0.5f, 0);
        panel.okBtn = window.Button(ButtonColour.Blue, -190, 106, 300, 110, out panel.okText).From(0.5f, 0);
        return root;
    }
}
