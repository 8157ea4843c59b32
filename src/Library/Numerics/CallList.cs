namespace Orvane_Tools.Core;

/// <summary>
/// Listeners that may come and go while they are being called: every change waits for the next call. One that leaves
/// gives its place to the last.
/// </summary>
public abstract class CallList<TListener> where TListener : Delegate
{
    const int InitialActiveSize = 64;

    readonly List<TListener> itemsToAdd = [];
    readonly List<TListener> itemsToRemove = [];

    private protected int activeCount;
    private protected TListener[] activeItems = new TListener[InitialActiveSize];

    /// <summary>
    /// How many there will be at the next call, if nobody is added who is there already or removed who isn't.
    /// </summary>
    public int Count => activeCount + itemsToAdd.Count - itemsToRemove.Count;

    public void AddListener(TListener listener)
    {
        ArgumentNullException.ThrowIfNull(listener);
        if (activeCount > int.MaxValue - itemsToAdd.Count)
        {
            throw new InvalidOperationException(
                "No more call listeners can be stored (limit 2^31 registered listeners).");
        }
        itemsToRemove.Remove(listener);
        if (!itemsToAdd.Contains(listener))
            itemsToAdd.Add(listener);
    }

    public void RemoveListener(TListener listener)
    {
        ArgumentNullException.ThrowIfNull(listener);
        itemsToAdd.Remove(listener);
        if (!itemsToRemove.Contains(listener))
            itemsToRemove.Add(listener);
    }

    /// <summary>Whether the next call reaches it.</summary>
    public bool ContainsListener(TListener? listener)
    {
        if (listener == null)
            return false;
        return itemsToAdd.Contains(listener) || !itemsToRemove.Contains(listener) && Find(listener, activeCount) >= 0;
    }

    /// <summary>Takes effect at once: a call that is under way ends after the current listener.</summary>
    public void Clear()
    {
        itemsToAdd.Clear();
        itemsToRemove.Clear();
        Array.Clear(activeItems, 0, activeCount);
        activeCount = 0;
    }

    private protected void ApplyChanges()
    {
        if (itemsToRemove.Count > 0)
            RemoveOld();
        if (itemsToAdd.Count > 0)
            AddNew();
    }

    void RemoveOld()
    {
        foreach (var listener in itemsToRemove)
        {
            int index = Find(listener, activeCount);
            if (index < 0)
                continue;
            activeCount--;
            activeItems[index] = activeItems[activeCount];
            activeItems[activeCount] = null!;
        }
        itemsToRemove.Clear();
    }

    void AddNew()
    {
        int before = activeCount;
        ReserveSpace(before + itemsToAdd.Count);
        foreach (var listener in itemsToAdd)
        {
            if (Find(listener, before) < 0)
                activeItems[activeCount++] = listener;
        }
        itemsToAdd.Clear();
    }

    void ReserveSpace(int count)
    {
        long size = activeItems.Length;
        while (size < count)
            size *= 2;
        Array.Resize(ref activeItems, (int)Math.Min(size, Array.MaxLength));
    }

    int Find(TListener listener, int count) => Array.IndexOf(activeItems, listener, 0, count);
}
