using Art;
using Host;

namespace Marrowfel.UI;

partial class LimitBreakPanel
{
    const float Width = 860;
    const float Height = 1016;
    const float RowWidth = Width - 96;
    const float RowY = -46;
    const float RowStep = 74;
    const float SkillStep = 86;
    const float SkillY = RowY - 3 * RowStep - SkillStep;
    const float ButtonY = -394;
    const int Grains = 7;
    const float ViewY = 224;
    const float PlateX = 166;
    const float PlateY = ViewY + 50;

    public static Node Template()
    {
        var root = Kit.Popup<LimitBreakPanel>(out var panel);
        var window = root.Window(Width, Height, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        var page = panel.page = window.Box(0, 0, 0, 0, "page");
        (panel.hero, panel.turret) = page.HeroOrTurret(ViewY, Width - 72, out panel.guideText);
        panel.nameText = page.Title(PlateX, ViewY - 104, 460, 40);
        panel.levelLimit = panel.AddRow(0, "up");
        panel.attack = panel.AddRow(1, "attack");
        panel.defence = panel.AddRow(2, "defence");
        panel.health = panel.AddRow(3, "health");
        panel.skillLight = page.Halo(0, SkillY, RowWidth + 20, 84).Node;
        panel.skill = ChangeRow.In(page, "power", 0, SkillY, RowWidth, "ready");
        panel.okBtn = page.PriceButton(
            ButtonColour.Orange, 0, ButtonY, 440, 136, out panel.okText, out panel.dustValueText, out _, "dust", 40);
        panel.doneBtn = page.Button(ButtonColour.Green, 0, ButtonY, 440, 136, out panel.doneText, size: 46);
        panel.moment = Moment.On(panel.bgClose);
        panel.grains = [.. Enumerable.Range(0, Grains).Select(_ => page.Icon("dust", 0, 0, 76).Node)];
        panel.plate = page.Effect(LimitEffects.MakePlate, PlateX, PlateY);
        panel.oldLimit = page.Title(PlateX, PlateY, 280, 60);
        panel.flash = page.Shine(PlateX, PlateY, 620, Palette.OffWhite);
        panel.newLimit = page.Title(PlateX - 6, PlateY, 400, 96);
        panel.newLimit.Colour = Palette.Sun;
        return root;
    }

    ChangeRow AddRow(int place, string icon) => ChangeRow.In(page, icon, 0, RowY - place * RowStep, RowWidth);

    /// <summary>The window is higher by the row of a skill.</summary>
    void MakeRoom(bool hasSkill)
    {
        float more = hasSkill ? SkillStep : 0;
        skill.Node.Active = skillLight.Active = hasSkill;
        TweenTarget!.Size = new(Width, Height + more);
        page.Anchored = new(0, more / 2);
        okBtn.Node.Anchored = doneBtn.Node.Anchored = new(0, ButtonY - more);
    }
}
