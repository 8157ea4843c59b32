using System.Collections;

namespace Orvane_Tools.Core;

/// <summary>An outline in a plane that can be changed, merged with its neighbours and cut into triangles.</summary>
[Serializable]
public partial class Polygon : IPolygon<HostVector3>, IEnumerable<HostVector3>
{
    readonly List<HostVector3> vertices;

    // Worked out when somebody asks for them.
    float? area;
    HostVector3? center;
    HostVector3? normal;

    public Polygon(HostVector3 v0, HostVector3 v1, HostVector3 v2)
    {
        vertices = [v0, v1, v2];
    }

    public Polygon(HostVector3[] vertices)
    {
        this.vertices = [.. vertices];
    }

    public Polygon(Polygon other)
    {
        ArgumentNullException.ThrowIfNull(other);
        vertices = [.. other.vertices];
    }

    public float Area => area ??= Math3D.PlanarPolygonArea(vertices);

    /// <summary>The mean of the vertices.</summary>
    public HostVector3 Center =>
        center ??= vertices.Aggregate(HostVector3.Zero, (sum, vertex) => sum + vertex) / vertices.Count;

    /// <summary>Points to where the vertices are seen counter-clockwise.</summary>
    public HostVector3 Normal => normal ??= Math3D.PlanarPolygonNormal(vertices, false);

    void Forget()
    {
        area = null;
        center = null;
        normal = null;
    }

    public int VertexCount => vertices.Count;

    public HostVector3 this[int index]
    {
        get => vertices[index];
        set
        {
            vertices[index] = value;
            Forget();
        }
    }

    public void InsertVertex(int index, HostVector3 vertex)
    {
        vertices.Insert(index, vertex);
        Forget();
    }

    public void RemoveVertexAt(int index)
    {
        if (vertices.Count <= 3)
        {
            throw new InvalidOperationException(
                "Can't remove vertex from polygon. A polygon needs at least 3 vertices.");
        }
        vertices.RemoveAt(index);
        Forget();
    }

    /// <summary>Removes vertices between which the outline goes straight on.</summary>
    public void SimplifyShape()
    {
        int i = 0;
        while (i < vertices.Count && vertices.Count > 3)
        {
            if (Math3D.IsLinearExtension(VertexAt(i - 1), VertexAt(i), VertexAt(i + 1), 1e-5f))
                RemoveVertexAt(i);
            else
                i++;
        }
    }

    HostVector3 VertexAt(int index) => vertices[CommonUtil.Mod(index, vertices.Count)];

    /// <summary>Turns its back to the front.</summary>
    public void Flip()
    {
        vertices.Reverse();
        normal = -normal;
    }

    public void Translate(HostVector3 offset)
    {
        Math3D.TranslatePoints(vertices, offset);
        center = null;
    }

    public void Triangulate(List<int> triangles) =>
        PolygonUtil.TriangulateWithCuttingEars(vertices, Normal, triangles);

    public List<HostVector3>.Enumerator GetEnumerator() => vertices.GetEnumerator();

    IEnumerator<HostVector3> IEnumerable<HostVector3>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
