using Orvane_Tools.Core;

namespace Orvane_Tools.Collections.Internals;

/// <summary>An item and where it is.</summary>
public readonly record struct ItemEntry<T>(T Item, HostVector3 Position);

/// <summary>Finds entries whose items are equal and at the same place, give or take a hair.</summary>
static class ItemEntries
{
    /// <summary>−1 if it isn't there.</summary>
    public static int FindEntry<T>(this List<ItemEntry<T>> entries, T item, HostVector3 position, int from = 0)
    {
        for (int i = from; i < entries.Count; i++)
        {
            if (HostMath.IsSamePlace(entries[i].Position, position) &&
                EqualityComparer<T>.Default.Equals(entries[i].Item, item))
                return i;
        }
        return -1;
    }

    /// <summary>Whether another entry is the same as this one.</summary>
    public static bool HasTwin<T>(this List<ItemEntry<T>> entries, int index)
    {
        var (item, position) = entries[index];
        return entries.FindEntry(item, position) != index || entries.FindEntry(item, position, index + 1) >= 0;
    }

    /// <summary>Fast, because the last entry takes its place.</summary>
    public static void RemoveUnordered<T>(this List<T> entries, int index)
    {
        entries[index] = entries[^1];
        entries.RemoveAt(entries.Count - 1);
    }
}
