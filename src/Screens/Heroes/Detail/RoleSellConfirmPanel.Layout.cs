using Host;

namespace Marrowfel.UI;

partial class RoleSellConfirmPanel
{
    const float Width = 860;

    public static Node Template()
    {
        string[] icons = ["coin", "dust", "stone"];
        var root = Kit.Popup<RoleSellConfirmPanel>(out var panel);
        var window = root.Window(Width, 860, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.roleItem = window.HeroCard(0, -226, 332, 268).From(0.5f, 1);
        panel.guideText = window.Heading(0, -408, Width - 120, 32, side: Side.Middle).From(0.5f, 1);
        panel.guideText.Node.Pivot = new(0.5f, 1);          // a long question grows away from the card
        panel.guideText.Wrap = true;
        panel.refund = new Label[icons.Length];
        for (int i = 0; i < icons.Length; i++)
            panel.refund[i] = window.Capsule(icons[i], (i - 1) * 250, 242, 226, 68, out _);
        foreach (var sum in panel.refund)
            sum.Node.Parent!.From(0.5f, 0);
        panel.cancelBtn = window.Button(ButtonColour.Blue, -230, 120, 320, 124, out panel.cancelText, size: 32)
            .From(0.5f, 0);
        panel.okBtn = window.Button(ButtonColour.Orange, 172, 120, 436, 124, out panel.okText, size: 32)
            .From(0.5f, 0);
        return root;
    }
}
