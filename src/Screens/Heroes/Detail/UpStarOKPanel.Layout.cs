using Host;

namespace Marrowfel.UI;

partial class UpStarOKPanel
{
    const float Width = 860;

    /// <summary>Below the notice of risen power.</summary>
    const float Place = -110;

    public static Node Template()
    {
        string[] icons = ["attack", "defence", "health"];
        var root = Kit.Popup<UpStarOKPanel>(out var panel);
        var window = root.Window(Width, 890, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        window.Anchored = new(0, Place);
        panel.TweenTarget = window;
        panel.face = window.Cell(0, 262, 176);
        panel.stars = window.Stars(0, 122, 30);
        panel.guideText = window.Heading(0, 60, Width - 120, 28, side: Side.Middle);
        panel.rows = [.. icons.Select((icon, i) => ChangeRow.In(window, icon, 0, -18 - i * 78, Width - 96))];
        panel.okBtn = window.Button(ButtonColour.Green, 0, -338, 380, 128, out panel.okText, size: 46);
        return root;
    }
}
