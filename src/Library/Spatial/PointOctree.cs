/*
 * Stores items in the leaves of a tree whose root is node 0, and answers questions by going down
 * to the one leaf that covers a position. Add, Remove and MoveItem check the box first, then use
 * Locate to find the slot and AddToNode or RemoveEntry to change it, which also keep the counts
 * and split or merge cells. ShapeCast goes down only into cells that a volume reaches. Changes
 * raise a shared version number, by which a running walk notices that its cells may be stale.
 */
using System.Collections;
using Orvane_Tools.Collections.Internals;
using Orvane_Tools.Core;
using Orvane_Tools.Pooling;

namespace Orvane_Tools.Collections;

/// <summary>
/// Items at points inside a box whose size is known beforehand. Each box that gets full is cut into eight. It finds
/// things much faster than a plain list, but is slower to change. For one thread.
/// </summary>
public sealed partial class PointOctree<T> : IPoint3DCollection<T>
{
    readonly bool allowDuplicates;
    readonly HostVector3 min;
    readonly HostVector3 max;
    readonly HostVector3 size;
    /// <summary>
    /// Goes up before the search, so even a Remove that finds nothing in the box ends the walks in
    /// progress.
    /// </summary>
    int version;

    public PointOctree(HostVector3 center, HostVector3 size, bool allowDuplicates)
        : this(center, size, 0, allowDuplicates)
    {
    }

    /// <summary>With room for about so many items.</summary>
    public PointOctree(HostVector3 center, HostVector3 size, int capacity, bool allowDuplicates)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(capacity);
        this.allowDuplicates = allowDuplicates;
        this.size = size;
        min = center - size / 2;
        max = center + size / 2;
        // The added one keeps room for the root when capacity is 0. A capacity of 1000 gives 1000
        // / 64 + 1 = 16 places, and the tables grow when they need more.
        int room = Math.Min(capacity / DefaultLeafCapacity, MostRoomAtFirst) + 1;
        nodes = new Node[room];
        leafs = new(room);
    }

    public bool AllowsDuplicates => allowDuplicates;

    /// <summary>
    /// The root counts what is in all the leaves below it, so nothing is summed here.
    /// </summary>
    public int Count => nodes[0].Count;

    public void Add(T item, HostVector3 position)
    {
        // Only Add throws for a position outside the box; Contains, Remove and MoveItem answer
        // false.
        if (!IsInBox(position))
            throw new ArgumentOutOfRangeException(nameof(position));
        version++;
        AddInBox(item, position);
    }

    void AddInBox(T item, HostVector3 position)
    {
        if (allowDuplicates || !Contains(item, position))
            AddToNode(new(item, position), 0, 0, min, size / 2);
    }

    /// <summary>
    /// A slot without a leaf gives null, and null &gt;= 0 is false.
    /// </summary>
    public bool Contains(T item, HostVector3 position) =>
        IsInBox(position) && GetLeaf(Locate(position))?.FindEntry(item, position) >= 0;

    public bool Remove(T item, HostVector3 position)
    {
        if (!IsInBox(position))
            return false;
        version++;
        var place = Locate(position);
        int index = GetLeaf(place)?.FindEntry(item, position) ?? -1;
        if (index < 0)
            return false;
        RemoveEntry(place, index);
        return true;
    }

    public bool MoveItem(T item, HostVector3 from, HostVector3 to)
    {
        if (!IsInBox(from) || !IsInBox(to))
            return false;
        version++;
        var place = Locate(from);
        var leaf = GetLeaf(place);
        int index = leaf?.FindEntry(item, from) ?? -1;
        if (leaf == null || index < 0)
            return false;
        // An equal node and octant mean the same leaf, so the entry can be overwritten without
        // touching counts or cells.
        if (Locate(to) != place)
        {
            // The removal may merge nodes, after which place is no longer valid. AddInBox
            // therefore starts again from the root.
            RemoveEntry(place, index);
            AddInBox(item, to);
            return true;
        }
        // Written before the test for a twin, since HasTwin compares the entry at its new
        // position. If there is a twin, this entry goes and the other stays.
        leaf[index] = new(item, to);
        if (!allowDuplicates && leaf.HasTwin(index))
            RemoveEntry(place, index);
        return true;
    }

    /// <summary>Also false for what isn't a number.</summary>
    bool IsInBox(HostVector3 position) =>
        HostVector3.LessThanOrEqualAll(min, position) && HostVector3.LessThanOrEqualAll(position, max);

    /// <summary>
    /// Goes through the table of leaves and not down the tree. Leaves waiting for reuse have been
    /// cleared, so they add nothing.
    /// </summary>
    public IEnumerator<T> GetEnumerator()
    {
        int expected = version;
        foreach (var leaf in leafs)
        {
            foreach (var (item, _) in leaf)
            {
                yield return item;
                if (version != expected)
                    throw new InvalidOperationException("The octree was modified after the enumerator was created.");
            }
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>A node or leaf that a volume reaches, and whether it lies inside as a whole.</summary>
    readonly record struct ReachedCell(int Reference, HostVector3 Start, HostVector3 Size, bool IsInside);

    /// <summary>
    /// Keeps its own stack of cells instead of recursing. The finally block also runs when a caller
    /// leaves its foreach early, so the pooled list is given back then too.
    /// </summary>
    public IEnumerable<T> ShapeCast<TShape>(TShape shape) where TShape : IVolume
    {
        int expected = version;
        var waiting = GlobalListPool<ReachedCell>.Get();
        try
        {
            // Cells are tested a little larger than they are, so a rounded border can't hide an
            // item. For a box from −100 to 100 the margin is 200 × 1e-6 = 0.0002 on each side.
            var hair = CellCast.Hair(min, max);
            if (CellCast.Reaches(shape, min - hair, max + hair, out bool isInside))
                waiting.Add(new(0, min, size, isInside));
            while (CollectionUtil.TryExtractLast(waiting, out var cell))
            {
                if (cell.Reference >= 0)
                {
                    AddReachedChildren(shape, cell, hair, waiting);
                    continue;
                }
                foreach (var (item, position) in leafs[~cell.Reference])
                {
                    // Points are tested one by one only in cells that the volume cuts; a cell
                    // inside it yields all its items untested.
                    if (!cell.IsInside && !shape.ContainsPoint(position))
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
    void AddReachedChildren<TShape>(TShape shape, ReachedCell cell, HostVector3 hair, List<ReachedCell> waiting)
        where TShape : IVolume
    {
        var half = cell.Size / 2;
        for (int octant = 7; octant >= 0; octant--)
        {
            int child = nodes[cell.Reference].Children[octant];
            if (child == 0)
                continue;
            // Takes the bits apart as Enter put them together: octant 5 is 101 in binary, so the
            // start moves by half along x and z but not y.
            var start = cell.Start + half * new HostVector3(octant >> 2, octant >> 1 & 1, octant & 1);
            bool isInside = cell.IsInside;
            // Children of a cell that lies inside are inside too, so the shape isn't asked about
            // them again.
            if (isInside || CellCast.Reaches(shape, start - hair, start + half + hair, out isInside))
                waiting.Add(new(child, start, half, isInside));
        }
    }
}
