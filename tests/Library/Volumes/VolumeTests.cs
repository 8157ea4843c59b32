using Orvane_Tools.Core;

namespace Library.Tests.Volumes;

public sealed class VolumeTests
{
    static readonly Aabb Box = new(new(0, 0, 0), new(-2, 2, 2));
    static readonly Sphere Ball = new(new(0, 0, 0), 1);
    static readonly VolumePlane Ground = new(new(0, 1, 0), 0f);
    static readonly Sphere Core = new(new(0, 0, 0), 0.5f);

    public static TheoryData<IVolume, HostVector3, HostVector3, bool, bool> Boxes => new()
    {
        { Box, new(1, 1, 1), new(2, 2, 2), true, false },
        { Box, new(-1, -1, -1), new(1, 1, 1), true, true },
        { Ball, new(1, 0, 0), new(2, 1, 1), true, false },
        { Ball, new(-0.5f), new(0.5f), true, true },
        { Ball, new(-0.6f), new(0.6f), true, false },
        { Ground, new(-1, -1, -1), new(1, 1, 1), true, false },
        { Ground, new(-1, -3, -1), new(1, -1, 1), true, true },
        { Ground, new(-1, 1, -1), new(1, 3, 1), false, false },
        { new VolumeInverse<Sphere>(Ball), new(-0.5f), new(0.5f), false, false },
        { new VolumeInverse<Sphere>(Ball), new(-0.6f), new(0.6f), true, false },
        { new VolumeDifference<Aabb, Sphere>(Box, Core), new(-0.1f), new(0.1f), false, false },
        { new VolumeDifference<Aabb, Sphere>(Box, Core), new(0.6f), new(0.9f), true, true },
        { new VolumeUnion<Sphere, VolumeEmpty>(Ball, default), new(-0.5f), new(0.5f), true, true },
        { new VolumeIntersection<Sphere, VolumeEmpty>(Ball, default), new(-0.5f), new(0.5f), false, false },
    };

    [Theory]
    [MemberData(nameof(Boxes))]
    public void Answers_about_boxes(
        IVolume volume, HostVector3 start, HostVector3 end, bool intersects, bool contains)
    {
        Assert.Equal(intersects, volume.IntersectsAabb(start, end));
        Assert.Equal(contains, volume.ContainsAabb(start, end));
    }

    /// <summary>Collections skip or take whole boxes of points because of these answers.</summary>
    [Fact]
    public void Never_contradicts_itself_about_a_box_and_its_points()
    {
        var random = new Random(1);
        HostVector3 Somewhere() => new(random.Next(-8, 9) / 4f, random.Next(-8, 9) / 4f, random.Next(-8, 9) / 4f);
        for (int i = 0; i < 20_000; i++)
        {
            var plane = new VolumePlane(Somewhere(), Somewhere());
            IVolume[] volumes =
            [
                new Aabb(Somewhere(), Somewhere()), new Sphere(Somewhere(), 1), plane,
                new VolumeUnion<VolumePlane, Sphere>(plane, Ball),
                new VolumeDifference<Sphere, VolumePlane>(Ball, plane),
                new VolumeIntersection<VolumeInverse<Sphere>, VolumePlane>(new(Core), plane),
            ];
            var (a, b) = (Somewhere(), Somewhere());
            var (start, end) = (HostVector3.Min(a, b), HostVector3.Max(a, b));
            var point = HostVector3.Clamp(Somewhere(), start, end);
            foreach (var volume in volumes)
            {
                Assert.True(volume.ContainsPoint(point) || !volume.ContainsAabb(start, end), $"{volume} {point}");
                Assert.True(!volume.ContainsPoint(point) || volume.IntersectsAabb(start, end), $"{volume} {point}");
            }
        }
    }

    [Fact]
    public void A_plane_survives_the_way_there_and_back()
    {
        var plane = new HostPlane(new(0, 1, 0), 2);
        VolumePlane volume = plane;
        Assert.Equal(plane, (HostPlane)volume);
        HostPlane through = new VolumePlane(new(0, 2, 0), new HostVector3(0, 3, 0));
        Assert.Equal(new(new(0, 1, 0), -3), through);
    }
}
