namespace Orvane_Tools.Core;

/// <summary>A box whose sides follow the axes. What lies on a side is inside.</summary>
public readonly struct Aabb(HostVector3 center, HostVector3 size) : IVolume
{
    readonly HostVector3 min = center - HostVector3.Abs(size) / 2;
    readonly HostVector3 max = center + HostVector3.Abs(size) / 2;

    public bool ContainsPoint(HostVector3 point) => ContainsAabb(point, point);

    public bool ContainsAabb(HostVector3 start, HostVector3 end) =>
        HostVector3.LessThanOrEqualAll(min, start) && HostVector3.LessThanOrEqualAll(end, max);

    public bool IntersectsAabb(HostVector3 start, HostVector3 end) =>
        HostVector3.LessThanOrEqualAll(min, end) && HostVector3.LessThanOrEqualAll(start, max);
}
