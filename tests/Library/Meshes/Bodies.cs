using Orvane_Tools.Core;
using Orvane_Tools.Experimental;

namespace Library.Tests.Meshes;

/// <summary>Closed bodies whose triangles are seen counter-clockwise from outside.</summary>
static class Bodies
{
    static readonly HostVector2[] Square = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)];

    public static readonly HostMesh Cube = Prism(Square);

    public static readonly HostMesh TurnedCube = Prism([new(1, 0), new(2, 1), new(1, 2), new(0, 1)]);

    public static readonly HostMesh Angle = Prism([new(0, 0), new(2, 0), new(2, 1), new(1, 1), new(1, 2), new(0, 2)]);

    public static readonly HostMesh InsideOut = new()
    {
        vertices = Cube.vertices,
        triangles = [.. Cube.triangles.Reverse()],
    };

    public static readonly HostMesh FarCube = new()
    {
        vertices = [.. Cube.vertices.Select(corner => corner + new HostVector3(900.1f, 300.2f, 70.3f))],
        triangles = Cube.triangles,
    };

    static HostMesh Prism(HostVector2[] ground)
    {
        var mesh = new MeshBuilder();
        int count = ground.Length;
        int[] bottom = [.. ground.Select(corner => mesh.AddVertex(new(corner, 0)))];
        int[] top = [.. ground.Select(corner => mesh.AddVertex(new(corner, 1)))];
        for (int i = 0; i < count; i++)
            mesh.AddFace(bottom[i], bottom[(i + 1) % count], top[(i + 1) % count], top[i]);
        mesh.AddFace([.. bottom.Reverse()]);
        mesh.AddFace([.. top]);
        Assert.True(mesh.IsTwoManifold());
        return mesh.ToMesh();
    }
}
