using Art;
using Host;

namespace Marrowfel.UI;

partial class RoundWorldPanel
{
    public static Node Template()
    {
        var root = Kit.Screen<RoundWorldPanel>(out var panel);
        panel.closeBtn = root.Hall(Palette.Sun.WithAlpha(90), 0);
        Studio.Current.Prepare(RoundWorld.Sheet);
        panel.world = root.RoundWorld(0, 0);
        panel.titleText = root.Ribbon(0, 690, 900, size: 52);
        panel.hintText = root.Title(0, -690, 900, 32);
        return root;
    }
}
