using Host;

namespace Marrowfel.UI;

partial class SealRewardPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<SealRewardPanel>(out var panel);
        var window = root.Window(920, 1400, out panel.titleText, out panel.closeBtn, out panel.bgCloseBtn);
        panel.TweenTarget = window;
        panel.pageList = window.List(0, -26, SealRewardItem.Width, 1270, SealRewardItem.Template, gap: 0, lead: 30);
        return root;
    }
}
