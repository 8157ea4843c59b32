using Art;
using Host;

namespace Marrowfel.UI;

partial class DuplisatesTipsPanel
{
    const float Width = 922;
    const float TextWidth = 722;

    /// <summary>What the window needs above and below the text.</summary>
    const float Above = 130;
    const float Below = 366;
    const float Margin = Above + Below;

    public static Node Template()
    {
        var root = Kit.Popup<DuplisatesTipsPanel>(out var panel);
        var window = root.Window(Width, 640, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        var speech = window.Cover("speech");
        speech.Add(new Image { Sprite = Kit.Sprite("speech") });
        speech.SizeDelta = new(TextWidth + 90 - Width, 70 - Margin);
        speech.Anchored = new(0, (Below - Above) / 2);
        panel.guideText = speech.Paragraph(0, 0, TextWidth, 180, 34);
        panel.guideText.Colour = Palette.Text;
        panel.previewed = speech.Box(0, 0, TextWidth, 140, "previewed");
        panel.previewedText = panel.previewed.Heading(0, 50, TextWidth, 30, side: Side.Middle);
        panel.awardIcon = panel.previewed.Icon("coin", -130, -24, 110);
        panel.numberText = panel.previewed.Heading(90, -24, 300, 74);
        panel.teller = UIRole.In(window.Box(-346, 50, 0, 0, "teller").From(0.5f, 0), 0, 0, 0.95f);
        panel.button = window.Button(ButtonColour.Green, 110, 140, 400, 124, out panel.butText).From(0.5f, 0);
        return root;
    }
}
