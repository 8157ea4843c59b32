using Orvane_Tools.Collections;
using Orvane_Tools.Core;
using Orvane_Tools.Pooling;

namespace Orvane_Tools.Experimental;

/// <summary>
/// Puts a body together from vertices, edges and faces, which are known by their numbers. Removing one moves those
/// behind it down by one. For one thread.
/// </summary>
public sealed partial class MeshBuilder
{
    [ThreadStatic] static Pool<VertexEntry>? vertexPool;
    [ThreadStatic] static Pool<EdgeEntry>? edgePool;
    [ThreadStatic] static Pool<FaceEntry>? facePool;

    static Pool<VertexEntry> VertexPool => vertexPool ??= new();
    static Pool<EdgeEntry> EdgePool => edgePool ??= new();
    static Pool<FaceEntry> FacePool => facePool ??= new();

    readonly List<VertexEntry> vertices = [];
    readonly List<EdgeEntry> edges = [];
    readonly List<FaceEntry> faces = [];
    readonly Spatial3DTree<VertexEntry> spatialTree = new(allowDuplicates: false);
    readonly float maxDistForVertEq;

    /// <summary>Vertices that are closer together than this become one.</summary>
    public MeshBuilder(float maxDistanceForVertexEquality = 1e-6f)
    {
        maxDistForVertEq = MathF.Abs(maxDistanceForVertexEquality);
    }

    /// <summary>The number of a new vertex, or of the one that is there already.</summary>
    public int AddVertex(HostVector3 vertex)
    {
        int known = GetVertexIndex(vertex);
        if (known >= 0)
            return known;
        var entry = VertexPool.Get();
        entry.Vertex = vertex;
        spatialTree.Add(entry, vertex);         // first, since it refuses places that can't be
        return Append(entry, vertices);
    }

    /// <summary>The number of a new edge, or of the one that is there already.</summary>
    public int AddEdge(int v0, int v1)
    {
        if (v0 == v1)
            throw new ArgumentException("An edge cannot have duplicate vertices.");
        return IndexOf(AddEdgeInternal(vertices[v0], vertices[v1]), edges);
    }

    EdgeEntry AddEdgeInternal(VertexEntry v0, VertexEntry v1)
    {
        if (FindEdgeEntry(v0, v1) is { } known)
            return known;
        var edge = EdgePool.Get();
        CommonUtil.Sort(ref v0, ref v1);
        (edge.V0, edge.V1) = (v0, v1);
        v0.Edges.Add(edge);
        v1.Edges.Add(edge);
        Append(edge, edges);
        return edge;
    }

    /// <summary>
    /// The outline runs through the vertices in this order, counter-clockwise for who looks at the face from outside.
    /// </summary>
    /// <returns>The number of a new face, or of the one that has the same vertices in whatever order.</returns>
    public int AddFace(int v0, int v1, int v2) => AddOutline([v0, v1, v2], [v0, v1, v2]);

    /// <inheritdoc cref="AddFace(int, int, int)"/>
    public int AddFace(int v0, int v1, int v2, int v3) => AddOutline([v0, v1, v2, v3], [v0, v1, v2, v3]);

    /// <inheritdoc cref="AddFace(int, int, int)"/>
    /// <param name="vertexIndices">They are sorted afterwards.</param>
    public int AddFace(params int[] vertexIndices) => AddOutline([.. vertexIndices], vertexIndices);

    int AddOutline(ReadOnlySpan<int> outline, Span<int> sorted)
    {
        if (FindFaceEntry(sorted) is { } known)
            return IndexOf(known, faces);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(sorted[^1], vertices.Count, nameof(outline));
        var face = FacePool.Get();
        foreach (int index in outline)
        {
            face.Vertices.Add(vertices[index]);
            vertices[index].Faces.Add(face);
        }
        for (int i = 0; i < outline.Length; i++)
        {
            var edge = AddEdgeInternal(face.Vertices[i], face.Vertices[(i + 1) % outline.Length]);
            face.Edges.Add(edge);
            edge.Faces.Add(face);
        }
        return Append(face, faces);
    }

    /// <summary>Whether it is closed: each edge has a face on either side.</summary>
    public bool IsTwoManifold() => edges.TrueForAll(edge => edge.Faces.Count == 2);

    /// <summary>Each triangle gets vertices of its own.</summary>
    public HostMesh ToMesh() => faces.Count == 0 ? new() : PolygonUtil.ToMesh(faces);
}
