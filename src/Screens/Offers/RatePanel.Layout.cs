using Art;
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
        var view = window.Pane(0, 86, Width - 72, 430);
        view.Add(new Image { Sprite = Sprite.White, Colour = Tone.Hex("#2F6FB8") });
        view.Shine(-220, -20, 1400, Palette.Sun.WithAlpha(110));
        view.Picture("light", -220, -176, 380, 90).Colour = Palette.Night.WithAlpha(120);
        panel.hero = UIRole.In(view, -220, -170, 1.2f);
        panel.guideText = view.Speech(140, 70, 440, 210);
        panel.rateBtn = window.Button(ButtonColour.Green, -198, -236, 372, 128, out panel.rateText, size: 36);
        panel.fbBtn = window.Button(ButtonColour.Blue, 198, -236, 372, 128, out panel.fbText, size: 36);
        panel.okBtn = window.Button(ButtonColour.Green, 0, -236, 372, 128, out panel.okText, size: 36);
        return root;
    }
}
