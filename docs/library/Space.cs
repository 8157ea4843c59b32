using Orvane_Tools.Core;

namespace Library.Examples;

/// <summary>Boxes, planes, rays and cameras.</summary>
public sealed class Space
{
    [Fact]
    public void A_box_grows_around_what_it_must_hold()
    {
        var room = new HostBounds(center: new(0, 0, 0), size: new(2, 2, 2));
        room.Encapsulate(new(5, 0, 0));

        Assert.True(room.Contains(new(5, 1, -1)));
        Assert.Equal(4, room.SqrDistance(new(7, 0, 0)));
    }

    [Fact]
    public void A_ray_reaches_a_plane()
    {
        var floor = new HostPlane(normal: new(0, 1, 0), point: new(0, -3, 0));
        var down = new HostRay(origin: new(1, 0, 1), direction: new(0, -1, 0));

        Assert.Equal(0, floor.GetDistanceToPoint(down.GetPoint(3)));
    }

    [Fact]
    public void A_ship_waits_just_outside_the_picture()
    {
        var camera = new HostCamera { position = new(0, 0, -10), pixelWidth = 800, pixelHeight = 800 };
        var place = CameraUtil.GetPointOutsideFrustum(
            camera, size: new(2, 1, 1), distance: 10, horizontalPosition: 0, verticalPosition: 0.5f);
        var leftEdge = camera.GetFrustumPlanes()[0];

        Assert.True(leftEdge.GetDistanceToPoint(place) < -1);
    }
}
