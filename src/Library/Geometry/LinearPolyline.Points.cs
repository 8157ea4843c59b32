using System.Collections;
using System.Runtime.InteropServices;

namespace Orvane_Tools.Core;

partial class LinearPolyline : IList<HostVector3>, IReadOnlyList<HostVector3>
{
    const float ShortestMoveSquared = 1e-6f;

    public int Count => points.Count;

    public bool IsReadOnly => false;

    /// <summary>A point that moves by less than 0.001 stays where it is.</summary>
    public HostVector3 this[int index]
    {
        get => points[index];
        set
        {
            if (HostVector3.DistanceSquared(points[index], value) < ShortestMoveSquared)
                return;
            points[index] = value;
            MeasureFrom(index);
        }
    }

    public void Add(HostVector3 point) => Insert(points.Count, point);

    public void Insert(int index, HostVector3 point)
    {
        points.Insert(index, point);
        MeasureFrom(index);
    }

    public void RemoveAt(int index)
    {
        points.RemoveAt(index);
        MeasureFrom(index);
    }

    public bool Remove(HostVector3 point)
    {
        int index = points.IndexOf(point);
        if (index < 0)
            return false;
        RemoveAt(index);
        return true;
    }

    public void Clear()
    {
        points.Clear();
        RecalculateLength();
    }

    public void RecalculateLength() => MeasureFrom(0);

    /// <summary>All before this point are where they were.</summary>
    void MeasureFrom(int index)
    {
        CollectionsMarshal.SetCount(distances, Math.Max(points.Count, 1));
        for (int i = Math.Max(index, 1); i < points.Count; i++)
            distances[i] = distances[i - 1] + VectorUtil.PreciseDistance(points[i - 1], points[i]);
    }

    public bool Contains(HostVector3 point) => points.Contains(point);

    public int IndexOf(HostVector3 point) => points.IndexOf(point);

    public void CopyTo(HostVector3[] array, int arrayIndex) => points.CopyTo(array, arrayIndex);

    public List<HostVector3>.Enumerator GetEnumerator() => points.GetEnumerator();

    IEnumerator<HostVector3> IEnumerable<HostVector3>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
