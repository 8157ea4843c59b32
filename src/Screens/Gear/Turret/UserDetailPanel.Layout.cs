using Art;
using Host;

namespace Marrowfel.UI;

partial class UserDetailPanel
{
    const float ColumnStep = 350;

    public static Node Template()
    {
        var root = Kit.Screen<UserDetailPanel>(out var panel);
        root.Backdrop(Tone.Hex("#2F8FD0"), 330);
        // What keeps to the upper edge of windows taller than 9:16, and what keeps to the lower one.
        var high = root.Box(0, -960, 1080, 0, "high").From(0.5f, 1);
        var low = root.Box(0, 960, 1080, 0, "low").From(0.5f, 0);
        panel.nameText = high.Title(0, 786, 700, 56);
        panel.closeBtn = high.IconButton(ButtonColour.Violet, "back", -462, 776, 100);
        panel.AddStage(low);
        panel.AddPage(low);
        return root;
    }

    /// <summary>The turret on its pedestal.</summary>
    void AddStage(Node low)
    {
        var stand = low.Podium(0, 140, Tone.Hex("#8FC4F0"), 0.94f);
        uiRole = TurretFigure.In(stand, -30, 8, 2.1f);
        lvText = low.Title(0, 72, 300, 40);
        lvText.Colour = Palette.Sun;
        upShow = LevelLight.In(low, 0, 130, 620, 500);
        skillText = low.Speech(274, 652, 400, 112);
        skillText.Across = Side.Middle;
        hitText = low.Capsule("accuracy", -388, 46, 250, 72, out _);
        hitText.Colour = Palette.Sun;
        changeBtn = low.Button(ButtonColour.Blue, 380, 62, 268, 108, out changeBtnText, "fish turret", 28);
        fortIcon = changeBtn.Node.Need<ButtonFace>().Lines[0].Icon!;
        newUserRedMask = changeBtn.Node.Mark(124, 46);
    }

    void AddPage(Node low)
    {
        string[] icons = ["attack", "defence", "health"];
        var page = low.Box(0, -60, 1080, 0, "page");
        var ground = page.Page(-450, 900);
        ground.SizeDelta = ground.SizeDelta with { X = 4000 };
        typeTitleText = page.Heading(-162, -64, 700, 32);
        sums = [.. icons.Select((icon, i) => StatTile.In(page, icon, (i - 1) * ColumnStep, -168))];
        shares = [.. icons.Select((icon, i) => StatTile.In(page, icon, (i - 1) * ColumnStep, -290))];
        var note = page.Well(0, -416, 1032, 92).Node;
        note.Icon("lock", -456, 0, 66);
        lvText2 = note.Heading(34, 0, 890, 25);
        UpBtn = LevelButton.In(page, 0, -584, 640, 148, textSize: 40);
        redMask = UpBtn.Node.Mark(312, 66);
    }
}
