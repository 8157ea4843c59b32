using System.Numerics;
using Host;

namespace Utility;

/// <summary>Curves as lines from point to point: the flight of coins and of whatever is thrown.</summary>
public static class CurveUtils
{
    /// <summary>From the first point to the third; the second one pulls it aside.</summary>
    /// <param name="vertexCount">Pieces of the line; it has a point more.</param>
    /// <param name="half">Stops at the middle, or at the first point behind it.</param>
    public static List<Vector3> GetBezierCurveWithThreePoints(
        Vector3 point_1, Vector3 point_2, Vector3 point_3, int vertexCount, bool half)
    {
        int last = half ? (vertexCount + 1) / 2 : vertexCount;
        var points = new List<Vector3>(last + 1);
        for (int i = 0; i <= last; i++)
        {
            float t = (float)i / vertexCount;
            points.Add(Vector3.Lerp(Vector3.Lerp(point_1, point_2, t), Vector3.Lerp(point_2, point_3, t), t));
        }
        return points;
    }

    /// <summary>From the first position to the last; those between pull it aside.</summary>
    public static List<Vector3> BezierCurveWithUnlimitPoints(ReadOnlySpan<Vector3> positions, int vertexCount)
    {
        var points = new List<Vector3>(vertexCount + 1);
        for (int i = 0; i <= vertexCount; i++)
            points.Add(UnlimitBezierCurve(positions, (float)i / vertexCount));
        return points;
    }

    /// <summary>The place on that curve at t, from 0 to 1.</summary>
    public static Vector3 UnlimitBezierCurve(ReadOnlySpan<Vector3> points, float t)
    {
        t = Math.Clamp(t, 0, 1);
        Span<Vector3> left = points.ToArray();
        for (; left.Length > 1; left = left[..^1])
            for (int i = 0; i < left.Length - 1; i++)
                left[i] = Vector3.Lerp(left[i], left[i + 1], t);
        return left[0];
    }

    /// <summary>
    /// In bends through all points; null for fewer than three. Two bends share and repeat their joint.
    /// </summary>
    /// <param name="vertexCount">Pieces of each bend.</param>
    /// <param name="loop">Goes back from the last point to the first.</param>
    public static List<Vector3>? DrawCatmullRomSpline(int vertexCount, bool loop, Vector3[]? target)
    {
        if (target == null || target.Length < 3)
            return null;
        var points = new List<Vector3>();
        for (int i = 0; i < target.Length - 1; i++)
        {
            var before = target[Math.Max(0, i - 1)];
            var after = target[Math.Min(i + 2, target.Length - 1)];
            GetCatmullRomSplinePos(vertexCount, points, before, target[i], target[i + 1], after);
        }
        if (loop)
            GetCatmullRomSplinePos(vertexCount, points, target[^2], target[^1], target[0], target[1]);
        return points;
    }

    /// <summary>Adds the points of the bend from p1 to p2.</summary>
    public static void GetCatmullRomSplinePos(
        int vertexCount, List<Vector3> pos, Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3)
    {
        for (int i = 0; i <= vertexCount; i++)
            pos.Add(GetCatmullRomPosition((float)i / vertexCount, p0, p1, p2, p3));
    }

    /// <summary>The place between p1 and p2 at t, from 0 to 1.</summary>
    public static Vector3 GetCatmullRomPosition(float t, Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3) =>
        Route.Bend(p0, p1, p2, p3, t);
}
