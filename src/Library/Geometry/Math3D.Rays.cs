namespace Orvane_Tools.Core;

partial class Math3D
{
    /// <summary>
    /// How many times the direction leads from the start to the plane of all p with dot(normal, p) = distance; below
    /// zero if the plane lies behind, nothing if the line runs along it.
    /// </summary>
    public static float? LinePlaneIntersection(
        HostVector3 start, HostVector3 direction, HostVector3 planeNormal, float planeDistance)
    {
        if (!HostMath.Approximately(planeNormal.LengthSquared(), 1))
            planeNormal = HostMath.Normalize(planeNormal);
        float speed = HostVector3.Dot(direction, planeNormal);
        return IsZero(speed) ? null : (planeDistance - HostVector3.Dot(start, planeNormal)) / speed;
    }

    /// <summary>The hit is also given when it lies behind; it is zero when the ray runs along the plane.</summary>
    public static bool RayPlaneIntersection(
        HostVector3 orig, HostVector3 dir, HostVector3 normal, HostVector3 planeOrig, out HostVector3 hit)
    {
        hit = HostVector3.Zero;
        float speed = HostVector3.Dot(dir, normal);
        if (IsZero(speed))
            return false;
        float distance = HostVector3.Dot(planeOrig - orig, normal) / speed;
        hit = orig + dir * distance;
        return distance >= 0;
    }

    /// <summary>The hit is where the ray reaches the plane of the triangle.</summary>
    public static bool RayTriangleIntersect(
        HostVector3 orig, HostVector3 dir, HostVector3 v0, HostVector3 v1, HostVector3 v2, out HostVector3 hit) =>
        RayPlaneIntersection(orig, dir, TriangleNormal(v0, v1, v2), v0, out hit) &&
        IsPointInTriangle(v0, v1, v2, hit);
}
