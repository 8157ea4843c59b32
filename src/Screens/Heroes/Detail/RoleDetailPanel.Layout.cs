using Art;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

partial class RoleDetailPanel
{
    const float TabStep = 350;

    public static Node Template()
    {
        var root = Kit.Screen<RoleDetailPanel>(out var panel);
        panel.backdrop = root.Backdrop(Palette.Quality[3], 330);
        // What keeps to the upper edge of windows taller than 9:16, and what keeps to the lower one.
        // Name and stars stay in front of the tallest heroes.
        var low = root.Box(0, 960, 1080, 0, "low").From(0.5f, 0);
        var high = root.Box(0, -960, 1080, 0, "high").From(0.5f, 1);
        panel.AddStage(low);
        panel.AddHead(high);
        panel.AddPages(low);
        return root;
    }

    void AddHead(Node high)
    {
        nameText = high.Title(34, 786, 660, 74);
        nameText.Least = 0.6f;      // large enough at that
        roleType = high.Picture("class/rifle", 0, 786, 84, 84);
        starImg = high.Stars(0, 706, 27);
        closeBtn = high.IconButton(ButtonColour.Violet, "back", -462, 776, 100);
    }

    void AddStage(Node low)
    {
        const float StandY = 110;
        const float FootY = 18;
        roleDi = [.. LitSeat.Lights.Select(colour => AddSeatLight(low, colour, StandY - 20))];
        var stand = low.Podium(0, StandY, SKColors.White, 0.94f, out podium);
        cheerBehind = AddCheer(stand);
        uiRole = UIRole.In(stand, -24, 6, 1.84f);
        cheer = AddCheer(stand);
        lvText = low.Title(0, 42, 300, 40);
        lvText.Colour = Palette.Sun;
        leftBtn = low.IconButton(ButtonColour.Violet, "previous", -466, 380, 96);
        rightBtn = low.IconButton(ButtonColour.Violet, "next", 466, 380, 96);
        var power = low.Capsule("power", -388, FootY, 250, 72, out _);
        power.Colour = Palette.Sun;
        zhanliText = power.Node.Add(new RollingNumber { Text = power });
        arrangeBtn = low.Button(ButtonColour.Blue, 382, FootY + 16, 284, 104, out arrangeText, size: 28);
        member = low.Picture("capsule", 374, FootY, 286, 72).Node;
        member.Icon("check", -110, 2, 58);
        memberText = member.Title(27, 0, 200, 28);
    }

    void AddPages(Node low)
    {
        const float Foot = -114;
        var above = low.Box(0, 350, Stage.ReferenceWidth, 800, "above");
        var page = low.Box(0, 0, Stage.ReferenceWidth, 0, "pages");
        page.Page(-537, 846);
        infoBtn = page.Tab(-TabStep, Foot, 340, 76, "document");
        EqBtn = page.Tab(0, Foot, 340, 76, "helmet");
        StarBtn = page.Tab(TabStep, Foot, 340, 76, "star");
        var edge = page.Box(0, Foot, 0, 0, "edge");
        SubRoleDetailInfo = SubRoleDetailInfoPanel.In(edge);
        SubRoleDetailEqPanel = SubRoleDetailEqPanel.In(edge, above);
        SubRoleDetailStarPanel = SubRoleDetailStarPanel.In(edge);
        unlockBtn = edge.Button(ButtonColour.Green, 0, -500, 700, 136, out unlockText, "fragment", 46);
    }

    /// <summary>On the ground around the pedestal.</summary>
    static Node AddSeatLight(Node low, SKColor colour, float y)
    {
        var light = low.Picture("light", 0, y, 900, 330);
        light.Colour = colour;
        return light.Node;
    }

    static Puppet AddCheer(Node stand)
    {
        var cheer = stand.Effect(LevelUpEffects.Make, 0, 0, 2);
        cheer.Node.Active = false;
        cheer.Complete += _ => cheer.Node.Active = false;
        return cheer;
    }
}
