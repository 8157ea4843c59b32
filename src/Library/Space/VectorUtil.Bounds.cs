namespace Orvane_Tools.Core;

partial class VectorUtil
{
    /// <summary>The lowest and the highest corner of the box around all of them; both zero if there are none.</summary>
    public static (HostVector2 min, HostVector2 max) Bounds(IReadOnlyList<HostVector2> vectors) =>
        Corners(vectors, Min, Max);

    /// <inheritdoc cref="Bounds(IReadOnlyList{HostVector2})"/>
    public static (HostVector2Int min, HostVector2Int max) Bounds(IReadOnlyList<HostVector2Int> vectors) =>
        Corners(vectors, Min, Max);

    public static HostBounds Bounds(IReadOnlyList<HostVector3> vectors)
    {
        var (min, max) = Corners(vectors, Min, Max);
        var bounds = new HostBounds();
        bounds.SetMinMax(min, max);
        return bounds;
    }

    /// <summary>The size is how far the outermost are apart: 3 for 0 and 3.</summary>
    public static HostBoundsInt Bounds(IReadOnlyList<HostVector3Int> vectors)
    {
        var (min, max) = Corners(vectors, Min, Max);
        return new(min, new(max.x - min.x, max.y - min.y, max.z - min.z));
    }

    static (T min, T max) Corners<T>(IReadOnlyList<T> vectors, Func<T, T, T> min, Func<T, T, T> max) where T : struct
    {
        if (vectors.Count == 0)
            return default;
        var corners = (min: vectors[0], max: vectors[0]);
        foreach (var vector in vectors)
            corners = (min(corners.min, vector), max(corners.max, vector));
        return corners;
    }
}
