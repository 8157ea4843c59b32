/*
 * Keeps entries in a list and, where duplicates aren't allowed, the same entries in a hash set
 * that answers Contains and refuses a second copy. Each change must reach both, or Contains and
 * the walks would disagree. ShapeCast tests the entries one after another and also serves the
 * plain enumerator.
 */
using System.Collections;
using Orvane_Tools.Collections.Internals;
using Orvane_Tools.Core;

namespace Orvane_Tools.Collections;

/// <summary>
/// Items at points, in a list that is searched from end to end: the best choice for a few dozen. Unlike the trees it
/// takes positions exactly.
/// </summary>
public class Simple3DCollection<T> : IPoint3DCollection<T>
{
    readonly List<ItemEntry<T>> items;

    /// <summary>The same as the list; only where duplicates aren't allowed.</summary>
    readonly HashSet<ItemEntry<T>>? lookup;

    public Simple3DCollection(bool allowDuplicates) : this(0, allowDuplicates)
    {
    }

    public Simple3DCollection(int capacity, bool allowDuplicates)
    {
        items = new(capacity);
        if (!allowDuplicates)
            lookup = [];
    }

    public bool AllowsDuplicates => lookup == null;

    public int Count => items.Count;

    public void Add(T item, HostVector3 position)
    {
        // The set's Add is false for an entry it already has, and then the list stays as it is.
        if (lookup == null || lookup.Add(new(item, position)))
            items.Add(new(item, position));
    }

    public void Clear()
    {
        items.Clear();
        lookup?.Clear();
    }

    public bool Contains(T item, HostVector3 position) =>
        lookup?.Contains(new(item, position)) ?? items.Contains(new(item, position));

    public bool MoveItem(T item, HostVector3 from, HostVector3 to)
    {
        int index = items.IndexOf(new(item, from));
        if (index < 0)
            return false;
        // The old entry must leave the set first. Otherwise a move to the same position would meet
        // itself as a duplicate and drop the item.
        lookup?.Remove(new(item, from));
        // If the target is taken, the moved entry is removed and the one already there stays. The
        // answer is still true.
        if (lookup == null || lookup.Add(new(item, to)))
            items[index] = new(item, to);
        else
            items.RemoveAt(index);
        return true;
    }

    public bool Remove(T item, HostVector3 position)
    {
        int index = items.IndexOf(new(item, position));
        if (index < 0)
            return false;
        items.RemoveUnordered(index);
        lookup?.Remove(new(item, position));
        return true;
    }

    public IEnumerable<T> ShapeCast<TShape>(TShape shape) where TShape : IVolume
    {
        // A change to the list during this walk makes its enumerator throw at the next step.
        foreach (var (item, position) in items)
        {
            if (shape.ContainsPoint(position))
                yield return item;
        }
    }

    public IEnumerator<T> GetEnumerator() => ShapeCast(new VolumeAll()).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
