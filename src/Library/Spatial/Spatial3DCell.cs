/*
 * Holds items either directly in a leaf or in up to 125 child cells, never in both once a change
 * is done. AddItem passes an entry down to its leaf, which splits when it is full; RemoveItem goes
 * the same way and merges or gives back cells on its return. TotalItemAmount is kept on each
 * level, and the merging depends on it. Cells and child arrays come from pools of the current
 * thread, so whatever goes back must first be free of old contents.
 */
using Orvane_Tools.Core;
using Orvane_Tools.Pooling;

namespace Orvane_Tools.Collections.Internals;

/// <summary>
/// A box of a <see cref="Spatial3DTree{T}"/>. It keeps few items itself; when they get more, it is cut into 5 × 5 × 5
/// smaller ones, which are made as they are needed.
/// </summary>
public sealed class Spatial3DCell<T>(HostVector3 start, HostVector3 size) : IReusable
{
    public const int SubdivisionAmount = 5;
    public const int MaximumChildren = 64;
    /// <summary>
    /// Well below the maximum, so a cell near the limit doesn't split and merge by turns: it splits
    /// at 64 items and merges at 31.
    /// </summary>
    public const int MinimumChildren = 32;
    /// <summary>
    /// A cell this deep no longer splits. Without the limit, 64 items at one point would split
    /// cells forever.
    /// </summary>
    public const byte MaximumDepth = 16;
    const int MaxCellPoolItems = 1024;
    const int MaxChildArrayPoolItems = 128;

    // One a thread: trees on several threads don't meet here.
    [ThreadStatic] static SpecializedPool<Spatial3DCell<T>>? cellPool;
    [ThreadStatic] static SpecializedPool<Spatial3DCell<T>?[]>? childArrayPool;

    /// <summary>
    /// A thread-static field starts as null on each thread, so the pool is made at the first use
    /// there.
    /// </summary>
    static SpecializedPool<Spatial3DCell<T>> CellPool =>
        cellPool ??= new(() => new(default, default)) { MaxSize = MaxCellPoolItems };

    static SpecializedPool<Spatial3DCell<T>?[]> ChildArrayPool =>
        childArrayPool ??= new(MakeChildArray) { MaxSize = MaxChildArrayPoolItems };

    /// <summary>Empty as long as there are children.</summary>
    public readonly List<ItemEntry<T>> Items = [];

    /// <summary>Along x first, then y, then z.</summary>
    public Spatial3DCell<T>?[]? Children { get; private set; }

    public HostVector3 Size { get; internal set; } = size;
    public HostVector3 Start { get; internal set; } = start;

    /// <summary>With those of its children.</summary>
    public int TotalItemAmount { get; internal set; }

    public HostVector3 Center => Start + Size / 2;
    public HostVector3 End => Start + Size;

    /// <summary>
    /// A cell from the pool has a default or former box, so both values are set anew. With
    /// addChildren it gets an array of empty places, which CreateContainer fills on demand.
    /// </summary>
    public static Spatial3DCell<T> GetCell(HostVector3 start, HostVector3 size, bool addChildren)
    {
        var cell = CellPool.Get();
        cell.Start = start;
        cell.Size = size;
        if (addChildren)
            cell.Children = ChildArrayPool.Get();
        return cell;
    }

    /// <summary>Gives back a cell with all that is in it.</summary>
    public static void Pool(Spatial3DCell<T> cell) => CellPool.Put(cell);

    public void Reuse()
    {
        Items.Clear();
        TotalItemAmount = 0;
        RemoveChildren();
    }

    static Spatial3DCell<T>?[] MakeChildArray() =>
        new Spatial3DCell<T>?[SubdivisionAmount * SubdivisionAmount * SubdivisionAmount];

    void RemoveChildren()
    {
        if (Children is not { } children)
            return;
        Children = null;
        foreach (var child in children)
        {
            if (child != null)
                Pool(child);
        }
        // The next owner takes any cell in the array for its own child, so the array must hold
        // only nulls when it goes back.
        Array.Clear(children);
        ChildArrayPool.Put(children);
    }

    /// <summary>
    /// The depth is that of this cell. The test for a duplicate runs once from here, before any
    /// count has changed.
    /// </summary>
    public void AddItem(T item, HostVector3 position, byte depth, bool testForDuplicate)
    {
        if (!testForDuplicate || !Contains(item, position))
            AddEntry(new(item, position), depth);
    }

    void AddEntry(ItemEntry<T> entry, int depth)
    {
        TotalItemAmount++;
        if (Children != null)
        {
            AddToChild(entry, depth);
            return;
        }
        Items.Add(entry);
        // Tested after adding, so the 64th item is the one that causes the split.
        if (depth < MaximumDepth && Items.Count >= MaximumChildren)
            SubdivideSelf(depth);
    }

