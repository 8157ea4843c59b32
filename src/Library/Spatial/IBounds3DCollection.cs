using Orvane_Tools.Core;

namespace Orvane_Tools.Collections;

/// <summary>Items that fill boxes in space. None has the same box twice.</summary>
public interface IBounds3DCollection<T> : IEnumerable<T>
{
    int Count { get; }

    void Add(T item, HostBounds bounds);

    void Clear();

    bool Contains(T item, HostBounds bounds);

    /// <summary>Boxes that only touch count too.</summary>
    T[] FindInBounds(HostBounds bounds);

    T[] FindInRadius(HostVector3 center, float radius);

    bool MoveItem(T item, HostBounds oldBounds, HostBounds newBounds);

    bool Remove(T item, HostBounds bounds);
}
