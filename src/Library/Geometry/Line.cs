namespace Orvane_Tools.Core;

/// <summary>A line without ends. Its direction has a length of 1, or is zero if it was too short.</summary>
public readonly struct Line(HostVector3 origin, HostVector3 direction)
{
    public readonly HostVector3 origin = origin;
    public readonly HostVector3 direction = HostMath.Normalize(direction);

    /// <summary>Not there yet; <see cref="Math3D.ClosestPointOnLine"/> does it for a line through two points.</summary>
    public HostVector3 ClosestPoint(HostVector3 point) => throw new NotImplementedException();
}
