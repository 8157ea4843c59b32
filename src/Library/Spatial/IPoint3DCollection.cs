using Orvane_Tools.Core;

namespace Orvane_Tools.Collections;

/// <summary>
/// Items at points in space. The same item may be at several points, so each question names both. An item that is at
/// the same point already is only added again if duplicates are allowed.
/// </summary>
public interface IPoint3DCollection<T> : IEnumerable<T>
{
    bool AllowsDuplicates { get; }

    int Count { get; }

    void Add(T item, HostVector3 position);

    void Clear();

    bool Contains(T item, HostVector3 position);

    /// <summary>False if the item isn't there. Where duplicates aren't allowed, two that meet become one.</summary>
    bool MoveItem(T item, HostVector3 from, HostVector3 to);

    bool Remove(T item, HostVector3 position);

    /// <summary>All items in a volume, found while they are asked for.</summary>
    IEnumerable<T> ShapeCast<TShape>(TShape shape) where TShape : IVolume;
}
