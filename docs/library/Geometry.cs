using Orvane_Tools.Core;

namespace Library.Examples;

/// <summary>Distances and hits, ways through points, polygons.</summary>
public sealed class Geometry
{
    [Fact]
    public void A_ray_hits_a_triangle()
    {
        bool hits = Math3D.RayTriangleIntersect(
            orig: new(1, 5, 1), dir: new(0, -1, 0), new(0, 0, 0), new(0, 0, 4), new(4, 0, 0), out var hit);

        Assert.True(hits);
        Assert.Equal(new(1, 0, 1), hit);
    }

    [Fact]
    public void Somebody_walks_along_a_path()
    {
        var path = new LinearPolyline { new(0, 0, 0), new(10, 0, 0), new(10, 0, 10) };

        Assert.Equal(20, path.Length);
        Assert.Equal(new(10, 0, 5), path.GetPoint(15));
        Assert.Equal(15, path.ClosestPosition(new(12, 0, 5)));
    }

    [Fact]
    public void A_camera_flies_smoothly_past_its_marks()
    {
        var flight = new CatmullRomSpline([new(0, 0, 0), new(5, 2, 0), new(10, 0, 0)]);
        var halfway = flight.GetPoint(flight.Length / 2);

        Assert.Equal(0, HostVector3.Distance(halfway, new(5, 2, 0)), tolerance: 0.01f);
    }

    [Fact]
    public void A_floor_plan_becomes_triangles()
    {
        var room = new Polygon([new(0, 0, 0), new(4, 0, 0), new(4, 2, 0), new(2, 2, 0), new(2, 4, 0), new(0, 4, 0)]);
        HostMesh floor = PolygonUtil.ToMesh([room]);

        Assert.Equal(12, room.Area);
        Assert.Equal(4, floor.triangles.Length / 3);
    }

    [Fact]
    public void Neighbours_become_one()
    {
        var left = new Polygon([new(0, 0, 0), new(1, 0, 0), new(1, 1, 0), new(0, 1, 0)]);
        var right = new Polygon([new(1, 0, 0), new(2, 0, 0), new(2, 1, 0), new(1, 1, 0)]);

        Assert.True(left.TryMerge(right, maxError: 0.001f));
        left.SimplifyShape();
        Assert.Equal((2, 4), (left.Area, left.VertexCount));
    }
}
