using System.Collections;
using Orvane_Tools.Collections.Internals;
using Orvane_Tools.Core;
using Orvane_Tools.Pooling;

namespace Orvane_Tools.Collections;

/// <summary>
/// Items at points anywhere in space. The box around them grows as needed, and shrinks again down to its first size. It
/// finds things much faster than a plain list, but is slower to change. For one thread.
/// </summary>
public sealed partial class Spatial3DTree<T> : IPoint3DCollection<T>
{
    readonly bool allowDuplicates;
    readonly HostVector3 center;
    readonly HostVector3 initialSize;
    Spatial3DCell<T> root;
    int version;

    public Spatial3DTree(bool allowDuplicates) : this(new(3, 3, 3), HostVector3.Zero, allowDuplicates)
    {
    }

    public Spatial3DTree(HostVector3 size, HostVector3 center, bool allowDuplicates)
    {
        this.allowDuplicates = allowDuplicates;
        this.center = center;
        initialSize = size;
        root = MakeFirstRoot();
    }

    public bool AllowsDuplicates => allowDuplicates;
    public int Count => root.TotalItemAmount;
    public HostVector3 Center => center;
    public HostVector3 InitialSize => initialSize;
    public Spatial3DCell<T> Root => root;
    public int Depth => root.GetDepth();
    public int TotalCellCount => root.GetCellCount();

    public void Add(T item, HostVector3 position)
    {
        GrowTo(CountGrowths(position, growths));
        version++;
        root.AddItem(item, position, 1, !allowDuplicates);
    }

    /// <summary>Each item at the position with the same index.</summary>
    public void AddRange(IReadOnlyList<T> items, IReadOnlyList<HostVector3> positions)
    {
        ArgumentNullException.ThrowIfNull(items);
        ArgumentNullException.ThrowIfNull(positions);
        if (items.Count != positions.Count)
            throw new ArgumentException("The amount of items doesn't match the amount of positions.");
        if (items.Count == 0)
            return;
        GrowTo(positions.Aggregate(growths, (count, position) => CountGrowths(position, count)));
        version++;
        for (int i = 0; i < items.Count; i++)
            root.AddItem(items[i], positions[i], 1, !allowDuplicates);
    }

    public void Clear()
    {
        version++;
        Spatial3DCell<T>.Pool(root);
        root = MakeFirstRoot();
    }

    public bool Contains(T item, HostVector3 position) => root.Contains(item, position);

    public bool Remove(T item, HostVector3 position)
    {
        version++;
        bool removed = root.RemoveItem(item, position);
        Shrink();
        return removed;
    }

    public bool MoveItem(T item, HostVector3 from, HostVector3 to)
    {
        GrowTo(CountGrowths(to, growths));
        version++;
        bool moved = root.MoveItem(item, from, to, 1, !allowDuplicates);
        Shrink();
        return moved;
    }

    public IEnumerator<T> GetEnumerator() => ShapeCast(new VolumeAll()).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>A cell that a volume reaches, where its items may lie, and whether all of that is inside.</summary>
    readonly record struct ReachedCell(Spatial3DCell<T> Cell, HostVector3 Start, HostVector3 End, bool IsInside);

    public IEnumerable<T> ShapeCast<TShape>(TShape shape) where TShape : IVolume
    {
        int expected = version;
        var waiting = GlobalListPool<ReachedCell>.Get();
        try
        {
            var hair = CellCast.Hair(root.Start, root.End);
            var (start, end) = (root.Start - hair, root.End + hair);
            if (CellCast.Reaches(shape, start, end, out bool isRootInside))
                waiting.Add(new(root, start, end, isRootInside));
            while (CollectionUtil.TryExtractLast(waiting, out var reached))
            {
                AddReachedChildren(shape, reached, waiting);
                foreach (var (item, position) in reached.Cell.Items)
                {
                    if (!reached.IsInside && !shape.ContainsPoint(position))
                        continue;
                    yield return item;
                    CellCast.CheckVersion(version, expected);
                }
            }
        }
        finally
        {
            GlobalListPool<ReachedCell>.Put(waiting);
        }
    }

    /// <summary>The last one first, since what is added last is looked at first.</summary>
    static void AddReachedChildren<TShape>(TShape shape, ReachedCell reached, List<ReachedCell> waiting)
        where TShape : IVolume
    {
        var cell = reached.Cell;
        var hair = CellCast.Hair(cell.Start, cell.End);
        for (int i = (cell.Children?.Length ?? 0) - 1; i >= 0; i--)
        {
            if (cell.Children![i] is not { } child)
                continue;
            // At the border of the cell may be what the next larger one has put there.
            var (start, end) = (child.Start - hair, child.End + hair);
            start = HostVector3.ConditionalSelect(HostVector3.LessThan(start, cell.Start), reached.Start, start);
            end = HostVector3.ConditionalSelect(HostVector3.GreaterThan(end, cell.End), reached.End, end);
            bool isInside = reached.IsInside;
            if (isInside || CellCast.Reaches(shape, start, end, out isInside))
                waiting.Add(new(child, start, end, isInside));
        }
    }
}
