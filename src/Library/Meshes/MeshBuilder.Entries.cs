/*
 * Holds the linked records behind a mesh: vertices, edges and faces refer to one another, and each
 * kind is also listed in order of id. Append hands out the ids, IndexOf turns a record back into
 * its number, and Drop takes it off the list and gives it to a pool. Links from neighbours have to
 * be cut before Drop, since the pool may hand the same object out again.
 */
using Orvane_Tools.Core;
using Orvane_Tools.Pooling;

namespace Orvane_Tools.Experimental;

partial class MeshBuilder
{
    /// <summary>Part of a mesh. Later ones have greater ids, so each is found quickly in its list.</summary>
    abstract class Entry : IComparable<Entry>, IReusable
    {
        public uint Id;

        public int CompareTo(Entry? other) => other is null ? 1 : Id.CompareTo(other.Id);

        public abstract void Reuse();
    }

    sealed class VertexEntry : Entry
    {
        public readonly List<EdgeEntry> Edges = [];
        public readonly List<FaceEntry> Faces = [];
        public HostVector3 Vertex;

        /// <summary>
        /// Empties the lists but keeps their memory; Vertex stays as it was until AddVertex
        /// overwrites it.
        /// </summary>
        public override void Reuse()
        {
            Edges.Clear();
            Faces.Clear();
        }
    }

    sealed class EdgeEntry : Entry
    {
        public readonly List<FaceEntry> Faces = [];

        /// <summary>The older end, then the other one.</summary>
        public VertexEntry V0 = null!;
        public VertexEntry V1 = null!;

        public override void Reuse()
        {
            Faces.Clear();
            V0 = V1 = null!;
        }
    }

    sealed class FaceEntry : Entry, IPolygon<HostVector3>
    {
        public readonly List<EdgeEntry> Edges = [];

        /// <summary>Along the outline.</summary>
        public readonly List<VertexEntry> Vertices = [];

        public HostVector3 this[int index] => Vertices[index].Vertex;

        public int VertexCount => Vertices.Count;

        public void Triangulate(List<int> triangles) =>
            PolygonUtil.TriangulateWithCuttingEars([.. Vertices.Select(vertex => vertex.Vertex)], triangles);

        public override void Reuse()
        {
            Edges.Clear();
            Vertices.Clear();
        }
    }

    static int Append<T>(T entry, List<T> entries) where T : Entry
    {
        // One more than the last id keeps the list sorted after removals too: behind ids 1, 2 and
        // 5 comes 6, though its number is 3.
        entry.Id = entries.Count == 0 ? 1 : entries[^1].Id + 1;
        entries.Add(entry);
        return entries.Count - 1;
    }

    /// <summary>
    /// Compares ids alone, so the entry must belong to this very list; one with the same id from
    /// another mesh would match as well.
    /// </summary>
    static int IndexOf<T>(T? entry, List<T> entries) where T : Entry =>
        entry is null ? -1 : entries.BinarySearch(entry);

    static void Drop<T>(T entry, List<T> entries, Pool<T> pool) where T : Entry, new()
    {
        entries.RemoveAt(IndexOf(entry, entries));
        pool.Put(entry);
    }
}
