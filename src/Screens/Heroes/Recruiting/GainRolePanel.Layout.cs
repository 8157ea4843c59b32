using Art;
using Host;

namespace Marrowfel.UI;

partial class GainRolePanel
{
    const float StageY = -180;

    public static Node Template()
    {
        var root = Kit.Screen<GainRolePanel>(out var panel);
        panel.bgClose = root.Hall(Tone.Hex("#B04FC8"), 120);
        panel.titleText = root.Ribbon(0, 720, 640, size: 46);
        root.Shine(0, 120, 1300, Palette.Gold.WithAlpha(170));
        root.Picture("light", 0, StageY, 760, 150).Colour = Palette.Night.WithAlpha(150);
        panel.role = UIRole.In(root, -20, StageY, 2.4f);
        panel.nameText = root.Title(0, -330, 800, 56);
        panel.roleTypeImg = root.Picture("class/saw", -130, -430, 84, 84);
        panel.zhanliText = root.Capsule("power", 50, -430, 250, 72, out _);
        panel.zhanliText.Colour = Palette.Sun;
        panel.okBut = root.Button(ButtonColour.Green, 0, -620, 440, 136, out panel.okBtnText, size: 46);
        return root;
    }
}
