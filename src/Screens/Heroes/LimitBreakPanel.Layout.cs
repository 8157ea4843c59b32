using Art;
using Host;

namespace Marrowfel.UI;

partial class LimitBreakPanel
{
    const float Width = 860;
    const float RowWidth = Width - 96;
    const float RowStep = 74;
    const int Grains = 7;
    const float PlateX = 96;
    const float PlateY = 222;

    public static Node Template()
    {
        var root = Kit.Popup<LimitBreakPanel>(out var panel);
        var window = root.Window(Width, 748, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.cell = window.Cell(-312, 218, 140);
        panel.nameText = window.Heading(88, 254, 600, 36);
        panel.guideText = window.Paragraph(88, 182, 600, 84, 25);
        panel.levelLimit = panel.AddRow(0, "up");
        panel.attack = panel.AddRow(1, "attack");
        panel.defence = panel.AddRow(2, "defence");
        panel.health = panel.AddRow(3, "health");
        panel.okBtn = window.PriceButton(
            ButtonColour.Orange, 0, -262, 440, 136, out panel.okText, out panel.dustValueText, out _, "dust", 40);
        panel.moment = Moment.On(panel.bgClose);
        panel.grains = [.. Enumerable.Range(0, Grains).Select(_ => window.Icon("dust", 0, 0, 76).Node)];
        panel.plate = window.Effect(LimitEffects.MakePlate, PlateX, PlateY);
        panel.oldLimit = window.Title(PlateX, PlateY, 280, 60);
        panel.flash = window.Shine(PlateX, PlateY, 620, Palette.OffWhite);
        panel.newLimit = window.Title(PlateX, PlateY, 560, 56);
        panel.newLimit.Colour = Palette.Sun;
        return root;
    }

    ChangeRow AddRow(int place, string icon) =>
        ChangeRow.In(TweenTarget!, icon, 0, 92 - place * RowStep, RowWidth);
}
