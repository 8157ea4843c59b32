using Orvane_Tools.Core;

namespace Library.Examples;

/// <summary>Places and directions in double precision.</summary>
public sealed class Vectors
{
    [Fact]
    public void A_place_between_two_others()
    {
        Vector3d home = new(0, 0, 0), school = new(300, 400, 0);

        Assert.Equal(500, Vector3d.Distance(home, school));
        Assert.Equal(new Vector3d(150, 200, 0), Vector3d.Lerp(home, school, 0.5));
    }

    [Fact]
    public void The_angle_between_two_directions()
    {
        double angle = Vector2d.Angle(new(1, 0), new(5, 5));

        Assert.Equal(45, double.RadiansToDegrees(angle), precision: 9);
    }

    [Fact]
    public void As_many_numbers_as_one_likes()
    {
        var monday = new VectorNd([3, 0, 2, 5, 1]);
        var tuesday = new VectorNd([1, 4, 0, 0, 2]);

        Assert.Equal("VectorNd[4, 4, 2, 5, 3]", $"{monday + tuesday}");
    }
}
