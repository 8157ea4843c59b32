namespace Orvane_Tools.Core;

partial class Polygon
{
    /// <summary>How far apart vertices of neighbouring triangles may be.</summary>
    const float TriangleGap = 1e-4f;

    /// <summary>Joins triangles that share sides. Where that would leave a hole, several polygons remain.</summary>
    public static Polygon[] PolygonizeTriangles(IReadOnlyList<HostVector3> vertices, IReadOnlyList<int> triangles)
    {
        var result = new List<Polygon>();
        for (int i = 0; i < triangles.Count; i += 3)
        {
            var polygon = new Polygon(
                vertices[triangles[i]], vertices[triangles[i + 1]], vertices[triangles[i + 2]]);
            for (int other = result.Count - 1; other >= 0; other--)
            {
                if (polygon.TryMerge(result[other], TriangleGap))
                    result.RemoveAt(other);
            }
            result.Add(polygon);
        }
        return [.. result];
    }

    /// <summary>
    /// Takes in a neighbour. They must touch along one unbroken run of vertices: if they touch elsewhere too, there is
    /// a hole between them.
    /// </summary>
    public bool TryMerge(Polygon other, float maxError)
    {
        ArgumentNullException.ThrowIfNull(other);
        if (FindSharedRun(other, maxError) is not var (start, otherStart, length, direction))
            return false;
        bool liesOnTop = HostVector3.Dot(Normal, other.Normal) * direction > 0;
        if (liesOnTop)
            return false;

        var merged = new List<HostVector3>();
        for (int i = 0; i < vertices.Count; i++)
        {
            int step = CommonUtil.Mod(i - start, vertices.Count);
            if (step == 0 || step >= length)
                merged.Add(vertices[i]);
            if (step != 0)
                continue;
            for (int k = 1; k < other.vertices.Count - length; k++)
                merged.Add(other.VertexAt(otherStart - k * direction));
        }
        vertices.Clear();
        vertices.AddRange(merged);
        Forget();
        return true;
    }

    /// <summary>
    /// The sides that both have: where they begin in each, how many there are, and whether the other polygon has them
    /// in the same (1) or the opposite direction (−1). Nothing unless they hold all vertices that the polygons share.
    /// </summary>
    (int start, int otherStart, int length, int direction)? FindSharedRun(Polygon other, float maxError)
    {
        float tolerance = maxError * maxError;
        int[] partners = CollectionUtil.Map(vertices, vertex =>
            other.vertices.FindIndex(partner => HostVector3.DistanceSquared(vertex, partner) <= tolerance));
        int length = partners.Count(partner => partner >= 0) - 1;
        if (length < 1 || length + 1 == vertices.Count && length + 1 == other.vertices.Count)
            return null;
        for (int start = 0; start < partners.Length; start++)
        {
            foreach (int direction in (ReadOnlySpan<int>)[1, -1])
            {
                if (partners[start] >= 0 && IsRun(start, direction))
                    return (start, partners[start], length, direction);
            }
        }
        return null;

        bool IsRun(int start, int direction)
        {
            for (int i = 1; i <= length; i++)
            {
                int partner = CommonUtil.Mod(partners[start] + i * direction, other.vertices.Count);
                if (partners[(start + i) % partners.Length] != partner)
                    return false;
            }
            return true;
        }
    }
}
