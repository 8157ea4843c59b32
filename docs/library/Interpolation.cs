using Orvane_Tools.Core;

namespace Library.Examples;

/// <summary>Values between those that are known.</summary>
public sealed class Interpolation
{
    [Fact]
    public void Straight_from_point_to_point()
    {
        using var price = new LinearInterpolation([new(1, 10), new(11, 30)]);

        Assert.Equal(20, price.Eval(6));
        Assert.Equal(30, price.Eval(50));
    }

    [Fact]
    public void Three_points_make_a_parabola()
    {
        using var square = new PolynomialInterpolation([new(0, 0), new(1, 1), new(2, 4)]);

        Assert.Equal(9, square.Eval(3), 1e-4f);
    }
}
