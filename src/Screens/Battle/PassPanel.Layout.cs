using Art;
using Host;

namespace Marrowfel.UI;

partial class PassPanel
{
    /// <summary>Room for the outlines of the first and last cell.</summary>
    const float Hang = 8;

    public static Node Template()
    {
        var root = Kit.Screen<PassPanel>(out var panel);
        panel.bgClose = root.Ground();
        panel.celebration = root.Shine(0, 330, 1500, Palette.Gold.WithAlpha(130));
        panel.udMark = root.Picture("icon/crown", 0, 406, 340, 340);
        panel.uIRoles =
        [
            UIRole.In(root, 0, -40), UIRole.In(root, -250, -10, 0.9f), UIRole.In(root, 250, -10, 0.9f),
        ];
        panel.title = root.Box(0, 640, 0, 0).Box(0, 0, 0, 0, "title");
        panel.titleText = panel.title.Ribbon(0, 0, 700, size: 56);
        panel.awardtra = root.Box(0, -230, 0, 0).Box(0, 0, 0, 0, "awards");
        AddAwards(panel);
        panel.but = root.Box(0, -520, 0, 0).Box(0, 0, 0, 0, "button");
        panel.opBut = panel.but.Button(ButtonColour.Green, 0, 0, 440, 136, out panel.okBtnText, size: 56);
        panel.timeText = panel.but.Picture("capsule", 0, -120, 320, 64).Node.Title(0, 0, 280, 25);
        return root;
    }

    static void AddAwards(PassPanel panel)
    {
        var band = panel.awardtra.Picture("page/violet", 0, 0, 1080, 320);
        band.Catches = true;
        panel.arrayText = band.Node.Title(0, 110, 900, 32);
        panel.pageList = band.Node.List(
            0, -30, 548, 190, static () => new Node("award") { SizeDelta = new(160, 160) }.Cell(0, 0, 160).Node,
            gap: 34, lead: Hang, direction: e_Direction.Horizontal);
    }
}
