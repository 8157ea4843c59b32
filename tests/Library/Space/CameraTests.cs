/*
 * Checks where a helper puts things so that the camera just doesn't see them, measured against the
 * camera's own planes and rays.
 */
using Orvane_Tools.Core;

namespace Library.Tests.Space;

public sealed class CameraTests
{
    readonly HostCamera camera = new() { position = new(3, 1, 0), forward = new(1, 0, 1), pixelWidth = 400 };

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    [InlineData(1, 1)]
    [InlineData(0.5f, 0)]
    [InlineData(0.5f, 1)]
    public void Something_large_at_the_edge_is_out_of_view(float horizontal, float vertical)
    {
        var size = new HostVector3(8, 8, 8);
        var place = CameraUtil.GetPointOutsideFrustum(camera, size, 20, horizontal, vertical);
        // Being beyond one plane is enough. A box of size 8 reaches at least 4 from its centre
        // towards any plane, so -3 leaves room for rounding.
        Assert.Contains(camera.GetFrustumPlanes()[..4], plane => plane.GetDistanceToPoint(place) < -3);
    }

    [Fact]
    public void Positions_beyond_the_edge_count_as_the_edge()
    {
        var edge = CameraUtil.GetPointOutsideFrustum(camera, default, 5, 0, 1);
        // -3 counts as 0 and 7 as 1.
        Assert.Equal(edge, CameraUtil.GetPointOutsideFrustum(camera, default, 5, -3, 7));
        Assert.Equal(camera.ScreenPointToRay(new(0, camera.pixelHeight - 1)).GetPoint(5), edge);
    }
}
