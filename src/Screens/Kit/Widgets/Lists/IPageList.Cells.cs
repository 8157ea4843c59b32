using System.Numerics;

namespace Marrowfel.UI;

// The cells: which ones there are, and what becomes of those that are out of sight.
partial class IPageList
{
    /// <summary>Those that wait, hidden, under the content; the last to come is the first to go.</summary>
    readonly Stack<IPageListItem> idle = [];

    /// <summary>For each entry its cell, if it is seen.</summary>
    IPageListItem?[] cells = [];

    /// <summary>The entries that have a cell.</summary>
    IndexRange live = IndexRange.Empty;

    /// <summary>Whether also those cells have to be drawn that stay.</summary>
    bool isStale;

    /// <summary>
    /// Gives cells to the entries that came into sight and takes them from those that left it. An owner may well move
    /// or fill the list while it draws a cell.
    /// </summary>
    void ShowSeen()
    {
        if (m_MaxCount < 0)
            return;
        bool drawsAll = isStale;
        isStale = false;
        var before = live;
        var now = live = Seen();
        for (int i = before.First; i <= before.Last; i++)
            if (!live.Has(i) && cells[i] is { } leaving)
            {
                onItemRemoveAction?.Invoke(i, leaving.Node);
                Recycle(i);
            }
        for (int i = now.First; i <= now.Last; i++)
        {
            if (!live.Has(i))
                continue;
            bool isNew = cells[i] == null;
            if (isNew)
            {
                cells[i] = TakeCell(i);
                lastStop = Content.Anchored;
            }
            if (isNew || drawsAll)
                Draw(i);
        }
        foreach (var cell in idle)
            cell.Node.Active = false;
    }

    IndexRange Seen()
    {
        float from = -Forwards * Content.Anchored[Axis];
        var lines = new LineRow(m_TopY + Forwards * firstPos, cellSize[Axis], Pitch, LineCount);
        return lines.Within(from, from + frame[Axis]).Entries(m_Row, m_MaxCount);
    }

    void Draw(int index)
    {
        var cell = cells[index]!;
        var place = GetVector3ByIndex(index).AsVector2();
        place[Axis] += firstPos;
        cell.Node.Anchored = place;
        onItemUpdateAction?.Invoke(index, cell.Node);
    }

    /// <summary>Keeps the cells of the first entries and makes room for another number of them.</summary>
    void KeepCells(int kept, int num)
    {
        for (int i = Math.Max(kept, live.First); i <= live.Last; i++)
            if (cells[i] != null)
                Recycle(i);
        live = new IndexRange(live.First, Math.Min(live.Last, kept - 1));
        Array.Resize(ref cells, num);
    }

    void Recycle(int index)
    {
        var cell = cells[index]!;
        cells[index] = null;
        cell.Node.Scale = Vector2.One;
        idle.Push(cell);
    }

    /// <summary>
    /// A cell for an entry. One that has just left is taken before it is hidden, which saves much work.
    /// </summary>
    IPageListItem TakeCell(int index)
    {
        if (!idle.TryPop(out var cell))
            cell = MakeCell();
        cell.index = index;
        cell.Node.Name = index.ToString();
        cell.Node.Active = true;
        return cell;
    }

    IPageListItem MakeCell()
    {
        var cell = m_CellObjectItem!().Under(Content);
        cell.Pivot = TopLeft;
        CheckAnchor(cell);
        cell.LetDragsPass();
        return cell.Get<IPageListItem>() ?? cell.Add<IPageListItem>();
    }
}
