using System.Numerics;
using Orvane_Tools.Core;

namespace Library.Tests.Interpolation;

public sealed class InterpolationTests
{
    static readonly Vector2[] Points = [new(0, 0), new(2, 4), new(1, 1)];

    [Theory]
    [InlineData(0.5f, 0.5f)]
    [InlineData(1, 1)]
    [InlineData(1.5f, 2.5f)]
    [InlineData(2, 4)]
    [InlineData(3, 4)]
    [InlineData(-1, 0)]
    [InlineData(float.NaN, 0)]
    public void Lines_lead_from_point_to_point(float t, float value)
    {
        using var lines = new LinearInterpolation(Points);
        Assert.Equal(value, lines.Eval(t));
    }

    [Fact]
    public void Both_polynomials_are_the_one_through_all_points()
    {
        static float Cubic(float x) => x * x * x - 2 * x + 3;
        Vector2[] points = [.. new[] { -1f, 2, 0, 1 }.Select(x => new Vector2(x, Cubic(x)))];
        using var weighed = new PolynomialInterpolation(points);
        using var multipliedOut = new PolynomialInterpolation2(points);
        foreach (float t in new[] { -2, 0.5f, 1, 3 })
        {
            Assert.Equal(Cubic(t), weighed.Eval(t), 1e-3f);
            Assert.Equal(Cubic(t), multipliedOut.Eval(t), 1e-3f);
        }
    }

    [Fact]
    public void Refuses_what_it_cannot_answer()
    {
        var lines = new LinearInterpolation(Points);
        lines.Dispose();
        lines.Dispose();
        Assert.Throws<ObjectDisposedException>(() => lines.Eval(1));
        Assert.Equal("dataPoints", Assert.Throws<ArgumentException>(() => new LinearInterpolation([])).ParamName);
        Assert.Throws<ArgumentException>(() => new PolynomialInterpolation([new(1, 1), new(1, 2)]));
    }
}
