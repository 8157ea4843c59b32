using System.Numerics;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>
/// The page of a tab at the foot of the screen. It covers the slot machine and leaves the battle in sight.
/// </summary>
public abstract class TabPanel : UIPanel
{
    /// <summary>The page and the tabs below it.</summary>
    protected const float BoardHeight = 810;

    /// <summary>The upper edge of a page with tabs.</summary>
    protected const float TabFoot = 317;

    const float Rise = 120;
    const float RiseTime = 0.2f;

    public Node board = null!;

    Tween? rise;

    /// <summary>The second of two clicks would buy what has just come up under the mouse.</summary>
    public override bool IsMoving => base.IsMoving || rise is { Running: true };

    /// <summary>The empty page; places on it count from its middle.</summary>
    protected Node AddBoard(string ground = "cream")
    {
        board = Node.Box(0, BoardHeight / 2, 0, BoardHeight, "board");
        board.AnchorMin = Vector2.Zero;
        board.AnchorMax = new(1, 0);
        board.Page(0, BoardHeight, ground);
        return board;
    }

    /// <summary>A cream page on the board, with room for tabs that stand on <see cref="TabFoot"/>.</summary>
    protected Node AddTabbedPage()
    {
        const float Height = BoardHeight / 2 + TabFoot;
        return board.Page(TabFoot - Height / 2, Height);
    }

    protected override void EnterAnimation()
    {
        base.EnterAnimation();
        board.Anchored = new(0, BoardHeight / 2 - Rise);
        board.Alpha = 0;
        rise = board.AnchorTo(new(0, BoardHeight / 2), RiseTime).Ease(Ease.OutSine);
        board.FadeTo(1, RiseTime);
    }
}
