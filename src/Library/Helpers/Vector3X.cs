using System.Numerics;

namespace Qz.Lanthorn.UI.Util;

/// <summary>Places of which each coordinate goes its own way.</summary>
public static class Vector3X
{
    public static readonly Vector3 MaxValue = new(float.MaxValue);
    public static readonly Vector3 MinValue = new(-float.MaxValue);

    /// <summary>Stands for a place that isn't set.</summary>
    public static readonly Vector3 NullValue = MaxValue;

    /// <summary>Replaces the first coordinates.</summary>
    public static Vector3 Set(Vector3 v, params ReadOnlySpan<float> coords)
    {
        if (coords.Length > 3)
            throw new ArgumentException("Vector3 has only three dimensions");
        for (int i = 0; i < coords.Length; i++)
            v[i] = coords[i];
        return v;
    }

    /// <param name="includeZ">Else dest keeps its own.</param>
    public static Vector3 Copy(Vector3 dest, Vector3 src, bool includeZ) => includeZ ? src : src with { Z = dest.Z };

    /// <param name="t">From 0 to 1, one for each coordinate.</param>
    public static Vector3 Lerp(Vector3 from, Vector3 to, ReadOnlySpan<float> t) =>
        from + (to - from) * Vector3.Clamp(new Vector3(t), Vector3.Zero, Vector3.One);
}
