namespace Orvane_Tools.Core;

/// <summary>
/// Formulas for shapes in space. Angles are in degrees. Shapes without an extent, such as a line between two equal
/// points, give results that aren't numbers instead of errors.
/// </summary>
public static partial class Math3D
{
    const float DegreesPerRadian = 180 / MathF.PI;

    static bool IsZero(float value) => HostMath.Approximately(value, 0);

    /// <summary>Between 0 and 180; 0 if one of them has no direction.</summary>
    static float AngleBetween(HostVector3 a, HostVector3 b)
    {
        float lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        if (lengths < 1e-15f)
            return 0;
        return MathF.Acos(Math.Clamp(HostVector3.Dot(a, b) / lengths, -1, 1)) * DegreesPerRadian;
    }

    /// <summary>In a polygon the first vertex follows the last.</summary>
    static HostVector3 VertexAt(IReadOnlyList<HostVector3> polygon, int index) =>
        polygon[CommonUtil.Mod(index, polygon.Count)];
}
