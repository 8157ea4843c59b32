using Orvane_Tools.Core;

namespace Library.Tests.Geometry;

public sealed class Math3DTests
{
    static readonly HostVector3 Up = HostVector3.UnitY;

    [Fact]
    public void Finds_the_closest_points()
    {
        HostVector3 start = default, end = new(2, 0, 0);
        Assert.Equal(end, Math3D.ClosestPointOnLineSegment(new(5, 1, 0), start, end));
        Assert.Equal(start, Math3D.ClosestPointOnLineSegment(new(-1, 1, 0), start, end));
        Assert.True(VectorUtil.IsNaN(Math3D.ClosestPointOnLineSegment(new(1, 1, 0), start, start)));
        Assert.Equal(start, Math3D.ClosestPointOnRay(new(-3, 1, 0), start, new(1, 0, 0)));
        Assert.Equal(new(-3, 0, 0), Math3D.ClosestPointOnLine(new(-3, 1, 0), start, new(1, 0, 0)));
        Assert.Equal(new(1, 0, 0.5f), Math3D.ClosestPointInAabb(new(5, -5, 0.5f), new(0), new(1)));
        Assert.Equal(new(1, 0, 1), Math3D.FurthestPositionInAabb(new(0.5f, 0.6f, 0), new(0), new(1)));
        Assert.Equal(new(2, 0, 0), Math3D.ClosestPointInSphere(new(4, 0, 0), new(1, 0, 0), 1));
        Assert.Equal(new(1.5f, 0, 0), Math3D.ClosestPointInSphere(new(1.5f, 0, 0), new(1, 0, 0), 1));
        Assert.False(Math3D.IsIntersectingSphereSphere(default, 1, new(2, 0, 0), 1));
    }

    /// <summary>Neighbouring triangles must not both claim a point on their common side.</summary>
    [Theory]
    [InlineData(0.25f, 0.25f, true)]
    [InlineData(0, 0, false)]
    [InlineData(1, 0, false)]
    [InlineData(0, 1, true)]
    [InlineData(0.5f, 0, false)]
    [InlineData(0.5f, 0.5f, true)]
    [InlineData(0, 0.5f, true)]
    [InlineData(0.6f, 0.6f, false)]
    public void Knows_what_lies_in_a_triangle(float x, float y, bool inside) =>
        Assert.Equal(inside, Math3D.IsPointInTriangle(default, new(1, 0, 0), new(0, 1, 0), new(x, y, 0)));

    [Fact]
    public void Rays_meet_planes_and_triangles()
    {
        var forward = HostVector3.UnitZ;
        Assert.True(Math3D.RayPlaneIntersection(-forward, forward, forward, default, out _));
        Assert.False(Math3D.RayPlaneIntersection(new(3, 0, -1), -forward, forward, default, out var behind));
        Assert.Equal(new(3, 0, 0), behind);
        Assert.False(Math3D.RayPlaneIntersection(-forward, Up, forward, default, out _));
        Assert.Equal(1.5f, Math3D.LinePlaneIntersection(default, new(0, 0, 2), new(0, 0, 5), 3));
        Assert.Null(Math3D.LinePlaneIntersection(default, Up, forward, 3));
        Assert.True(Math3D.RayTriangleIntersect(
            new(0.2f, 0.2f, -1), forward, default, new(1, 0, 0), new(0, 1, 0), out _));
        Assert.False(Math3D.RayTriangleIntersect(
            new(2, 0.2f, -1), forward, default, new(1, 0, 0), new(0, 1, 0), out _));
    }

    [Fact]
    public void Measures_bodies()
    {
        var cube = new HostMesh
        {
            vertices = [new(0, 0, 0), new(1, 0, 0), new(1, 1, 0), new(0, 1, 0),
                new(0, 0, 1), new(1, 0, 1), new(1, 1, 1), new(0, 1, 1)],
            triangles = [0, 2, 1, 0, 3, 2, 4, 5, 6, 4, 6, 7, 0, 1, 5, 0, 5, 4,
                2, 3, 7, 2, 7, 6, 1, 2, 6, 1, 6, 5, 3, 0, 4, 3, 4, 7],
        };
        Assert.Equal(1, Math3D.VolumeOfMesh(cube), 1e-6f);
        Assert.Equal(1, Math3D.VolumeOfMesh(cube.vertices, [.. cube.triangles.Reverse()]), 1e-6f);
        Assert.Equal(4 * MathF.PI / 3, Math3D.SphereSegmentVolumeClamped(-1, 5), 1e-6f);
        Assert.Equal(0, Math3D.SphereSegmentVolumeClamped(1, -5));
    }

