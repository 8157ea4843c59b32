using System.Numerics;
using Orvane_Tools.Core;

namespace Library.Tests.Geometry;

public sealed class PolygonTests
{
    static readonly HostVector3[] Square = Flat(0, 0, 1, 0, 1, 1, 0, 1);
    static readonly HostVector3[] House = Flat(0, 0, 2, 0, 2, 2, 1, 3, 0, 2);
    static readonly HostVector3[] Bracket = Flat(0, 0, 2, 0, 2, 1, 1, 1, 1, 2, 0, 2);

    static HostVector3[] Flat(params float[] numbers) =>
        [.. numbers.Chunk(2).Select(pair => new HostVector3(pair[0], pair[1], 0))];

    [Fact]
    public void Knows_normals_and_angles()
    {
        var up = HostVector3.UnitZ;
        Assert.Equal(up, Math3D.PlanarPolygonNormal(Bracket));
        Assert.Equal(-up, Math3D.PlanarPolygonNormal([.. Square.Reverse()]));
        Assert.Equal(-4 / 6f, Math3D.ExactAveragedPolygonNormal(Bracket).Z, 1e-6f);
        Assert.Equal(90, Math3D.InnerAngle(Square[0], Square[1], Square[2], up), 1e-4f);
        Assert.Equal(270, Math3D.InnerAngle(Bracket[2], Bracket[3], Bracket[4], up), 1e-4f);
    }

    public static TheoryData<float[], bool> Outlines => new()
    {
        { [0, 0, 1, 0, 1, 1, 0, 1], true },
        { [0, 0, 1, 0, 2, 0, 2, 1], true },
        { [0, 0, 1, 0, 1, 1, 0, 1, 0, 0], true },
        { [0, 0, 2, 0, 2, 1, 1, 1, 1, 2, 0, 2], false },
        { [1, 1, 1, 2, 0, 2, 0, 0, 2, 0, 2, 1, 1, 1], false },
        { [0, 3, 2, -3, -3, 1, 3, 1, -2, -3], false },
    };

    [Theory]
    [MemberData(nameof(Outlines))]
    public void Knows_what_is_convex(float[] outline, bool convex) =>
        Assert.Equal(convex, Math3D.IsPolygonConvex(Flat(outline)));

    public static TheoryData<HostVector3[], int[]> Cuts => new()
    {
        { Square, [0, 1, 2, 0, 2, 3] },
        { Flat(0, 0, 1, -0.5f, 3, 0, 1, 0.5f), [0, 1, 3, 1, 2, 3] },
        { Flat(0, 0, 1, 10, 0, 5, -1, 10), [0, 1, 2, 0, 2, 3] },
        { House, [4, 0, 1, 4, 1, 2, 2, 3, 4] },
        { Bracket, [0, 1, 2, 0, 2, 3, 5, 0, 3, 3, 4, 5] },
        { Flat(0, 0, 1, 0), [] },
    };

    [Theory]
    [MemberData(nameof(Cuts))]
    public void Is_cut_into_triangles(HostVector3[] outline, int[] triangles) =>
        Assert.Equal(triangles, PolygonUtil.TriangulateWithCuttingEars(outline));

    [Fact]
    public void Is_not_cut_when_seen_from_behind() => Assert.Throws<ArgumentException>(
        () => PolygonUtil.TriangulateWithCuttingEars([.. House.Reverse()], HostVector3.UnitZ));

    [Fact]
    public void The_triangles_of_any_outline_cover_it()
    {
        var random = new Random(1);
        for (int i = 0; i < 2000; i++)
        {
            var outline = MakeOutline(random, 4 + i % 17);
            Assert.Equal(Math3D.PlanarPolygonArea(outline), AreaOfTriangles(outline), 0.1f);
        }
    }

    /// <summary>Cuts lead past other corners, which rounding puts a little beside them.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0.1f)]
    [InlineData(0.001f)]
    public void A_turned_outline_is_covered_only_once(float size)
    {
        var tiles = Flat(0, 1, 0, 0, 1, 0, 1, -1, 2, -1, 2, 0, 3, 0, 3, 1);
        for (int angle = 0; angle < 360; angle++)
        {
            var turn = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationZ(float.DegreesToRadians(angle));
            var outline = tiles.Select(corner => HostVector3.Transform(corner, turn)).ToArray();
            Assert.Equal(4, AreaOfTriangles(outline) / (size * size), 0.001f);
        }
    }

