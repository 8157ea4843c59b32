using Host;

namespace Marrowfel.UI;

partial class DiamondStorePanel
{
    const int Packs = 6;

    public static Node Template()
    {
        var root = Kit.Popup<DiamondStorePanel>(out var panel);
        var window = Stall.In(root, 1290, out panel.titleText, out panel.closeBtn, out panel.bgCloseBtn);
        panel.TweenTarget = window;
        var vip = window.Card(0, 404, 928, 150, "violet").Node;
        vip.Icon("crown", -386, 4, 128);
        panel.VipValue = vip.Title(-386, -4, 90, 40);
        panel.VipTitle = vip.Heading(-60, 34, 480, 25);
        panel.slider = vip.Bar(-60, -24, 480, 44, "violet", out panel.vipSlideValue);
        panel.VIPBtn = vip.Button(ButtonColour.Violet, 330, 2, 220, 104, out panel.vipText, size: 32);
        panel.cards = window.Shelves(Packs, 112);
        panel.purseText = window.Text(0, -548, 900, 22, side: Side.Middle);
        return root;
    }
}
