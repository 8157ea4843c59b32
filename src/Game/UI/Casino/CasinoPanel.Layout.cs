using System.Numerics;
using Art;
using Host;

namespace Marrowfel.UI;

partial class CasinoPanel
{
    /// <summary>The machine and the tabs below it.</summary>
    const float BoardHeight = 810;

    const float TeamY = 337;
    const float ControlsY = -127;

    public static Node Template()
    {
        var root = new Node { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One };
        var panel = root.Add(new CasinoPanel());
        var board = panel.casinoBoard = root.Box(0, BoardHeight / 2, 0, BoardHeight, "board");
        board.AnchorMin = Vector2.Zero;
        board.AnchorMax = new(1, 0);
        board.Page(0, BoardHeight, "violet");
        panel.AddTeam(board);
        panel.casinoNormal = CasinoViewCtrlNormal.In(board, 0, 112);
        panel.addCoinTrs = board.GainBadge(104, TeamY - 50);
        panel.AddControls(board);
        panel.AddLock(board);
        return root;
    }

    void AddTeam(Node board)
    {
        seats = [.. Enumerable.Range(0, 3).Select(place => TeamSeat.In(board, -460 + place * 116, TeamY))];
        petSeat = TeamSeat.In(board, -112, TeamY);
        petBtn = petSeat.Frame.Pressable();
        apText = board.Capsule("energy", 92, TeamY, 240, 66, out var energy);
        apText.Colour = Palette.Sun;
        apbg = energy.Node;
        arrangeBtn = board.Button(ButtonColour.Blue, 372, TeamY, 280, 96, out arrangeText, "attack");
        arrangeRedMark = arrangeBtn.Node.Mark(128, 38);
    }

    void AddControls(Node board)
    {
        board.Glass(-371, ControlsY, 290, 112);
        jianBtn = board.IconButton(ButtonColour.Blue, "minus", -462, ControlsY, 92, 0.5f);
        addBtn = board.IconButton(ButtonColour.Blue, "plus", -280, ControlsY, 92, 0.5f);
        rateText = board.Title(-371, ControlsY, 84, 36);
        rateText.Colour = Palette.Sun;
        casinoBtn = board.PriceButton(
            ButtonColour.Green, 0, ControlsY, 412, 148, out casinoText, out costText, out costImg, "energy", 46);
        autoBtn = board.Button(ButtonColour.Violet, 372, ControlsY, 280, 100, out autoText, "again");
        autoMark = autoBtn.Node.Children[^1].Need<Image>();
    }

    void AddLock(Node board)
    {
        Mask = board.Box(0, 50, 1032, 600, "lock");
        var cover = Mask.Glass(0, -20, 1032, 560);
        cover.Catches = true;
        Mask.Icon("lock", 0, 80, 200);
    }
}
