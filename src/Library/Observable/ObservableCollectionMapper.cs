using System.Collections;
using System.Collections.ObjectModel;
using System.Collections.Specialized;

namespace Orvane_Tools.Collections;

/// <summary>
/// Follows a list that announces its changes, and keeps for each of its items one that is made from it, in the same
/// order.
/// </summary>
public class ObservableCollectionMapper<TSource, TTarget> : IReadOnlyList<TTarget>, INotifyCollectionChanged
{
    readonly IReadOnlyList<TSource> source;
    readonly Func<TSource, TTarget> factory;
    readonly ObservableCollection<TTarget> target = [];

    public ObservableCollectionMapper(IReadOnlyList<TSource> source, Func<TSource, TTarget> newItemFactory)
    {
        this.source = source ?? throw new ArgumentNullException(nameof(source));
        factory = newItemFactory ?? throw new ArgumentNullException(nameof(newItemFactory));
        if (source is not INotifyCollectionChanged announcer)
            throw new ArgumentException("The source needs to implement the INotifyCollectionChanged interface.");
        Fill();
        announcer.CollectionChanged += Follow;
    }

    public ObservableCollectionMapper(
        IReadOnlyList<TSource> source, Func<TSource, TTarget> newItemFactory, Action<TTarget> removeAction)
        : this(source, newItemFactory)
    {
        RemoveAction = removeAction ?? throw new ArgumentNullException(nameof(removeAction));
    }

    /// <summary>Comes from the list of what was made, one change at a time.</summary>
    public event NotifyCollectionChangedEventHandler? CollectionChanged
    {
        add => target.CollectionChanged += value;
        remove => target.CollectionChanged -= value;
    }

    /// <summary>Gets each item that was made, just before it is let go.</summary>
    public Action<TTarget>? RemoveAction { get; }

    public int Count => target.Count;

    public TTarget this[int index] => target[index];

    public IEnumerator<TTarget> GetEnumerator() => target.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    void Fill()
    {
        foreach (var item in source)
            target.Add(factory(item));
    }

    void Follow(object? sender, NotifyCollectionChangedEventArgs change)
    {
        switch (change.Action)
        {
            case NotifyCollectionChangedAction.Add:
                Insert(change.NewItems!, change.NewStartingIndex);
                break;
            case NotifyCollectionChangedAction.Remove:
                Remove(change.OldItems!.Count, change.OldStartingIndex);
                break;
            case NotifyCollectionChangedAction.Replace:
                Replace(change.NewItems!, change.OldStartingIndex);
                break;
            case NotifyCollectionChangedAction.Move:
                Move(change.OldItems!.Count, change.OldStartingIndex, change.NewStartingIndex);
                break;
            case NotifyCollectionChangedAction.Reset:
                Reset();
                break;
        }
    }

    void Insert(IList items, int start)
    {
        for (int i = 0; i < items.Count; i++)
            target.Insert(start + i, factory((TSource)items[i]!));
    }

    void Remove(int count, int start)
    {
        for (int i = start + count - 1; i >= start; i--)
        {
            RemoveAction?.Invoke(target[i]);
            target.RemoveAt(i);
        }
    }

    void Replace(IList items, int start)
    {
        for (int i = 0; i < items.Count; i++)
        {
            RemoveAction?.Invoke(target[start + i]);
            target[start + i] = factory((TSource)items[i]!);
        }
    }

    void Move(int count, int from, int to)
    {
        for (int i = 0; i < count; i++)
        {
            // On the way down the next one has slipped into the place of the last.
            if (to > from)
                target.Move(from, to + count - 1);
            else
                target.Move(from + i, to + i);
        }
    }

    void Reset()
    {
        foreach (var item in target)
            RemoveAction?.Invoke(item);
        target.Clear();
        Fill();
    }
}
