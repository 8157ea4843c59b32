using Host;

namespace Marrowfel.UI;

public static partial class Kit
{
    const float ReelHeight = 236;

    /// <summary>
    /// A reel of the machine with its paper and its glass. Its cells overlap, so that the symbols before and after the
    /// result look in; the cell at index 1 rests in the middle.
    /// </summary>
    public static SpecialRadianIPageListHor Reel(this Node parent, float x, float y) => parent.Reel(
        "", x, y, 292, paper => paper.List(0, 0, 270, ReelHeight, () => ReelCell(270, 220), gap: -40, lead: 90));

    /// <summary>
    /// A reel that rolls sideways in a long opening; the cell two after the one that it stops at rests in the middle.
    /// </summary>
    public static SpecialRadianIPageListHor LongReel(this Node parent, float x, float y)
    {
        const float Width = 680;
        var reel = parent.Reel("long ", x, y, Width, paper => paper.List(
            0, 0, Width, ReelHeight, () => ReelCell(220, ReelHeight),
            gap: 0, lead: 0, direction: e_Direction.Horizontal));
        reel.eIPageList = eIPageListAnim.Horizontal;
        return reel;
    }

    /// <summary>A column of lamps at each side of a machine's cabinet.</summary>
    public static MachineLamps Lamps(this Node cabinet)
    {
        const float FromMiddle = 496;
        const int Rows = 6;
        var lamps = new Image[2 * Rows];
        for (int i = 0; i < lamps.Length; i++)
            lamps[i] = cabinet.Picture(i / 2 % 2 == 0 ? "machine/light" : "machine/light off",
                i % 2 == 0 ? -FromMiddle : FromMiddle, 109 - i / 2 * 44, 16, 16);
        return cabinet.Add(new MachineLamps { Lamps = lamps });
    }

    static SpecialRadianIPageListHor Reel(
        this Node parent, string kind, float x, float y, float width, Func<Node, IPageList> makeList)
    {
        var paper = parent.Picture($"machine/{kind}reel", x, y, width, ReelHeight).Node;
        var list = makeList(paper);
        list.Ends = ScrollEnds.Free;
        list.Node.Need<Veil>().Catches = false;         // no finger turns it
        list.Node.Add<ReelDrum>();
        paper.Picture($"machine/{kind}glass", 0, 0, width, ReelHeight);
        return list.Node.Add<SpecialRadianIPageListHor>();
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
