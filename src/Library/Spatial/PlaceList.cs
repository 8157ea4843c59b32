/*
 * Keeps pairs of item and place in one unsorted list. Add, Contains, Move and Remove look a pair
 * up through IndexOf, which joins the owner's isSame test with the default equality of the items,
 * while Find asks about places only. A removal puts the last pair into the gap, so the order of a
 * walk may change.
 */
using System.Collections;
using Orvane_Tools.Core;
using Orvane_Tools.Pooling;

namespace Orvane_Tools.Collections.Internals;

/// <summary>Items that each fill a place, such as a box or a ball. None has the same place twice.</summary>
sealed class PlaceList<T, TPlace>(Func<TPlace, TPlace, bool> isSame) : IEnumerable<T>
{
    readonly List<(T item, TPlace place)> items = [];

    public int Count => items.Count;

    public void Add(T item, TPlace place)
    {
        if (!Contains(item, place))
            items.Add((item, place));
    }

    public void Clear() => items.Clear();

    public bool Contains(T item, TPlace place) => IndexOf(item, place) >= 0;

    public bool Move(T item, TPlace from, TPlace to)
    {
        int index = IndexOf(item, from);
        if (index >= 0)
            items[index] = (item, to);
        return index >= 0;
    }

    public bool Remove(T item, TPlace place)
    {
        int index = IndexOf(item, place);
        if (index >= 0)
            items.RemoveUnordered(index);
        return index >= 0;
    }

    public T[] Find(Predicate<TPlace> filter)
    {
        var found = GlobalListPool<T>.Get();
        foreach (var (item, place) in items)
        {
            if (filter(place))
                found.Add(item);
        }
        return CollectionUtil.ToArrayAndPut(found);
    }

    /// <summary>
    /// Gives −1 if no pair fits. The place is compared first, so the items' own equality runs only
    /// where places match.
    /// </summary>
    int IndexOf(T item, TPlace place) => items.FindIndex(
        entry => isSame(entry.place, place) && EqualityComparer<T>.Default.Equals(entry.item, item));

    public IEnumerator<T> GetEnumerator()
    {
        foreach (var (item, _) in items)
            yield return item;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