    static float AreaOfTriangles(HostVector3[] outline) =>
        PolygonUtil.TriangulateWithCuttingEars(outline)
            .Chunk(3)
            .Sum(corners => Math3D.TriangleArea(outline[corners[0]], outline[corners[1]], outline[corners[2]]));

    /// <summary>Random points; wherever two sides cross, the way between them is turned round.</summary>
    static HostVector3[] MakeOutline(Random random, int count)
    {
        var points = CollectionUtil.CreateArray(
            count, HostVector3.Zero, _ => new(random.NextSingle() * 100, random.NextSingle() * 100, 0));
        bool crosses = true;
        while (crosses)
        {
            crosses = false;
            for (int i = 0; i < count; i++)
            {
                for (int k = i + 2; k < count; k++)
                {
                    if (!Cross(points[i], points[i + 1], points[k], points[(k + 1) % count]))
                        continue;
                    Array.Reverse(points, i + 1, k - i);
                    crosses = true;
                }
            }
        }
        return points;
    }

    static bool Cross(HostVector3 a, HostVector3 b, HostVector3 c, HostVector3 d) =>
        Side(a, b, c) * Side(a, b, d) < 0 && Side(c, d, a) * Side(c, d, b) < 0;

    static float Side(HostVector3 a, HostVector3 b, HostVector3 c) => HostVector3.Cross(b - a, c - a).Z;

    [Fact]
    public void Merges_with_a_neighbour()
    {
        var polygon = new Polygon(Flat(0, 0, 2, 0, 2, 1, 2, 2, 0, 2));
        Assert.True(polygon.TryMerge(new(Flat(2, 2, 2, 1, 2, 0, 4, 0, 4, 2)), 1e-4f));
        Assert.Equal(Flat(0, 0, 2, 0, 4, 0, 4, 2, 2, 2, 0, 2), polygon);
        Assert.False(polygon.TryMerge(new(Flat(4, 2, 5, 2, 5, 3)), 1e-4f));
        Assert.False(polygon.TryMerge(polygon, 1e-4f));
        Assert.Equal(8, polygon.Area);
    }

    /// <summary>Whatever the order, nothing gets lost, not even while there is a hole in the middle.</summary>
    [Fact]
    public void Triangles_become_polygons_of_the_same_area()
    {
        var random = new Random(1);
        var points = Enumerable.Range(0, 16).Select(i => new HostVector3(i % 4, i / 4, 0)).ToArray();
        int[][] triangles =
        [
            .. from i in Enumerable.Range(0, 11)
               where i % 4 < 3
               from triangle in new int[][] { [i, i + 1, i + 5], [i, i + 5, i + 4] }
               select triangle,
        ];
        for (int i = 0; i < 500; i++)
        {
            random.Shuffle(triangles);
            for (int count = 1; count <= triangles.Length; count++)
            {
                int[] some = [.. triangles.Take(count).SelectMany(corners => corners)];
                var polygons = Polygon.PolygonizeTriangles(points, some);
                Assert.Equal(count / 2f, polygons.Sum(polygon => polygon.Area));
            }
        }
    }

    [Fact]
    public void Remembers_only_what_still_holds()
    {
        var polygon = new Polygon(Square);
        Assert.Equal((1, new(0.5f, 0.5f, 0), HostVector3.UnitZ), (polygon.Area, polygon.Center, polygon.Normal));
        polygon[1] = new(2, 0, 0);
        Assert.Equal(1.5f, polygon.Area);
        polygon.Flip();
        polygon.Translate(new(1, 0, 0));
        Assert.Equal((1.5f, new(1.75f, 0.5f, 0), -HostVector3.UnitZ), (polygon.Area, polygon.Center, polygon.Normal));
        polygon.RemoveVertexAt(0);
        Assert.Throws<InvalidOperationException>(() => polygon.RemoveVertexAt(0));
    }

    [Fact]
    public void Polygons_become_a_mesh()
    {
        var mesh = PolygonUtil.ToMesh([new Polygon(Square), new Polygon(House)]);
        Assert.Equal((15, 15), (mesh.vertices.Length, mesh.triangles.Length));
        Assert.Throws<ArgumentException>(() => PolygonUtil.ToMesh([]));
    }
}
