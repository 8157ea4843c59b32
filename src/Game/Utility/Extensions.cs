using System.Numerics;

namespace Utility;

/// <summary>Comparisons of places, turns and numbers that were worked out and may miss each other a little.</summary>
public static class Extensions
{
    /// <param name="sqrMagnitudePrecision">The square of the distance at which they differ.</param>
    public static bool AlmostEquals(this Vector3 target, Vector3 second, float sqrMagnitudePrecision) =>
        Vector3.DistanceSquared(target, second) < sqrMagnitudePrecision;

    /// <param name="sqrMagnitudePrecision">The square of the distance at which they differ.</param>
    public static bool AlmostEquals(this Vector2 target, Vector2 second, float sqrMagnitudePrecision) =>
        Vector2.DistanceSquared(target, second) < sqrMagnitudePrecision;

    /// <param name="maxAngle">Degrees at which they differ.</param>
    public static bool AlmostEquals(this Quaternion target, Quaternion second, float maxAngle)
    {
        float likeness = MathF.Min(MathF.Abs(Quaternion.Dot(target, second)), 1);
        float angle = likeness > 0.999999f ? 0 : 2 * MathF.Acos(likeness) * 180 / MathF.PI;
        return angle < maxAngle;
    }

    public static bool AlmostEquals(this float target, float second, float floatDiff) =>
        MathF.Abs(target - second) < floatDiff;
}