    [Theory]
    [InlineData(0, 0, 1, 90, 0)]
    [InlineData(-1, 0, 0, 180, 0)]
    [InlineData(0, 1, 0, 0, 90)]
    [InlineData(0.6f, 0, -0.8f, -53.13f, 0)]
    public void Directions_become_angles_and_back(float x, float y, float z, float azimuth, float elevation)
    {
        var direction = new HostVector3(x, y, z);
        Math3D.CartesianToSpherical(direction, out float turned, out float raised, out float radius);
        Assert.Equal((azimuth, elevation, 1), (MathF.Round(turned, 2), MathF.Round(raised, 2), radius));
        Assert.True(HostVector3.Distance(direction, Math3D.SphericalToCartesian(turned, raised)) < 1e-6f);
    }

    [Theory]
    [InlineData(5, 10, new[] { 5f, 0, 10, 0, 10, 5 })]
    [InlineData(5, 100, new[] { 5f, 0, 10, 0, 10, 10 })]
    [InlineData(2, 3, new[] { 2f, 0, 5, 0 })]
    [InlineData(25, 1, new float[0])]
    [InlineData(5, -1, new float[0])]
    public void Cuts_a_part_out_of_a_line(float start, float size, float[] expected)
    {
        (HostVector3, HostVector3)[] line = [(new(0, 0, 0), Up), (new(10, 0, 0), Up), (new(10, 10, 0), Up)];
        var part = Math3D.PolylineSegment(line, start, size);
        Assert.Equal(expected, part.SelectMany(point => new[] { point.first.X, point.first.Y }));
        Assert.All(part, point => Assert.Equal(Up, point.second));
    }

    [Fact]
    public void Solves_equations()
    {
        Assert.Equal((2, 1, 2), (Math3D.SolveQuadratic(-3, 2, out float a, out float b), a, b));
        Assert.Equal((1, -1), (Math3D.SolveQuadratic(2, 1, out a, out _), a));
        Assert.Equal((0, float.NaN), (Math3D.SolveQuadratic(0, 1, out a, out _), a));
        Assert.Equal((1, 2, 2), (Math3D.SolveQuadratic(0, 2, -4, out a, out b), a, b));
        Assert.Equal(-1, Math3D.SolveQuadratic(0, 0, 0, out _, out _));
        Assert.Equal(0, Math3D.SolveQuadratic(0, 0, 1, out _, out _));
        Assert.Equal((2, -2, 2), (Math3D.SolveQuadratic(0, -4, out a, out b), a, b));
        // Nearly straight.
        Math3D.SolveQuadratic(1e-7f, 1, -1.3f, out _, out b);
        Assert.Equal(1.3f, b, 1e-5f);
    }

    [Theory]
    [InlineData(-6, 11, -6, new[] { 3f, 1, 2 })]
    [InlineData(-6, 9, -4, new[] { 4f, 1 })]
    [InlineData(-13, 40, -36, new[] { 9f, 2 })]
    [InlineData(1e5f, 1e5f, -1.3e5f, new[] { 0.745f, -99999, -1.745f })]
    [InlineData(1e6f, 0, 1, new[] { -1e6f })]
    [InlineData(5.37f, 9.6123f, 5.735339f, new[] { -1.7862f })]         // nearly three times the same
    [InlineData(0, 1, 2, new[] { -1f })]
    [InlineData(1, -2, 0, new[] { 0f, -2, 1 })]
    public void Solves_cubic_equations(float u, float v, float w, float[] roots)
    {
        int count = Math3D.SolveCubic(u, v, w, out float x1, out float x2, out float x3);
        Assert.Equal(roots, new[] { x1, x2, x3 }.Take(count).Select(root => MathF.Round(root, 4)));
    }
}
