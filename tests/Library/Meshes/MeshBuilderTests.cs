using Orvane_Tools.Experimental;

namespace Library.Tests.Meshes;

public sealed class MeshBuilderTests
{
    readonly MeshBuilder mesh = new();

    /// <summary>Row by row, as the corners of a grid are counted.</summary>
    void AddSquare()
    {
        foreach (var corner in new HostVector3[] { new(0, 0, 0), new(1, 0, 0), new(0, 1, 0), new(1, 1, 0) })
            mesh.AddVertex(corner);
    }

    [Fact]
    public void Neighbours_share_an_edge()
    {
        AddSquare();
        Assert.Equal(0, mesh.AddFace(0, 1, 2));
        Assert.Equal(1, mesh.AddFace(3, 2, 1));
        int[] again = [2, 0, 1];
        Assert.Equal(0, mesh.AddFace(again));
        Assert.Equal([0, 1, 2], again);
        Assert.Equal([1, 2, 3], mesh.GetFace(1));
        Assert.Equal((3, 4), (mesh.AddEdge(2, 3), mesh.AddEdge(3, 1)));
        Assert.Equal((1, 3), mesh.GetEdge(4));
        Assert.False(mesh.IsTwoManifold());
        Assert.Throws<ArgumentException>(() => mesh.AddFace(0, 1, 1));
        Assert.Throws<ArgumentException>(() => mesh.AddEdge(1, 1));
        Assert.Throws<ArgumentOutOfRangeException>(() => mesh.AddFace(0, 1, 4));
    }

    [Fact]
    public void A_face_keeps_its_outline_and_its_side()
    {
        AddSquare();
        mesh.AddFace(0, 1, 3, 2);
        Assert.Equal(-1, mesh.GetEdgeIndex(1, 2));
        var made = mesh.ToMesh();
        Assert.Equal(6, made.vertices.Length);
        for (int i = 0; i < 6; i += 3)
        {
            var (a, b, c) = (made.vertices[i], made.vertices[i + 1], made.vertices[i + 2]);
            Assert.Equal(new(0, 0, 1), HostVector3.Cross(b - a, c - a));
        }
    }

    [Fact]
    public void Nothing_that_is_used_goes_unless_its_users_go_too()
    {
        AddSquare();
        mesh.AddFace(0, 1, 2);
        mesh.AddFace(3, 2, 1);
        Assert.Throws<InvalidOperationException>(() => mesh.RemoveEdge(1, 2, cascade: false));
        Assert.Throws<InvalidOperationException>(() => mesh.RemoveVertex(0, cascade: false));
        mesh.RemoveVertex(0, cascade: true);
        Assert.Equal((0, -1), (mesh.GetVertexIndex(new(1, 0, 0)), mesh.GetVertexIndex(new(0, 0, 0))));
        Assert.Equal([0, 1, 2], mesh.GetFace(0));
        Assert.Throws<ArgumentOutOfRangeException>(() => mesh.GetFace(1));
        mesh.RemoveEdge(0, 1, cascade: true);
        Assert.Equal((-1, 1), (mesh.GetFaceIndex(0, 1, 2), mesh.GetEdgeIndex(0, 2)));
        Assert.Empty(mesh.ToMesh().vertices);
    }

    [Fact]
    public void A_place_that_cannot_be_changes_nothing()
    {
        Assert.Throws<ArgumentOutOfRangeException>(() => mesh.AddVertex(new(float.NaN, 0, 0)));
        Assert.Equal(0, mesh.AddVertex(new(0, 0, 0)));
    }
}
