namespace Orvane_Tools.Core;

/// <summary>Everything behind a plane, seen from where its normal points, and the plane itself.</summary>
public readonly struct VolumePlane : IVolume
{
    // Turned round, so that what is inside lies on the side of larger numbers.
    readonly HostVector3 negNormal;
    readonly float distance;

    public VolumePlane(HostVector3 normal, float distance)
    {
        negNormal = -HostMath.Normalize(normal);
        this.distance = distance;
    }

    public VolumePlane(HostVector3 normal, HostVector3 point)
        : this(new HostPlane(normal, point))
    {
    }

    /// <summary>Through three points, which run counter-clockwise for who looks at them from outside.</summary>
    public VolumePlane(HostVector3 a, HostVector3 b, HostVector3 c)
        : this(HostVector3.Cross(b - a, c - a), a)
    {
    }

    public VolumePlane(HostPlane plane)
    {
        negNormal = -plane.normal;
        distance = plane.distance;
    }

    public static implicit operator VolumePlane(HostPlane plane) => new(plane);

    public static implicit operator HostPlane(VolumePlane volume) => new(-volume.negNormal, volume.distance);

    public bool ContainsPoint(HostVector3 point) => HostVector3.Dot(negNormal, point) >= distance;

    public bool ContainsAabb(HostVector3 start, HostVector3 end)
    {
        var (depth, reach) = Measure(start, end);
        return depth >= reach;
    }

    public bool IntersectsAabb(HostVector3 start, HostVector3 end)
    {
        if (ContainsPoint(start) || ContainsPoint(end))
            return true;
        var (depth, reach) = Measure(start, end);
        return depth >= -reach;
    }

    /// <summary>How deep the middle of a box lies inside, and how far the box reaches from there.</summary>
    (float depth, float reach) Measure(HostVector3 start, HostVector3 end)
    {
        var middle = (start + end) / 2;
        float reach = HostVector3.Dot(end - middle, HostVector3.Abs(negNormal));
        return (HostVector3.Dot(negNormal, middle) - distance, reach);
    }
}
