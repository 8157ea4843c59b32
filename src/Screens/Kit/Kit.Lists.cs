using Brast.UI;
using Host;

namespace Marrowfel.UI;

public static partial class Kit
{
    /// <summary>
    /// A list that scrolls, or a grid with several cells in a line. A cell is a template of its own: a node with a
    /// size, and on it a small component with the parts that the panel sets.
    /// </summary>
    /// <param name="gap">Between the cells, both ways.</param>
    /// <param name="lead">Before the first line.</param>
    public static IPageList List(
        this Node parent, float x, float y, float width, float height, Func<Node> cell,
        int perLine = 1, float gap = 12, float lead = 12, e_Direction direction = e_Direction.Vertical)
    {
        var list = parent.Opening(x, y, width, height, direction == e_Direction.Vertical, out _).Add(new IPageList
        {
            m_CellObjectItem = cell,
            m_Direction = direction,
            m_Row = perLine,
            m_SpacingX = gap,
            m_SpacingY = gap,
            m_TopY = lead,
        });
        list.Node.Tell(list.UpdateList);
        return list;
    }

    /// <summary>A list whose owner gives it the layout and cells that show themselves.</summary>
    public static RecycleScrollRect CellList(this Node parent, float x, float y, float width, float height)
    {
        var list = parent.Opening(x, y, width, height, isVertical: true, out var content);
        return list.Add(new RecycleScrollRect { Content = content });
    }

    /// <summary>What scrolls, behind an opening. Outlines and shadows hang over at its sides.</summary>
    static Node Opening(
        this Node parent, float x, float y, float width, float height, bool isVertical, out Node content)
    {
        const float Overhang = 12;
        var list = parent.Box(x, y, width, height, "list");
        list.Add<Veil>();
        var opening = list.Cover("ViewPort");
        opening.Add(new Clip { Overhang = isVertical ? new(Overhang, 0) : new(0, Overhang) });
        content = opening.Cover("Content");
        return list;
    }
}
