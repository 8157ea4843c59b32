namespace Orvane_Tools.Core;

/// <summary>A ball. What lies on its surface is inside.</summary>
public readonly struct Sphere(HostVector3 center, float radius) : IVolume
{
    readonly HostVector3 center = center;
    readonly float squareRadius = radius * radius;

    public bool ContainsPoint(HostVector3 point) => HostVector3.DistanceSquared(point, center) <= squareRadius;

    public bool ContainsAabb(HostVector3 start, HostVector3 end) =>
        ContainsPoint(Math3D.FurthestPositionInAabb(center, start, end));

    public bool IntersectsAabb(HostVector3 start, HostVector3 end) =>
        ContainsPoint(Math3D.ClosestPointInAabb(center, start, end));
}
