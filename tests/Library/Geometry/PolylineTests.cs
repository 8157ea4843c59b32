using Orvane_Tools.Core;

namespace Library.Tests.Geometry;

public sealed class PolylineTests
{
    static readonly HostVector3[] Corner = [new(0, 0, 0), new(10, 0, 0), new(10, 10, 0)];

    [Fact]
    public void Finds_places_on_a_line_of_points()
    {
        var line = new LinearPolyline(Corner);
        Assert.Equal(new(10, 5, 0), line.GetPoint(15));
        Assert.Equal(new(10, 10, 0), line.GetPoint(20));
        Assert.Equal(new(0, 1, 0), line.GetTangent(15));
        Assert.Equal(15, line.ClosestPosition(new(12, 5, 0)));
        Assert.Equal(new(5, 0, 0), line.ClosestPoint(new(5, 5, 0)));
        Assert.Throws<ArgumentOutOfRangeException>(() => line.GetPoint(20.001f));
        Assert.Throws<InvalidOperationException>(() => new LinearPolyline().GetPoint(0));
    }

    [Fact]
    public void The_closest_position_is_never_beyond_the_end()
    {
        var line = new LinearPolyline(new(0, 0, 0), new(0, 3, 0), new(1, 8, 0));
        Assert.Equal(line.Length, line.ClosestPosition(new(2, 13, 0)));
    }

    [Fact]
    public void Knows_its_length_after_every_change()
    {
        var random = new Random(1);
        var line = new LinearPolyline();
        for (int i = 0; i < 2000; i++)
        {
            var point = new HostVector3(random.Next(100), random.Next(100), 0);
            int index = random.Next(line.Count + 1);
            switch (random.Next(5))
            {
                case 0 when index < line.Count:
                    line.RemoveAt(index);
                    break;
                case 1 when index < line.Count:
                    line[index] = point;
                    break;
                case 2:
                    line.Add(point);
                    break;
                default:
                    line.Insert(index, point);
                    break;
            }
            Assert.Equal(new LinearPolyline(line.ToArray()).Length, line.Length);
        }
        Assert.Throws<ArgumentOutOfRangeException>(() => line.RemoveAt(line.Count));
        Assert.Equal(new LinearPolyline(line.ToArray()).Length, line.Length);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void A_point_may_occur_twice_in_a_row(int doubled)
    {
        HostVector3[] points = [.. Corner[..doubled], .. Corner[doubled..].Prepend(Corner[doubled])];
        foreach (var way in new IPolyline[] { new LinearPolyline(points), new CatmullRomSpline(points) })
        {
            Assert.Equal((Corner[0], Corner[^1]), (way.GetPoint(0), way.GetPoint(way.Length)));
            Assert.Equal(Corner, Corner.Select(way.ClosestPoint));
            Assert.Equal(way.Length, way.ClosestPosition(new(10, 20, 0)), 1e-4f);
        }
        Assert.Equal(Corner[1], new LinearPolyline(Corner[1], Corner[1]).GetPoint(0));
    }

    [Fact]
    public void A_segment_ends_at_its_ends()
    {
        var segment = new LineSegment(new(0, 0, 0), new(10, 0, 0));
        Assert.Equal([4, 0, 10], new[] { 4f, -4, 40 }.Select(x => segment.ClosestPosition(new(x, 3, 0))));
        Assert.Equal(new(2.5f, 0, 0), segment.GetPoint(2.5f));
        Assert.Throws<ArgumentOutOfRangeException>(() => segment.GetPoint(10.5f));
        Assert.Equal(9, PolylineUtil.SqrDistance(segment, new(5, 3, 0)));
    }

    [Fact]
    public void A_spline_through_two_points_is_straight()
    {
        var spline = new CatmullRomSpline([new(0, 0, 0), new(10, 0, 0)]);
        Assert.Equal(10, spline.Length, 1e-5f);
        Assert.Equal(new(5, 0, 0), spline.GetPoint(5));
        Assert.Equal(new(10, 0, 0), spline.GetTangent(5));
        Assert.Equal(0, spline.GetCurvature(5));
        spline.Tension = 0;
        Assert.Equal(HostVector3.Zero, spline.GetTangent(0));
        Assert.Equal(new(5, 0, 0), spline.GetPoint(5));
    }

    [Fact]
    public void A_spline_whose_points_moved_is_like_a_new_one()
    {
        var random = new Random(1);
        HostVector3 Somewhere() => new(random.NextSingle() * 10, random.NextSingle() * 10, random.NextSingle() * 10);
        var points = CollectionUtil.CreateArray(8, Somewhere(), _ => Somewhere());
        var spline = new CatmullRomSpline(points);
        float before = spline.Length;
        for (int i = 0; i < points.Length; i++)
        {
            points[i] = spline[i] = Somewhere();
            var fresh = new CatmullRomSpline(points);
            Assert.Equal(fresh.Length, spline.Length);
            Assert.Equal(fresh.Tangents, spline.Tangents);
            Assert.Equal(fresh.SegmentLengths, spline.SegmentLengths);
            var place = spline.GetPoint(spline.Length * 0.7f);
            Assert.True(PolylineUtil.Distance(fresh, place) < 0.05f);
        }
        Assert.NotEqual(before, spline.Length);
    }
}
