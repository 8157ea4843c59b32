namespace Orvane_Tools.Core;

/// <summary>Tells what kind of body a mesh is. Seen from outside, triangles run counter-clockwise.</summary>
public static class MeshUtil
{
    /// <summary>Whether it has no dents: no corner is in front of any triangle, not even by a rounding error.</summary>
    public static bool IsConvex(IReadOnlyList<HostVector3> vertices, IReadOnlyList<int> triangles)
    {
        for (int i = 0; i < triangles.Count; i += 3)
        {
            var (a, b, c) = (vertices[triangles[i]], vertices[triangles[i + 1]], vertices[triangles[i + 2]]);
            var plane = new HostPlane(HostVector3.Cross(b - a, c - a), a);
            if (vertices.Any(vertex => plane.GetDistanceToPoint(vertex) > 0))
                return false;
        }
        return true;
    }

    /// <summary>Whether it fills the box around it, whose sides follow the axes, but for a small part.</summary>
    public static bool IsCuboid(
        IReadOnlyList<HostVector3> vertices, IReadOnlyList<int> triangles, float precision = 0.01f)
    {
        var size = VectorUtil.Bounds(vertices).size;
        float filled = Math3D.VolumeOfMesh(vertices, triangles) / (size.X * size.Y * size.Z);
        return MathF.Abs(1 - filled) < MathF.Abs(precision);
    }
}
