using Art;
using Host;

namespace Marrowfel.UI;

partial class LimitBreakPanel
{
    const float Width = 860;
    const float RowWidth = Width - 96;
    const float RowStep = 74;
    const int Grains = 7;
    const float ViewY = 224;
    const float PlateX = 166;
    const float PlateY = ViewY + 50;

    public static Node Template()
    {
        var root = Kit.Popup<LimitBreakPanel>(out var panel);
        var window = root.Window(Width, 1016, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        (panel.hero, panel.turret) = window.HeroOrTurret(ViewY, Width - 72, out panel.guideText);
        panel.nameText = window.Title(PlateX, ViewY - 104, 460, 40);
        panel.levelLimit = panel.AddRow(0, "up");
        panel.attack = panel.AddRow(1, "attack");
        panel.defence = panel.AddRow(2, "defence");
        panel.health = panel.AddRow(3, "health");
        panel.okBtn = window.PriceButton(
            ButtonColour.Orange, 0, -394, 440, 136, out panel.okText, out panel.dustValueText, out _, "dust", 40);
        panel.doneBtn = window.Button(ButtonColour.Green, 0, -394, 440, 136, out panel.doneText, size: 46);
        panel.moment = Moment.On(panel.bgClose);
        panel.grains = [.. Enumerable.Range(0, Grains).Select(_ => window.Icon("dust", 0, 0, 76).Node)];
        panel.plate = window.Effect(LimitEffects.MakePlate, PlateX, PlateY);
        panel.oldLimit = window.Title(PlateX, PlateY, 280, 60);
        panel.flash = window.Shine(PlateX, PlateY, 620, Palette.OffWhite);
        panel.newLimit = window.Title(PlateX - 6, PlateY, 400, 96);
        panel.newLimit.Colour = Palette.Sun;
        return root;
    }

    ChangeRow AddRow(int place, string icon) =>
        ChangeRow.In(TweenTarget!, icon, 0, -46 - place * RowStep, RowWidth);
}
