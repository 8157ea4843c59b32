/*
 * Takes vertices, edges and faces out of the mesh and keeps the links between the rest consistent.
 * The public methods look up an entry by number, place or corners and pass it to an internal
 * method. These call each other downwards, from vertex to edge to face, so that whatever depends
 * on an entry is gone before it. Each unlinks its entry from the neighbours first and calls Drop
 * last.
 */
namespace Orvane_Tools.Experimental;

// With "cascade" everything goes that uses what is removed; without it, whatever is still used stays, with an error.
partial class MeshBuilder
{
    public void RemoveVertex(int index, bool cascade) => RemoveVertexInternal(vertices[index], cascade);

    public void RemoveVertex(HostVector3 vertex, bool cascade)
    {
        var entry = FindVertexEntry(vertex) ?? throw new ArgumentException(
            "The mesh doesn't have a vertex that is equal to the provided vertex.", nameof(vertex));
        RemoveVertexInternal(entry, cascade);
    }

    void RemoveVertexInternal(VertexEntry vertex, bool cascade)
    {
        // Checked before anything changes, so a refused call leaves the mesh as it was. Looking at
        // edges is enough, because AddOutline gives each corner of a face its edges.
        if (!cascade && vertex.Edges.Count > 0)
            throw new InvalidOperationException("The vertex is still part of some edges.");
        // Each call takes the edge out of this same list, which ends the loop; a foreach would
        // fail on the changed list.
        while (vertex.Edges.Count > 0)
            RemoveEdgeInternal(vertex.Edges[^1], cascade);
        // Has to come before Drop, after which the pool may hand out the entry for another
        // position.
        spatialTree.Remove(vertex, vertex.Vertex);
        Drop(vertex, vertices, VertexPool);
    }

    public void RemoveEdge(int index, bool cascade) => RemoveEdgeInternal(edges[index], cascade);

    public void RemoveEdge(int v0, int v1, bool cascade)
    {
        // The order of the ends doesn't matter, and two equal numbers find nothing, so they end in
        // this exception too.
        var edge = FindEdgeEntry(vertices[v0], vertices[v1]) ??
            throw new ArgumentException("No edge between vertices v0 and v1 exists.");
        RemoveEdgeInternal(edge, cascade);
    }

    void RemoveEdgeInternal(EdgeEntry edge, bool cascade)
    {
        if (!cascade && edge.Faces.Count > 0)
            throw new InvalidOperationException("Some faces still depend on this edge.");
        // Removing an edge that two triangles share takes both triangles but leaves their other
        // four edges.
        while (edge.Faces.Count > 0)
            RemoveFaceInternal(edge.Faces[^1]);
        edge.V0.Edges.Remove(edge);
        edge.V1.Edges.Remove(edge);
        Drop(edge, edges, EdgePool);
    }

    /// <summary>Its edges stay.</summary>
    public void RemoveFace(int index) => RemoveFaceInternal(faces[index]);

    /// <inheritdoc cref="RemoveFace(int)"/>
    public void RemoveFace(int v0, int v1, int v2) => RemoveFaceInternal(FindFaceEntry([v0, v1, v2]) ??
        throw new ArgumentException("No faces between vertices v0, v1 and v2 exists."));

    /// <inheritdoc cref="RemoveFace(int)"/>
    public void RemoveFace(int v0, int v1, int v2, int v3) => RemoveFaceInternal(FindFaceEntry([v0, v1, v2, v3]) ??
        throw new ArgumentException("No faces between vertices v0, v1, v2 and v3 exists."));

    /// <inheritdoc cref="RemoveFace(int)"/>
    /// <param name="vertexIndices">They are sorted afterwards.</param>
    public void RemoveFace(params int[] vertexIndices) => RemoveFaceInternal(FindFaceEntry(vertexIndices) ??
        throw new ArgumentException("No faces between the given vertices exists."));

    void RemoveFaceInternal(FaceEntry face)
    {
        // Both kinds of link must go: FindFaceEntry searches the faces of a vertex, and
        // IsTwoManifold counts those of an edge.
        foreach (var vertex in face.Vertices)
            vertex.Faces.Remove(face);
        foreach (var edge in face.Edges)
            edge.Faces.Remove(face);
        Drop(face, faces, FacePool);
    }
}
