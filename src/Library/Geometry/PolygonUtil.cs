using Orvane_Tools.Pooling;

namespace Orvane_Tools.Core;

/// <summary>Cuts polygons into triangles and makes meshes of them.</summary>
public static class PolygonUtil
{
    /// <summary>Three numbers of vertices for each triangle, for an outline that doesn't cross itself.</summary>
    public static int[] TriangulateWithCuttingEars(IReadOnlyList<HostVector3> vertices) =>
        TriangulateWithCuttingEars(vertices, Math3D.PlanarPolygonNormal(vertices, false));

    /// <inheritdoc cref="TriangulateWithCuttingEars(IReadOnlyList{HostVector3}, HostVector3, List{int})"/>
    public static int[] TriangulateWithCuttingEars(IReadOnlyList<HostVector3> vertices, HostVector3 normal)
    {
        var triangles = GlobalListPool<int>.Get(3 * vertices.Count - 2);
        TriangulateWithCuttingEars(vertices, normal, triangles);
        return CollectionUtil.ToArrayAndPut(triangles);
    }

    public static void TriangulateWithCuttingEars(IReadOnlyList<HostVector3> vertices, List<int> triangles) =>
        TriangulateWithCuttingEars(vertices, Math3D.PlanarPolygonNormal(vertices, false), triangles);

    /// <summary>The normal points to where the vertices are seen counter-clockwise.</summary>
    public static void TriangulateWithCuttingEars(
        IReadOnlyList<HostVector3> vertices, HostVector3 normal, List<int> triangles)
    {
        if (vertices.Count == 4)
            triangles.AddRange(IsCutFromFirstCorner(vertices) ? [0, 1, 2, 0, 2, 3] : [0, 1, 3, 1, 2, 3]);
        else if (vertices.Count >= 3)
            new EarCutter(vertices, normal).Cut(triangles);
    }

    /// <summary>The shorter cut is the better one, unless it runs outside.</summary>
    static bool IsCutFromFirstCorner(IReadOnlyList<HostVector3> v)
    {
        if (!IsInside(v[0], v[1], v[2], v[3]))
            return false;
        return !IsInside(v[1], v[2], v[3], v[0]) ||
            HostVector3.DistanceSquared(v[0], v[2]) <= HostVector3.DistanceSquared(v[1], v[3]);
    }

    /// <summary>Whether the cut from one corner to the opposite one has the other two on either side.</summary>
    static bool IsInside(HostVector3 from, HostVector3 right, HostVector3 to, HostVector3 left) =>
        HostVector3.Dot(HostVector3.Cross(right - from, to - from), HostVector3.Cross(to - from, left - from)) >= 0;

    /// <summary>Each triangle gets vertices of its own, so that it can have a colour or a normal of its own.</summary>
    public static HostMesh ToMesh(IReadOnlyCollection<IPolygon<HostVector3>> polygons)
    {
        if (polygons.Count == 0)
            throw new ArgumentException("At least one polygon is required to build a mesh.", nameof(polygons));
        var vertices = new List<HostVector3>();
        var triangles = new List<int>();
        foreach (var polygon in polygons)
        {
            triangles.Clear();
            polygon.Triangulate(triangles);
            vertices.AddRange(triangles.Select(index => polygon[index]));
        }
        return new()
        {
            name = "Generated polygon mesh",
            vertices = [.. vertices],
            triangles = [.. Enumerable.Range(0, vertices.Count)],
        };
    }
}
