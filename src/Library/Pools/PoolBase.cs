using System.Diagnostics;
using Orvane_Tools.Core;

namespace Orvane_Tools.Pooling;

/// <summary>
/// Lends first what came back last. Reusable things are reset as they come back; disposable ones are disposed of when
/// there is no room for them. For one thread.
/// </summary>
public abstract class PoolBase<T> : IPool<T> where T : class
{
    static readonly bool ImplementsReusable = typeof(T).IsAssignableTo(typeof(IReusable));
    static readonly bool ImplementsDisposable = typeof(T).IsAssignableTo(typeof(IDisposable));

    readonly Stack<T> items = [];
    int maxSize = 128;

    public virtual int MaxSize
    {
        get => maxSize;
        set
        {
            maxSize = Math.Max(value, 1);
            while (items.Count > maxSize)
                Drop(items.Pop());
        }
    }

    public virtual T Get() => items.TryPop(out var item) ? item : CreateItem();

    public virtual void Put(T item)
    {
        ArgumentNullException.ThrowIfNull(item);
        Debug.Assert(!items.Any(idle => ReferenceEquals(idle, item)), "It came back already.");
        if (items.Count >= maxSize)
        {
            Drop(item);
            return;
        }
        if (ImplementsReusable)
            ((IReusable)item).Reuse();
        items.Push(item);
    }

    protected abstract T CreateItem();

    static void Drop(T item)
    {
        if (ImplementsDisposable)
            ((IDisposable)item).Dispose();
    }
}
