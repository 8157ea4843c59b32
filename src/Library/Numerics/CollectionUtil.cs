using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;
using Orvane_Tools.Pooling;

namespace Orvane_Tools.Core;

/// <summary>Makes lists and arrays, changes them in place and takes things out of them.</summary>
public static partial class CollectionUtil
{
    /// <summary>An array in which each element comes from the one before.</summary>
    public static T[] CreateArray<T>(int length, T first, Func<T, T> next)
    {
        CheckLength(length);
        var items = new T[length];
        Fill(items, first, next);
        return items;
    }

    /// <summary>
    /// A list in which each element comes from the one before. Who doesn't need it any more may give it to
    /// <see cref="GlobalListPool{T}"/>.
    /// </summary>
    public static List<T> CreateList<T>(int length, T first, Func<T, T> next)
    {
        CheckLength(length);
        if (length == 0)
            return [];
        var items = GlobalListPool<T>.Get(length);
        CollectionsMarshal.SetCount(items, length);
        Fill(CollectionsMarshal.AsSpan(items), first, next);
        return items;
    }

    static void CheckLength(int length)
    {
        if (length < 0)
            throw new ArgumentOutOfRangeException(nameof(length), "Length must be non-negative.");
    }

    static void Fill<T>(Span<T> items, T first, Func<T, T> next)
    {
        for (int i = 0; i < items.Length; i++)
            items[i] = i == 0 ? first : next(items[i - 1]);
    }

    public static T ExtractFirst<T>(IList<T> items) => TryExtractFirst(items, out var item)
        ? item
        : throw new InvalidOperationException("Can't extract the first element of an empty list.");

    public static T ExtractLast<T>(IList<T> items) => TryExtractLast(items, out var item)
        ? item
        : throw new InvalidOperationException("Can't extract the last element of an empty list.");

    public static bool TryExtractFirst<T>(IList<T> items, [MaybeNullWhen(false)] out T item) =>
        TryExtract(items, 0, out item);

    public static bool TryExtractLast<T>(IList<T> items, [MaybeNullWhen(false)] out T item) =>
        TryExtract(items, items.Count - 1, out item);

    static bool TryExtract<T>(IList<T> items, int index, [MaybeNullWhen(false)] out T item)
    {
        item = default;
        if (items.Count == 0)
            return false;
        item = items[index];
        items.RemoveAt(index);
        return true;
    }

    public static T[] Filter<T>(IList<T> items, Predicate<T> filter)
    {
        var kept = GlobalListPool<T>.Get(items.Count);
        foreach (var item in items)
        {
            if (filter(item))
                kept.Add(item);
        }
        return ToArrayAndPut(kept);
    }

    public static TOut[] Map<TIn, TOut>(IList<TIn> items, Func<TIn, TOut> mapper)
    {
        ArgumentNullException.ThrowIfNull(items);
        ArgumentNullException.ThrowIfNull(mapper);
        var mapped = new TOut[items.Count];
        for (int i = 0; i < mapped.Length; i++)
            mapped[i] = mapper(items[i]);
        return mapped;
    }

    public static void ForAll<T>(IEnumerable<T> items, Action<T> action)
    {
        foreach (var item in items)
            action(item);
    }

    /// <summary>Puts a new element in the place of each.</summary>
    public static void ForAll<T>(IList<T> items, Func<T, T> modifier) => ForAll(items, (item, _) => modifier(item));

    /// <summary>Puts a new element in the place of each; the modifier gets its index too.</summary>
    public static void ForAll<T>(IList<T> items, Func<T, int, T> modifier)
    {
        for (int i = 0; i < items.Count; i++)
            items[i] = modifier(items[i], i);
    }

    /// <summary>Every order is equally likely.</summary>
    public static void Shuffle<T>(IList<T> items)
    {
        ArgumentNullException.ThrowIfNull(items);
        int count = items.Count;
        for (int i = 0; i < count; i++)
        {
            int other = Random.Shared.Next(i, count);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }

    /// <summary>What the enumerator has left.</summary>
    public static T[] ToArray<T>(IEnumerator<T> enumerator)
    {
        var items = GlobalListPool<T>.Get();
        CopyTo(enumerator, items);
        return ToArrayAndPut(items);
    }

    /// <summary>Adds what the enumerator has left.</summary>
    public static void CopyTo<T>(IEnumerator<T> enumerator, IList<T> output)
    {
        while (enumerator.MoveNext())
            output.Add(enumerator.Current);
    }

    internal static T[] ToArrayAndPut<T>(List<T> borrowed)
    {
        var items = borrowed.ToArray();
        GlobalListPool<T>.Put(borrowed);
        return items;
    }
}
