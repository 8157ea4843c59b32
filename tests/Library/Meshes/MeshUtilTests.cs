using Orvane_Tools.Core;

namespace Library.Tests.Meshes;

public sealed class MeshUtilTests
{
    public static TheoryData<HostMesh, bool, bool> Kinds => new()
    {
        { Bodies.Cube, true, true },
        { Bodies.InsideOut, true, false },
        { Bodies.FarCube, true, true },
        { Bodies.TurnedCube, false, true },
        { Bodies.Angle, false, false },
        { new(), false, true },
    };

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Knows_boxes_and_dents(HostMesh mesh, bool isCuboid, bool isConvex)
    {
        Assert.Equal(isCuboid, MeshUtil.IsCuboid(mesh.vertices, mesh.triangles));
        Assert.Equal(isConvex, MeshUtil.IsConvex(mesh.vertices, mesh.triangles));
    }
}
