using Host;

namespace Marrowfel.UI;

partial class DuplicatesBattlePanel
{
    /// <summary>The lower block of the screen, below the fight.</summary>
    const float Height = 810;

    public static Node Template()
    {
        var root = Kit.Screen<DuplicatesBattlePanel>(out var panel);
        var board = root.Box(0, Height / 2, Stage.ReferenceWidth, Height, "board").From(0.5f, 0);
        board.Page(0, Height, "violet");
        panel.closeButton = board.Button(ButtonColour.Blue, -406, 340, 220, 96, out panel.closeText, "back", 32);
        panel.titleText = board.Title(0, 342, 460, 46);
        var counter = board.Picture("capsule/counter", 400, 340, 230, 72);
        panel.boxBut = counter.Pressable();
        counter.Node.Icon("purse", -92, 4, 112);
        panel.haul = counter.Node.Add(new RollingNumber { Text = counter.Node.Title(30, 0, 130, 32) });
        panel.floors = FloorWay.In(board, 0, -286);
        panel.reel = ReelPage.In(board, panel);
        panel.hoard = HoardPage.In(board);
        panel.descent = DescentPage.In(board);
        return root;
    }
}
