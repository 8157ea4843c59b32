namespace Orvane_Tools.Core;

/// <summary>What lies in either of two volumes.</summary>
public readonly struct VolumeUnion<T1, T2>(T1 shape1, T2 shape2) : IVolume where T1 : IVolume where T2 : IVolume
{
    public bool ContainsAabb(HostVector3 start, HostVector3 end) =>
        shape1.ContainsAabb(start, end) || shape2.ContainsAabb(start, end);

    public bool ContainsPoint(HostVector3 point) =>
        shape1.ContainsPoint(point) || shape2.ContainsPoint(point);

    public bool IntersectsAabb(HostVector3 start, HostVector3 end) =>
        shape1.IntersectsAabb(start, end) || shape2.IntersectsAabb(start, end);
}

/// <summary>What lies in both of two volumes.</summary>
public readonly struct VolumeIntersection<T1, T2>(T1 shape1, T2 shape2) : IVolume
    where T1 : IVolume where T2 : IVolume
{
    public bool ContainsAabb(HostVector3 start, HostVector3 end) =>
        shape1.ContainsAabb(start, end) && shape2.ContainsAabb(start, end);

    public bool ContainsPoint(HostVector3 point) =>
        shape1.ContainsPoint(point) && shape2.ContainsPoint(point);

    public bool IntersectsAabb(HostVector3 start, HostVector3 end) =>
        shape1.IntersectsAabb(start, end) && shape2.IntersectsAabb(start, end);
}

/// <summary>What lies outside a volume.</summary>
public readonly struct VolumeInverse<T>(T shape) : IVolume where T : IVolume
{
    public bool ContainsAabb(HostVector3 start, HostVector3 end) => !shape.IntersectsAabb(start, end);

    public bool ContainsPoint(HostVector3 point) => !shape.ContainsPoint(point);

    public bool IntersectsAabb(HostVector3 start, HostVector3 end) => !shape.ContainsAabb(start, end);
}

/// <summary>What lies in the first volume and not in the second.</summary>
public readonly struct VolumeDifference<T1, T2>(T1 shape1, T2 shape2) : IVolume where T1 : IVolume where T2 : IVolume
{
    public bool ContainsAabb(HostVector3 start, HostVector3 end) =>
        shape1.ContainsAabb(start, end) && !shape2.IntersectsAabb(start, end);

    public bool ContainsPoint(HostVector3 point) =>
        shape1.ContainsPoint(point) && !shape2.ContainsPoint(point);

    public bool IntersectsAabb(HostVector3 start, HostVector3 end) =>
        shape1.IntersectsAabb(start, end) && !shape2.ContainsAabb(start, end);
}
