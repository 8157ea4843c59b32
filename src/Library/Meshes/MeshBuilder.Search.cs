using Orvane_Tools.Core;

namespace Orvane_Tools.Experimental;

partial class MeshBuilder
{
    public HostVector3 GetVertex(int index) => vertices[index].Vertex;

    /// <summary>−1 if there is none at this place.</summary>
    public int GetVertexIndex(HostVector3 vertex) => IndexOf(FindVertexEntry(vertex), vertices);

    /// <summary>The numbers of its ends, the lower one first.</summary>
    public (int v0, int v1) GetEdge(int index) =>
        (IndexOf(edges[index].V0, vertices), IndexOf(edges[index].V1, vertices));

    /// <summary>−1 if there is none between them.</summary>
    public int GetEdgeIndex(int v0, int v1) => IndexOf(FindEdgeEntry(vertices[v0], vertices[v1]), edges);

    /// <summary>The numbers of its vertices, the lowest first.</summary>
    public int[] GetFace(int index) => [.. faces[index].Vertices.Select(vertex => IndexOf(vertex, vertices)).Order()];

    /// <summary>−1 if no face has just these vertices.</summary>
    public int GetFaceIndex(int v0, int v1, int v2) => IndexOf(FindFaceEntry([v0, v1, v2]), faces);

    /// <inheritdoc cref="GetFaceIndex(int, int, int)"/>
    public int GetFaceIndex(int v0, int v1, int v2, int v3) => IndexOf(FindFaceEntry([v0, v1, v2, v3]), faces);

    /// <inheritdoc cref="GetFaceIndex(int, int, int)"/>
    /// <param name="vertexIndices">They are sorted afterwards.</param>
    public int GetFaceIndex(params int[] vertexIndices) => IndexOf(FindFaceEntry(vertexIndices), faces);

    VertexEntry? FindVertexEntry(HostVector3 vertex) =>
        spatialTree.ShapeCast(new Sphere(vertex, maxDistForVertEq)).FirstOrDefault();

    static EdgeEntry? FindEdgeEntry(VertexEntry v0, VertexEntry v1) =>
        v0 == v1 ? null : v0.Edges.Find(edge => edge.V0 == v1 || edge.V1 == v1);

    FaceEntry? FindFaceEntry(Span<int> wanted)
    {
        if (wanted.Length < 3)
            throw new ArgumentException("A face needs at least 3 vertices.");
        wanted.Sort();
        for (int i = 1; i < wanted.Length; i++)
        {
            if (wanted[i] == wanted[i - 1])
                throw new ArgumentException("A face cannot have duplicate vertices.");
        }
        foreach (var face in vertices[wanted[0]].Faces)
        {
            if (face.VertexCount == wanted.Length && HasAll(face, wanted))
                return face;
        }
        return null;
    }

    bool HasAll(FaceEntry face, ReadOnlySpan<int> wanted)
    {
        foreach (int index in wanted)
        {
            if (!face.Vertices.Contains(vertices[index]))
                return false;
        }
        return true;
    }
}
