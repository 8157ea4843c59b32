namespace Orvane_Tools.Core;

/// <summary>A box in space whose sides follow the axes. What lies on a side is inside.</summary>
public struct HostBounds(HostVector3 center, HostVector3 size) : IEquatable<HostBounds>
{
    public HostVector3 center = center;
    public HostVector3 extents = size / 2;

    public HostVector3 size
    {
        readonly get => extents * 2;
        set => extents = value / 2;
    }

    public readonly HostVector3 min => center - extents;
    public readonly HostVector3 max => center + extents;

    /// <summary>Both corners are inside then: where rounding would leave one out, the box is a hair larger.</summary>
    public void SetMinMax(HostVector3 min, HostVector3 max)
    {
        center = min + (max - min) / 2;
        extents = HostVector3.Max(center - min, max - center);
        if (!HostVector3.LessThanOrEqualAll(this.min, min) || !HostVector3.LessThanOrEqualAll(max, this.max))
            extents *= 1.0000001f;              // the next number
    }

    public void Encapsulate(HostVector3 point)
    {
        if (!Contains(point))
            SetMinMax(HostVector3.Min(min, point), HostVector3.Max(max, point));
    }

    public readonly bool Contains(HostVector3 point) => SqrDistance(point) == 0;

    public readonly bool Intersects(HostBounds other)
    {
        var low = HostVector3.Max(min, other.min);
        var high = HostVector3.Min(max, other.max);
        return low.X <= high.X && low.Y <= high.Y && low.Z <= high.Z;
    }

    public readonly float SqrDistance(HostVector3 point) =>
        HostVector3.DistanceSquared(point, HostVector3.Clamp(point, min, max));

    public readonly bool Equals(HostBounds other) => center == other.center && extents == other.extents;

    public override readonly bool Equals(object? other) => other is HostBounds bounds && Equals(bounds);

    public override readonly int GetHashCode() => HashCode.Combine(center, extents);
}

/// <summary>A box of whole cells: its lowest corner, and how many cells it has each way.</summary>
public readonly record struct HostBoundsInt(HostVector3Int position, HostVector3Int size);
