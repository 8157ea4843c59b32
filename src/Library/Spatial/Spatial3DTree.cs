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

    public IEnumerable<T> ShapeCast<TShape>(TShape shape) where TShape : IVolume
    {
        int expected = version;
        var waiting = GlobalListPool<(Spatial3DCell<T> cell, bool isInside)>.Get();
        try
        {
            if (CellCast.Reaches(shape, root.Start, root.End, out bool isRootInside))
                waiting.Add((root, isRootInside));
            while (CollectionUtil.TryExtractLast(waiting, out var reached))
            {
                var (cell, isInside) = reached;
                AddReachedChildren(shape, cell, isInside, waiting);
                foreach (var (item, position) in cell.Items)
                {
                    if (!isInside && !shape.ContainsPoint(position))
                        continue;
                    yield return item;
                    CellCast.CheckVersion(version, expected);
                }
            }
        }
        finally
        {
            GlobalListPool<(Spatial3DCell<T> cell, bool isInside)>.Put(waiting);
        }
    }

    /// <summary>The last one first, since what is added last is looked at first.</summary>
    static void AddReachedChildren<TShape>(
        TShape shape, Spatial3DCell<T> cell, bool isInside, List<(Spatial3DCell<T> cell, bool isInside)> waiting)
        where TShape : IVolume
    {
        for (int i = (cell.Children?.Length ?? 0) - 1; i >= 0; i--)
        {
            if (cell.Children![i] is not { } child)
                continue;
            bool isChildInside = isInside;
            if (isInside || CellCast.Reaches(shape, child.Start, child.End, out isChildInside))
                waiting.Add((child, isChildInside));
        }
    }
}
