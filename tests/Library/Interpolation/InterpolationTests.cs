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

    [Theory]
    [InlineData(15)]
    [InlineData(20)]
    public void Many_points_make_a_polynomial_too(int count)
    {
        Vector2[] points = [.. Enumerable.Range(0, count).Select(x => new Vector2(x, MathF.Sin(x / 5f)))];
        using var weighed = new PolynomialInterpolation(points);
        using var multipliedOut = new PolynomialInterpolation2(points);
        for (float t = 0.25f; t < count - 1; t++)
        {
            Assert.Equal(MathF.Sin(t / 5), weighed.Eval(t), 1e-3f);
            Assert.Equal(MathF.Sin(t / 5), multipliedOut.Eval(t), 1e-3f);
        }
    }

    /// <summary>Points that get closer to each other at both ends, as it takes for so many.</summary>
    [Fact]
    public void Hundreds_of_points_give_numbers()
    {
        var points = Enumerable.Range(0, 300)
            .Select(i => 500 - 500 * MathF.Cos((i + 0.5f) * MathF.PI / 300))
            .Select(x => new Vector2(x, MathF.Sin(x / 50)));
        using var weighed = new PolynomialInterpolation([.. points]);
        Assert.Equal(MathF.Sin(7), weighed.Eval(350), 1e-3f);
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
