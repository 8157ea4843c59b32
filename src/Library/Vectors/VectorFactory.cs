namespace Orvane_Tools.Core;

/// <summary>Makes the vector that fits a number of components.</summary>
public static class VectorFactory
{
    public static IVectorD Build(double[] values)
    {
        ArgumentNullException.ThrowIfNull(values);
        return values.Length is 2 or 3 or 4 ? Adopt(values) : new VectorNd(values);
    }

    /// <summary>As <see cref="Build"/>, for an array that nobody else will write.</summary>
    internal static IVectorD Adopt(double[] values) => values switch
    {
        // Without the cast all would turn into the last one's type.
        [var x, var y] => (IVectorD)new Vector2d(x, y),
        [var x, var y, var z] => new Vector3d(x, y, z),
        [var x, var y, var z, var w] => new Vector4d(x, y, z, w),
        _ => VectorNd.Adopt(values),
    };
}
