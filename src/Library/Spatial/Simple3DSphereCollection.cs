/*
 * Hands all work to a PlaceList whose places are pairs of centre and radius, and adds only the
 * tests for balls. Two balls are the same if both centre and radius match within the tolerance of
 * HostMath.
 */
using System.Collections;
using Orvane_Tools.Collections.Internals;
using Orvane_Tools.Core;

namespace Orvane_Tools.Collections;

/// <summary>Items that fill balls, in a list that is searched from end to end.</summary>
public class Simple3DSphereCollection<T> : ISphere3DCollection<T>
{
    readonly PlaceList<T, (HostVector3 position, float radius)> items = new(
        (a, b) => HostMath.IsSamePlace(a.position, b.position) && HostMath.Approximately(a.radius, b.radius));

    public int Count => items.Count;

    public void Add(T item, HostVector3 position, float radius) => items.Add(item, (position, radius));

    public void Clear() => items.Clear();

    public bool Contains(T item, HostVector3 position, float radius) => items.Contains(item, (position, radius));

    /// <summary>
    /// A ball meets the box if the box is no farther from its centre than its own radius.
    /// </summary>
    public T[] FindInBounds(HostBounds bounds) =>
        items.Find(ball => bounds.SqrDistance(ball.position) <= ball.radius * ball.radius);

    /// <summary>
    /// Two balls meet if their centres are no farther apart than both radii together: radii 2 and 3
    /// with centres 5 apart give 25 &lt;= 25, so touching counts.
    /// </summary>
    public T[] FindInRadius(HostVector3 center, float radius) =>
        items.Find(ball => VectorUtil.IsInSphere(ball.position, center, ball.radius + radius));

    public bool MoveAndResizeItem(
        T item, HostVector3 oldPosition, float oldRadius, HostVector3 newPosition, float newRadius) =>
        items.Move(item, (oldPosition, oldRadius), (newPosition, newRadius));

    public bool Remove(T item, HostVector3 position, float radius) => items.Remove(item, (position, radius));

    public IEnumerator<T> GetEnumerator() => items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
