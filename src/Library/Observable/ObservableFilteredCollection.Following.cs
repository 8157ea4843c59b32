using System.Collections;
using System.Collections.Specialized;
using System.ComponentModel;

namespace Orvane_Tools.Collections;

partial class ObservableFilteredCollection<T>
{
    readonly bool isItemObservable = typeof(T).IsAssignableTo(typeof(INotifyPropertyChanged));

    readonly string[]? usedProperties;

    /// <summary>Every item of the source, seen or not; a source that is emptied doesn't say what it held.</summary>
    readonly List<INotifyPropertyChanged> observed = [];

    void Initialize()
    {
        foreach (var item in source)
        {
            Observe(item);
            if (filter.Filter(item))
                data.Add(item);
        }
    }

    void Follow(object? sender, NotifyCollectionChangedEventArgs change)
    {
        if (ignoreChange)
            return;
        switch (change.Action)
        {
            case NotifyCollectionChangedAction.Add:
            case NotifyCollectionChangedAction.Remove:
            case NotifyCollectionChangedAction.Replace:
                ExcludeAll(change.OldItems);
                IncludeAll(change.NewItems);
                break;
            case NotifyCollectionChangedAction.Reset:
                Rebuild();
                break;
        }
    }

    void ExcludeAll(IList? items)
    {
        foreach (T item in items ?? Array.Empty<T>())
        {
            StopObserving(item);
            int index = data.IndexOf(item);
            if (index >= 0)
                Hide(index);
        }
    }

    void IncludeAll(IList? items)
    {
        foreach (T item in items ?? Array.Empty<T>())
            Include(item);
    }

    void Include(T item)
    {
        Observe(item);
        if (filter.Filter(item))
            Show(item);
    }

    void Rebuild()
    {
        foreach (var item in observed)
            item.PropertyChanged -= TestAgain;
        observed.Clear();
        data.Clear();
        Initialize();
        Announce(new(NotifyCollectionChangedAction.Reset));
    }

    void Show(T item)
    {
        data.Add(item);
        Announce(new(NotifyCollectionChangedAction.Add, item, data.Count - 1));
    }

    void Hide(int index)
    {
        var item = data[index];
        data.RemoveAt(index);
        Announce(new(NotifyCollectionChangedAction.Remove, item, index));
    }

    void Observe(T item)
    {
        if (!isItemObservable || item is not INotifyPropertyChanged announcer)
            return;
        announcer.PropertyChanged += TestAgain;
        observed.Add(announcer);
    }

    void StopObserving(T item)
    {
        int index = observed.FindIndex(announcer => ReferenceEquals(announcer, item));
        if (index < 0)
            return;
        observed[index].PropertyChanged -= TestAgain;
        observed.RemoveAt(index);
    }

    void TestAgain(object? sender, PropertyChangedEventArgs change)
    {
        if (sender is not T item || !MayMatter(change.PropertyName))
            return;
        int index = data.IndexOf(item);
        bool passes = filter.Filter(item);
        if (passes && index < 0)
            Show(item);
        else if (!passes && index >= 0)
            Hide(index);
    }

    /// <summary>A change without a name may be a change of everything.</summary>
    bool MayMatter(string? property) =>
        usedProperties is null || string.IsNullOrEmpty(property) || usedProperties.Contains(property);
}
