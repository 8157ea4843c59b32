using Host;

namespace Marrowfel.UI;

partial class ChallengePanel
{
    public static Node Template()
    {
        var root = Kit.Popup<ChallengePanel>(out var panel);
        var window = root.Window(WidthMax, ConSizeOff.Y + 90, out panel.titleText, out panel.close, out panel.BgClose);
        panel.TweenTarget = window;
        window.Icon("attack", 0, -160, 170).From(0.5f, 1);
        panel.guideText = window.Heading(0, 10, WidthMax - ConSizeOff.X, 32, side: Side.Middle);
        panel.guideText.Wrap = true;
        panel.numberText = window.Heading(0, 222, 400, 40, side: Side.Middle).From(0.5f, 0);
        panel.button = window.Button(ButtonColour.Green, 0, 108, 340, 122, out panel.butText).From(0.5f, 0);
        return root;
    }
}
