using Art;
using Host;

namespace Marrowfel.UI;

partial class RoundWorldPanel
{
    public static Node Template()
    {
        var root = Kit.Screen<RoundWorldPanel>(out var panel);
        panel.closeBtn = root.Hall(Tone.Hex("#8A5CFF").WithAlpha(230), 0);
        panel.closeBtn.Node.Add<MainButton>();
        panel.world = root.RoundWorld(0, 0);
        panel.titleText = root.Ribbon(0, 700, 920, size: 44);
        panel.hintText = root.Title(0, -690, 900, 32);
        return root;
    }
}
