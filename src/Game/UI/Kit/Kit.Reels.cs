using Host;

namespace Marrowfel.UI;

public static partial class Kit
{
    /// <summary>The opening of a reel in the machine.</summary>
    const float ReelWidth = 292;
    const float ReelHeight = 236;

    /// <summary>
    /// A vertical reel with its paper and its glass. Its cells overlap a little, so that the symbols before and after the
    /// result look in; the one at index 1 rests in the middle.
    /// </summary>
    public static SpecialRadianIPageListHor Reel(this Node parent, float x, float y)
    {
        var paper = parent.Picture("machine/reel", x, y, ReelWidth, ReelHeight).Node;
        var list = paper.List(0, 0, 270, ReelHeight, () => ReelCell(270, 220), gap: -40, lead: 90);
        list.Ends = ScrollEnds.Free;
        list.Node.Add<ReelDrum>();
        var reel = list.Node.Add<SpecialRadianIPageListHor>();
        paper.Picture("machine/glass", 0, 0, ReelWidth, ReelHeight);
        return reel;
    }

    /// <summary>A cell of a reel; its picture is at "center/detail".</summary>
    static Node ReelCell(float width, float height)
    {
        const float Symbol = 174;
        var cell = new Node("symbol") { Size = new(width, height) };
        var center = cell.Box(0, 0, 0, 0, "center");
        var streak = center.Icon("coin", 0, 0, Symbol);
        var detail = center.Icon("coin", 0, 0, Symbol);
        streak.Node.Name = "streak";
        detail.Node.Name = "detail";
        return cell.Add(new ReelSymbol { Center = center, Detail = detail, Streak = streak }).Node;
    }
}
