using System.Diagnostics.CodeAnalysis;

namespace Orvane_Tools.Collections;

/// <summary>Finds values by key in a balanced tree: never more than a few steps, however the keys arrive.</summary>
public partial class AvlTree<TKey, TValue> where TKey : IComparable<TKey>
{
    AvlNode? root;
    int count;

    public int Count => count;

    public TValue this[TKey key] => TryGet(key, out var value)
        ? value
        : throw new ArgumentException("The key isn't part of this collection.", nameof(key));

    public bool ContainsKey(TKey key) => TryGet(key, out _);

    public bool TryGet(TKey key, [MaybeNullWhen(false)] out TValue value)
    {
        Check(key);
        var node = root;
        while (node is not null)
        {
            int order = key.CompareTo(node.Key);
            if (order == 0)
            {
                value = node.Value;
                return true;
            }
            node = order < 0 ? node.Left : node.Right;
        }
        value = default;
        return false;
    }

    /// <returns>False when there is such a key; it keeps its value.</returns>
    public bool Add(TKey key, TValue value) => Put(key, value, replace: false);

    /// <summary>Adds the key or replaces its value.</summary>
    public void SetValue(TKey key, TValue value) => Put(key, value, replace: true);

    bool Put(TKey key, TValue value, bool replace)
    {
        Check(key);
        if (!Insert(ref root, key, value, replace))
            return false;
        count++;
        return true;
    }

    public bool Remove(TKey key)
    {
        Check(key);
        if (!Remove(ref root, key))
            return false;
        count--;
        return true;
    }

    static void Check(TKey key)
    {
        if (key is null)
            throw new ArgumentNullException(nameof(key));
    }
}
