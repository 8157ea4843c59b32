using Orvane_Tools.Core;

namespace Orvane_Tools.Collections;

/// <summary>Items that fill balls in space. None has the same ball twice.</summary>
public interface ISphere3DCollection<T> : IEnumerable<T>
{
    int Count { get; }

    void Add(T item, HostVector3 position, float radius);

    void Clear();

    bool Contains(T item, HostVector3 position, float radius);

    /// <summary>Balls that only touch the box count too.</summary>
    T[] FindInBounds(HostBounds bounds);

    /// <inheritdoc cref="FindInBounds"/>
    T[] FindInRadius(HostVector3 center, float radius);

    bool MoveAndResizeItem(
        T item, HostVector3 oldPosition, float oldRadius, HostVector3 newPosition, float newRadius);

    bool Remove(T item, HostVector3 position, float radius);
}
