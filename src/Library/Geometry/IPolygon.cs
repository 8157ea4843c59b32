namespace Orvane_Tools.Core;

/// <summary>An outline that can be cut into triangles.</summary>
public interface IPolygon<T>
{
    T this[int index] { get; }

    int VertexCount { get; }

    /// <summary>Adds the numbers of three vertices for each triangle.</summary>
    void Triangulate(List<int> triangles);
}
