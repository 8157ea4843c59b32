using Host;

namespace Marrowfel.UI;

partial class AwardShowPanel
{
    /// <summary>What the window needs besides the rewards.</summary>
    const float Margin = 410;

    public static Node Template()
    {
        const int Columns = 3;
        var root = Kit.Popup<AwardShowPanel>(out var panel);
        var window = root.Window(1000, 600, out panel.titleText, out panel.closeButton, out panel.bgCloseBt);
        panel.TweenTarget = window;
        panel.hintText = window.Heading(0, -104, 860, 28, side: Side.Middle).From(0.5f, 1);
        var cells = window.Box(0, 14, 940, 0, "rewards");
        panel.layoutGroup = cells.Add(new LayoutGroup { PerLine = Columns });
        panel.okBtn = window.Button(ButtonColour.Green, 0, 100, 300, 110, out panel.butText).From(0.5f, 0);
        return root;
    }
}
