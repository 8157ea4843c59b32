using Orvane_Tools.Core;

namespace Library.Examples;

/// <summary>Parts of space: what lies in them?</summary>
public sealed class Volumes
{
    [Fact]
    public void A_lamp_shines_on_what_is_near()
    {
        var light = new Sphere(center: new(0, 3, 0), radius: 4);

        Assert.True(light.ContainsPoint(new(1, 1, 1)));
        Assert.False(light.ContainsPoint(new(5, 0, 0)));
    }

    [Fact]
    public void Volumes_can_be_put_together()
    {
        var room = new Aabb(center: new(0, 0, 0), size: new(10, 10, 10));
        var pillar = new Aabb(center: new(0, 0, 0), size: new(1, 10, 1));
        var free = new VolumeDifference<Aabb, Aabb>(room, pillar);

        Assert.True(free.ContainsPoint(new(3, 0, 0)));
        Assert.False(free.ContainsPoint(new(0, 2, 0)));
    }

    [Fact]
    public void A_plane_has_everything_behind_it()
    {
        var underWater = new VolumePlane(normal: new(0, 1, 0), point: new(0, -2, 0));

        Assert.True(underWater.ContainsPoint(new(7, -3, 7)));
    }
}
