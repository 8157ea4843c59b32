namespace Orvane_Tools.Core;

/// <summary>All of space.</summary>
public readonly struct VolumeAll : IVolume
{
    public bool ContainsAabb(HostVector3 start, HostVector3 end) => true;

    public bool ContainsPoint(HostVector3 point) => true;

    public bool IntersectsAabb(HostVector3 start, HostVector3 end) => true;
}

/// <summary>Nothing at all.</summary>
public readonly struct VolumeEmpty : IVolume
{
    public bool ContainsAabb(HostVector3 start, HostVector3 end) => false;

    public bool ContainsPoint(HostVector3 point) => false;

    public bool IntersectsAabb(HostVector3 start, HostVector3 end) => false;
}
