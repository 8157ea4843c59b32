using System.Numerics;
using Art;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

partial class CasinoPanel
{
    /// <summary>The machine and the tabs below it.</summary>
    const float BoardHeight = 810;

    const float TeamY = 337;
    const float ReelsY = 112;
    const float ControlsY = -127;

    /// <summary>On the upper edge of the cabinet.</summary>
    const float SignY = 152;

    public static Node Template()
    {
        var root = Kit.Screen<CasinoPanel>(out var panel);
        var board = panel.casinoBoard = root.Box(0, BoardHeight / 2, 0, BoardHeight, "board");
        board.AnchorMin = Vector2.Zero;
        board.AnchorMax = new(1, 0);
        board.Page(0, BoardHeight, "violet");
        panel.vipLight = board.Cover("light");
        panel.vipLight.Add<Clip>();
        panel.vipLight.Shine(0, ReelsY, 1500, Palette.Sun.WithAlpha(110));
        panel.AddTeam(board);
        panel.AddReels(board);
        panel.AddControls(board);
        panel.AddCovers(board);
        return root;
    }

    void AddTeam(Node board)
    {
        seats = [.. Enumerable.Range(0, 3).Select(place => TeamSeat.In(board, -460 + place * 116, TeamY))];
        petSeat = TeamSeat.In(board, -112, TeamY);
        apText = board.Capsule("energy", 92, TeamY, 240, 66, out var energy);
        apText.Colour = Palette.Sun;
        apbg = energy.Node;
        addCoinTrs = board.GainBadge(108, TeamY + 51);
        arrangeBtn = board.Button(ButtonColour.Blue, 372, TeamY, 280, 96, out arrangeText, "attack");
        arrangeRedMark = arrangeBtn.Node.Mark(128, 38);
    }

    void AddReels(Node board)
    {
        casinoVip = CasinoViewCtrlVip.In(board, 0, ReelsY);
        casinoNormal = CasinoViewCtrlNormal.In(board, 0, ReelsY);
        pointFill = casinoNormal.Node.Bar(0, SignY, 240, 34, "yellow", out pointText);
        var points = pointFill.Node.Parent!;
        pointBtn = points.Need<Image>().Pressable();
        var crown = points.Icon("crown", 120, 2, 62);
        crown.Catches = true;
        pointIcon = crown.Node;
    }

    void AddControls(Node board)
    {
        const float Left = -371;
        rateRect = board.Glass(Left, ControlsY, 290, 112).Node;
        jianBtn = rateRect.IconButton(ButtonColour.Blue, "minus", -95, 0, 86, 0.5f);
        addBtn = rateRect.IconButton(ButtonColour.Blue, "plus", 95, 0, 86, 0.5f);
        rateText = rateRect.Title(0, 0, 96, 36);
        rateText.Colour = Palette.Sun;
        vipRect = board.Box(Left, ControlsY, 290, 112, "legend");
        vipCloseBtn = vipRect.Button(ButtonColour.Blue, 0, 0, 280, 100, out closeText, "back");
        vipTimmerFill = casinoVip.Node.Bar(0, SignY, 320, 34, "yellow", out vipTimmerText);
        casinoVip.Node.Icon("clock", -160, SignY, 54);
        casinoBtn = board.PriceButton(
            ButtonColour.Green, 0, ControlsY, 412, 148, out casinoText, out costText, out costImg, "energy", 40);
        casinoBtn.Node.Add<SpaceBar>();
        autoBtn = board.Button(ButtonColour.Violet, 372, ControlsY, 280, 100, out autoText, "again");
        autoMark = autoBtn.Node.Children[^1].Need<Image>();
        tutHand = board.Hand(60, ControlsY - 10);
        tutHand.Active = false;
    }

    void AddCovers(Node board)
    {
        var opening = board.Box(0, 45, Stage.ReferenceWidth, 480, "change");
        opening.Add<Clip>();
        casinoMask = opening.Cover("cover").Add(new Cover());
        casinoMask.Node.Active = false;
        legendBanner = board.Banner(VictoryBanner.Make, 0, ReelsY - 20);
        legendBanner.Node.Active = false;
        var lockCover = board.Glass(0, 28, Stage.ReferenceWidth + 40, 530);
        lockCover.Colour = Palette.Night;
        Mask = lockCover.Node;
        maskBtn = Mask.Add(new IButton { isChangeScale = false });
        Mask.Icon("lock", 0, ReelsY - 28, 220);
    }
}
