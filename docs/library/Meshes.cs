using Orvane_Tools.Core;
using Orvane_Tools.Experimental;

namespace Library.Examples;

/// <summary>Bodies, put together from corners and faces.</summary>
public sealed class Meshes
{
    [Fact]
    public void A_pyramid_is_built()
    {
        var pyramid = new MeshBuilder();
        int a = pyramid.AddVertex(new(0, 0, 0));
        int b = pyramid.AddVertex(new(2, 0, 0));
        int c = pyramid.AddVertex(new(2, 2, 0));
        int d = pyramid.AddVertex(new(0, 2, 0));
        int top = pyramid.AddVertex(new(1, 1, 3));

        // Seen from outside, corners run counter-clockwise.
        pyramid.AddFace(d, c, b, a);
        pyramid.AddFace(a, b, top);
        pyramid.AddFace(b, c, top);
        pyramid.AddFace(c, d, top);
        Assert.False(pyramid.IsTwoManifold());
        pyramid.AddFace(d, a, top);
        Assert.True(pyramid.IsTwoManifold());

        HostMesh mesh = pyramid.ToMesh();
        Assert.Equal(4, Math3D.VolumeOfMesh(mesh), tolerance: 1e-5f);
        Assert.False(MeshUtil.IsCuboid(mesh.vertices, mesh.triangles));
        Assert.True(MeshUtil.IsConvex(mesh.vertices, mesh.triangles));
    }

    [Fact]
    public void Corners_at_the_same_place_are_one()
    {
        var mesh = new MeshBuilder(maxDistanceForVertexEquality: 0.1f);

        Assert.Equal(mesh.AddVertex(new(1, 0, 0)), mesh.AddVertex(new(1.05f, 0, 0)));
    }
}
