using System.Diagnostics;

namespace Orvane_Tools.Pooling;

/// <summary>Lends empty lists, the smallest first, and keeps none that holds much memory. For one thread.</summary>
public class ListPool<T> : IPool<List<T>>
{
    readonly List<List<T>> lists = [];
    int maxListCapacity = 4096;
    int maxSize = 128;

    /// <summary>What a list has room for while nobody needs it; at least 1.</summary>
    public int MaxListCapacity
    {
        get => maxListCapacity;
        set
        {
            maxListCapacity = Math.Max(value, 1);
            foreach (var list in lists)
                Cut(list);
        }
    }

    public virtual int MaxSize
    {
        get => maxSize;
        set
        {
            maxSize = Math.Max(value, 1);
            while (lists.Count > maxSize)
                ExtractSmallest(0);
        }
    }

    public virtual List<T> Get() => Get(0);

    /// <summary>A list with room for so many if there is one, else a new one without any room.</summary>
    public List<T> Get(int minCapacity) => ExtractSmallest(minCapacity) ?? [];

    public virtual void Put(List<T> item)
    {
        ArgumentNullException.ThrowIfNull(item);
        Debug.Assert(!lists.Contains(item), "It came back already.");
        item.Clear();
        if (lists.Count >= maxSize)
            return;
        Cut(item);
        lists.Add(item);
    }

    void Cut(List<T> list)
    {
        if (list.Capacity > maxListCapacity)
            list.Capacity = maxListCapacity;
    }

    List<T>? ExtractSmallest(int requiredCapacity)
    {
        int best = -1;
        int bestCapacity = int.MaxValue;
        for (int i = 0; i < lists.Count; i++)
        {
            int capacity = lists[i].Capacity;
            if (capacity < requiredCapacity || capacity >= bestCapacity)
                continue;
            best = i;
            bestCapacity = capacity;
        }
        if (best < 0)
            return null;
        var smallest = lists[best];
        lists[best] = lists[^1];
        lists.RemoveAt(lists.Count - 1);
        return smallest;
    }
}
