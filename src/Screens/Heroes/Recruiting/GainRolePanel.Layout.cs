using Art;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

partial class GainRolePanel
{
    const float StageY = -180;
    const float TypeX = -130;
    const float PowerX = 50;

    public static Node Template()
    {
        var root = Kit.Screen<GainRolePanel>(out var panel);
        panel.bgClose = root.Hall(Tone.Hex("#B04FC8"), 120);
        panel.bgClose.Node.Add<MainButton>();
        panel.titleText = root.Ribbon(0, 720, 640, size: 46);
        panel.moment = Moment.On(panel.bgClose);
        panel.rays = root.Shine(0, 120, 1300, Palette.Gold.WithAlpha(170));
        panel.role = UIRole.In(root.Podium(0, StageY, SKColors.White, 1.1f, out panel.podium), -20, 4, 2.4f);
        panel.card = root.Present(0, 100, 400, 560, out _);
        panel.nameText = root.Title(0, -386, 800, 56);
        panel.roleTypeImg = root.Picture("class/saw", TypeX, -482, 84, 84);
        panel.zhanliText = root.Capsule("power", PowerX, -482, 250, 72, out _);
        panel.zhanliText.Colour = Palette.Sun;
        panel.power = panel.zhanliText.Node.Add(new RollingNumber { Text = panel.zhanliText, Length = 0.6f });
        panel.okBut = root.Button(ButtonColour.Green, 0, -650, 440, 136, out panel.okBtnText, size: 46);
        return root;
    }
}