    void AddToChild(ItemEntry<T> entry, int depth)
    {
        int index = GetChildCellIndex(entry.Position);
        var child = Children![index] ??= CreateContainer(index);
        child.AddEntry(entry, depth + 1);
    }

    /// <summary>
    /// The total stays as it is, since the entries were already counted here; each child counts its
    /// own. If all fall into one child, that child splits in turn.
    /// </summary>
    void SubdivideSelf(int depth)
    {
        Children = ChildArrayPool.Get();
        foreach (var entry in Items)
            AddToChild(entry, depth);
        Items.Clear();
    }

    /// <summary>
    /// Undoes GetChildCellIndex: 38 / 5 leaves x = 3 and rest 7, and 7 / 5 leaves y = 2 and z = 1.
    /// </summary>
    Spatial3DCell<T> CreateContainer(int index)
    {
        var childSize = Size / SubdivisionAmount;
        var (rest, x) = Math.DivRem(index, SubdivisionAmount);
        var (z, y) = Math.DivRem(rest, SubdivisionAmount);
        return GetCell(Start + childSize * new HostVector3(x, y, z), childSize, false);
    }

    int GetChildCellIndex(HostVector3 position) => GetChildCellIndex(position, Start, Size);

    /// <summary>
    /// The index is x + 5y + 25z. In a box of size 10 at the origin, (7, 4.2, 3) is in rows 3, 2
    /// and 1, so the index is 3 + 10 + 25 = 38.
    /// </summary>
    internal static int GetChildCellIndex(HostVector3 position, HostVector3 start, HostVector3 size)
    {
        var place = (position - start) / (size / SubdivisionAmount);
        return GetRow(place.X) + SubdivisionAmount * (GetRow(place.Y) + SubdivisionAmount * GetRow(place.Z));
    }

    /// <summary>What lies at the very end may be rounded out of the box, and belongs to the last row.</summary>
    static int GetRow(float place) => Math.Clamp((int)place, 0, SubdivisionAmount - 1);

    public bool Contains(T item, HostVector3 position) => FindLeaf(position)?.Items.FindEntry(item, position) >= 0;

    /// <summary>The cell that holds the items around a position.</summary>
    Spatial3DCell<T>? FindLeaf(HostVector3 position)
    {
        // Ends with null where the way leads to a child that hasn't been made, which means no item
        // is there.
        var cell = this;
        while (cell?.Children != null)
            cell = cell.Children[cell.GetChildCellIndex(position)];
        return cell;
    }

    public bool RemoveItem(T item, HostVector3 position)
    {
        if (Children == null)
        {
            int entry = Items.FindEntry(item, position);
            if (entry < 0)
                return false;
            Items.RemoveAt(entry);
            TotalItemAmount--;
            return true;
        }
        int index = GetChildCellIndex(position);
        if (Children[index] is not { } child || !child.RemoveItem(item, position))
            return false;
        // Reached only after the child has removed the item, so a failed search leaves the totals
        // alone on all levels.
        TotalItemAmount--;
        if (TotalItemAmount < MinimumChildren)
        {
            MergeChildren();
        }
        else if (child.TotalItemAmount == 0)
        {
            // An empty child goes back at once, so that walks and counts don't visit it.
            Pool(child);
            Children[index] = null;
        }
        return true;
    }

    /// <summary>With so few items all children are leaves.</summary>
    void MergeChildren()
    {
        // Items is empty until now because this cell had children. Their entries are copied before
        // RemoveChildren gives the cells back.
        foreach (var child in Children!)
        {
            if (child != null)
                Items.AddRange(child.Items);
        }
        RemoveChildren();
    }

    public bool MoveItem(T item, HostVector3 from, HostVector3 to, byte depth, bool testForDuplicate)
    {
        var leaf = FindLeaf(from);
        int index = leaf?.Items.FindEntry(item, from) ?? -1;
        if (leaf == null || index < 0)
            return false;
        // Also true if no leaf exists at the target yet. The removal may merge cells, so AddItem
        // looks for its way again from here.
        if (FindLeaf(to) != leaf)
        {
            RemoveItem(item, from);
            AddItem(item, to, depth, testForDuplicate);
            return true;
        }
        leaf.Items[index] = new(item, to);
        // Called on this cell and not on the leaf, so that the totals on the whole way down are
        // lowered. It may take either of the two, as they are equal.
        if (testForDuplicate && leaf.Items.HasTwin(index))
            RemoveItem(item, to);
        return true;
    }

    /// <summary>With itself.</summary>
    public int GetCellCount() => 1 + (Children?.Sum(child => child?.GetCellCount() ?? 0) ?? 0);

    /// <summary>1 without children.</summary>
    public int GetDepth() => 1 + (Children?.Max(child => child?.GetDepth() ?? 0) ?? 0);
}
