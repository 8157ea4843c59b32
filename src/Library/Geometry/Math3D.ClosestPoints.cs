namespace Orvane_Tools.Core;

partial class Math3D
{
    /// <summary>Where on a line a point is nearest: 0 at <paramref name="a"/>, 1 at <paramref name="b"/>.</summary>
    public static float RelativeClosestPositionToLine(HostVector3 p, HostVector3 a, HostVector3 b) =>
        HostVector3.Dot(p - a, b - a) / (b - a).LengthSquared();

    /// <summary>The line goes on beyond both points.</summary>
    public static HostVector3 ClosestPointOnLine(HostVector3 p, HostVector3 a, HostVector3 b) =>
        a + (b - a) * RelativeClosestPositionToLine(p, a, b);

    public static HostVector3 ClosestPointOnLineSegment(HostVector3 p, HostVector3 start, HostVector3 end) =>
        start + (end - start) * Math.Clamp(RelativeClosestPositionToLine(p, start, end), 0, 1);

    public static HostVector3 ClosestPointOnRay(HostVector3 p, HostVector3 start, HostVector3 direction) =>
        start + direction * MathF.Max(RelativeClosestPositionToLine(p, start, start + direction), 0);

    public static HostVector3 ClosestPointInAabb(HostVector3 p, HostVector3 min, HostVector3 max) =>
        VectorUtil.ClampComponents(p, min, max);

    public static HostVector3 FurthestPositionInAabb(HostVector3 p, HostVector3 min, HostVector3 max) =>
        HostVector3.ConditionalSelect(
            HostVector3.GreaterThan(HostVector3.Abs(min - p), HostVector3.Abs(max - p)), min, max);

    public static HostVector3 ClosestPointInSphere(HostVector3 p, HostVector3 c, float r) =>
        IsPointInSphere(p, c, r) ? p : c + (p - c) / (p - c).Length() * r;

    public static bool IsPointInSphere(HostVector3 itemPosition, HostVector3 center, float radius) =>
        VectorUtil.IsInSphere(itemPosition, center, radius);

    /// <summary>Spheres that only touch don't intersect.</summary>
    public static bool IsIntersectingSphereSphere(HostVector3 c0, float r0, HostVector3 c1, float r1) =>
        HostVector3.DistanceSquared(c0, c1) < (r0 + r1) * (r0 + r1);
}
