namespace Orvane_Tools.Core;

partial class Math3D
{
    /// <summary>Points to where the corners are seen counter-clockwise; zero for corners on a line.</summary>
    public static HostVector3 TriangleNormal(HostVector3 p0, HostVector3 p1, HostVector3 p2) =>
        HostMath.Normalize(HostVector3.Cross(p1 - p0, p2 - p1));

    public static float TriangleArea(HostVector3 p0, HostVector3 p1, HostVector3 p2) =>
        HostVector3.Cross(p0 - p1, p2 - p1).Length() / 2;

    public static HostVector3 TriangleCenter(HostVector3 p0, HostVector3 p1, HostVector3 p2) => (p0 + p1 + p2) / 3;

    /// <summary>The corners must lie in a plane.</summary>
    public static float QuadrilateralArea(HostVector3 p0, HostVector3 p1, HostVector3 p2, HostVector3 p3) =>
        HostVector3.Cross(p2 - p0, p3 - p1).Length() / 2;

    /// <summary>How much of each corner a point is made of; together 1, below zero beyond the opposite side.</summary>
    public static HostVector3 PointToBarycentric(
        HostVector3 p0, HostVector3 p1, HostVector3 p2, HostVector3 point)
    {
        var (side1, side2, way) = (p1 - p0, p2 - p0, point - p0);
        float d11 = HostVector3.Dot(side1, side1);
        float d12 = HostVector3.Dot(side1, side2);
        float d22 = HostVector3.Dot(side2, side2);
        float way1 = HostVector3.Dot(way, side1);
        float way2 = HostVector3.Dot(way, side2);
        float scale = d11 * d22 - d12 * d12;
        float v = (d22 * way1 - d12 * way2) / scale;
        float w = (d11 * way2 - d12 * way1) / scale;
        return new(1 - v - w, v, w);
    }

    /// <summary>
    /// Also for a point above or below the triangle. The side between the first two corners is outside, the other two
    /// are inside, so that a point on a side that two triangles share isn't counted twice.
    /// </summary>
    public static bool IsPointInTriangle(HostVector3 p0, HostVector3 p1, HostVector3 p2, HostVector3 point)
    {
        var shares = PointToBarycentric(p0, p1, p2, point);
        return shares.X >= 0 && shares.Y >= 0 && shares.X + shares.Y < 1;
    }

    /// <summary>Whether three points lie on a line, as far as twice the area between them tells.</summary>
    public static bool IsLinearExtension(HostVector3 v0, HostVector3 v1, HostVector3 v2, float maxError) =>
        HostVector3.Cross(v1 - v0, v2 - v0).LengthSquared() <= maxError * maxError;
}
