namespace Orvane_Tools.Core;

/// <summary>A body made of triangles. It may have parts, so that each can be painted with something else.</summary>
public sealed class HostMesh
{
    readonly List<int[]> parts = [[]];

    public string name = "";
    public HostVector3[] vertices = [];

    /// <summary>Three numbers of vertices for each triangle of all parts. Setting them leaves one part.</summary>
    public int[] triangles
    {
        get => [.. parts.SelectMany(part => part)];
        set
        {
            parts.Clear();
            parts.Add(value);
        }
    }

    public int subMeshCount => parts.Count;

    public int[] GetTriangles(int subMesh) => parts[subMesh];

    public void AddSubMesh(int[] triangles) => parts.Add(triangles);

    public HostBounds bounds => VectorUtil.Bounds(vertices);
}
