/*
 * Supplies constants filled with NaN or infinity, tests for NaN and for lying in a box or ball,
 * and distances between vectors. Most distances stay squared, which saves a square root, so a
 * caller compares them with a squared radius as IsInSphere does.
 */
namespace Orvane_Tools.Core;

/// <summary>What vectors lack: component by component, how far apart, whether inside, around which box.</summary>
public static partial class VectorUtil
{
    /// <summary>
    /// NaN is unequal even to itself, so a search for these values must use IsNaN and not a
    /// comparison.
    /// </summary>
    public static readonly HostVector2 NaN2 = new(float.NaN);
    public static readonly HostVector3 NaN3 = new(float.NaN);
    public static readonly HostVector2 NegInf2 = new(float.NegativeInfinity);
    public static readonly HostVector3 NegInf3 = new(float.NegativeInfinity);
    public static readonly HostVector2 PosInf2 = new(float.PositiveInfinity);
    public static readonly HostVector3 PosInf3 = new(float.PositiveInfinity);

    /// <summary>
    /// One such component is enough: (1, NaN) counts as NaN.
    /// </summary>
    public static bool IsNaN(HostVector2 vector) => float.IsNaN(vector.X) || float.IsNaN(vector.Y);

    public static bool IsNaN(HostVector3 vector) =>
        float.IsNaN(vector.X) || float.IsNaN(vector.Y) || float.IsNaN(vector.Z);

    /// <summary>What lies on a side is inside.</summary>
    public static bool IsInAabb(HostVector3 vector, HostVector3 center, HostVector3 size) =>
        HostVector3.LessThanOrEqualAll(center - size / 2, vector) &&
        HostVector3.LessThanOrEqualAll(vector, center + size / 2);

    /// <summary>What lies on the surface is inside.</summary>
    public static bool IsInSphere(HostVector3 vector, HostVector3 center, float radius) =>
        SqrDistance(vector, center) <= radius * radius;

    public static float SqrDistance(HostVector2 a, HostVector2 b) => HostVector2.DistanceSquared(a, b);

    public static float SqrDistance(HostVector3 a, HostVector3 b) => HostVector3.DistanceSquared(a, b);

    public static float SqrDistance(HostVector4 a, HostVector4 b) => HostVector4.DistanceSquared(a, b);

    /// <summary>
    /// Subtracts before turning to floats, so close cells far from the origin keep their exact
    /// difference. (4, 6) and (1, 2) give 9 + 16 = 25.
    /// </summary>
    public static float SqrDistance(HostVector2Int a, HostVector2Int b) =>
        new HostVector2(a.x - b.x, a.y - b.y).LengthSquared();

    public static float SqrDistance(HostVector3Int a, HostVector3Int b) =>
        new HostVector3(a.x - b.x, a.y - b.y, a.z - b.z).LengthSquared();

    /// <summary>For sums of many distances, in which small errors would add up.</summary>
    public static double PreciseDistance(HostVector3 a, HostVector3 b)
    {
        // The cast makes the subtraction itself run in double. Without it the difference would be
        // rounded to a float first.
        double x = (double)a.X - b.X;
        double y = (double)a.Y - b.Y;
        double z = (double)a.Z - b.Z;
        return Math.Sqrt(x * x + y * y + z * z);
    }
}
