using Host;

namespace Marrowfel.UI;

partial class UpStarPanel
{
    const float Width = 860;

    public static Node Template()
    {
        string[] icons = ["attack", "defence", "health"];
        var root = Kit.Popup<UpStarPanel>(out var panel);
        var window = root.Window(Width, 790, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.stars = StarStep.In(window, 0, 246);
        panel.rows = [.. icons.Select((icon, i) => ChangeRow.In(window, icon, 0, 150 - i * 78, Width - 96))];
        panel.icon = window.Cell(-322, -128, 116);
        panel.Slider = window.Bar(66, -128, 620, 50, "green", out panel.valueText);
        panel.noUpBut = window.Button(ButtonColour.Blue, -200, -296, 360, 124, out panel.noUpButText, size: 40);
        panel.upBut = window.Button(ButtonColour.Green, 200, -296, 360, 124, out panel.upButText, "star", 46);
        return root;
    }
}
