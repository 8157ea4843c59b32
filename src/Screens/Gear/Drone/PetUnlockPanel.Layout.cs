using Art;
using Host;

namespace Marrowfel.UI;

partial class PetUnlockPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<PetUnlockPanel>(out var panel);
        var window = root.Window(860, 860, out panel.titleText1, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        var view = window.Pane(0, 122, 780, 452);
        view.Postcard("Meadow", 0.1f);
        KnockingDrone.In(view, 0, -10);
        foreach (int side in new[] { -1, 1 })
            view.Card(side * 250, 0, 30, 480);
        panel.titleText2 = window.Heading(0, -168, 760, 32, side: Side.Middle);
        panel.titleText2.Wrap = true;
        panel.titleText2.Node.Size = new(740, 96);
        panel.shop = PriceTag.In(window, 0, -304, 460, 132, 46);
        return root;
    }
}
