namespace Orvane_Tools.Core;

/// <summary>All places p with dot(normal, p) + distance = 0; the normal has a length of 1.</summary>
public readonly record struct HostPlane(HostVector3 normal, float distance)
{
    public HostPlane(HostVector3 normal, HostVector3 point)
        : this(HostMath.Normalize(normal), -HostVector3.Dot(HostMath.Normalize(normal), point))
    {
    }

    /// <summary>Above zero on the side to which the normal points.</summary>
    public float GetDistanceToPoint(HostVector3 point) => HostVector3.Dot(normal, point) + distance;
}

/// <summary>A line that begins somewhere and goes on in one direction of length 1.</summary>
public readonly record struct HostRay(HostVector3 origin, HostVector3 direction)
{
    public HostVector3 GetPoint(float distance) => origin + direction * distance;
}
