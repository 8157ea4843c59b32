/*
 * Hands all work to a PlaceList whose places are boxes, and adds only what is special to them:
 * when two boxes are the same and how a box meets a search volume. Each search tests every box in
 * the list.
 */
using System.Collections;
using Orvane_Tools.Collections.Internals;
using Orvane_Tools.Core;

namespace Orvane_Tools.Collections;

/// <summary>Items that fill boxes, in a list that is searched from end to end.</summary>
public class Simple3DBoundsCollection<T> : IBounds3DCollection<T>
{
    readonly PlaceList<T, HostBounds> items = new(
        (a, b) => HostMath.IsSamePlace(a.center, b.center) && HostMath.IsSamePlace(a.extents, b.extents));

    public int Count => items.Count;

    public void Add(T item, HostBounds bounds) => items.Add(item, bounds);

    public void Clear() => items.Clear();

    public bool Contains(T item, HostBounds bounds) => items.Contains(item, bounds);

    public T[] FindInBounds(HostBounds bounds) => items.Find(place => place.Intersects(bounds));

    /// <summary>
    /// Compares squares, so no root is needed. With radius 3, a box at distance 2 is found because
    /// 4 &lt;= 9, and one at exactly 3 is too.
    /// </summary>
    public T[] FindInRadius(HostVector3 center, float radius) =>
        items.Find(place => place.SqrDistance(center) <= radius * radius);

    public bool MoveItem(T item, HostBounds oldBounds, HostBounds newBounds) =>
        items.Move(item, oldBounds, newBounds);

    public bool Remove(T item, HostBounds bounds) => items.Remove(item, bounds);

    public IEnumerator<T> GetEnumerator() => items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
