using System.Globalization;
using Orvane_Tools.Core;

namespace Library.Tests.Numerics;

public sealed class CommonUtilTests
{
    [Theory]
    [InlineData(1, 1 + 9e-10, true)]
    [InlineData(0, 2e-9, false)]
    [InlineData(double.PositiveInfinity, double.PositiveInfinity, true)]
    [InlineData(double.PositiveInfinity, double.NegativeInfinity, false)]
    [InlineData(double.PositiveInfinity, double.MaxValue, false)]
    [InlineData(double.NaN, double.NaN, false)]
    public void Equal_within_a_tolerance(double a, double b, bool equal) =>
        Assert.Equal(equal, CommonUtil.Equals(a, b));

    [Theory]
    [InlineData(999, "999")]
    [InlineData(1000, "1e3")]
    [InlineData(15000, "2e4")]
    [InlineData(int.MinValue, "-2147483648")]
    [InlineData(2.5, "2.5")]
    [InlineData(999.99999, "1000")]
    [InlineData(-12345.0, "-1.2345e4")]
    [InlineData(123456f, "1.2346e5")]
    [InlineData(double.NaN, "NaN")]
    public void Numbers_as_short_texts(object number, string text)
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Assert.Equal(text, number switch
        {
            int whole => CommonUtil.NumberString(whole),
            float single => CommonUtil.NumberString(single),
            _ => CommonUtil.NumberString((double)number),
        });
    }

    [Theory]
    [InlineData(-1, 5, 4)]
    [InlineData(7, 5, 2)]
    [InlineData(5, 0, 5)]
    [InlineData(-5, -3, -5)]
    [InlineData(int.MinValue, -1, 0)]
    public void Rest_of_a_division(int x, int m, int rest) => Assert.Equal(rest, CommonUtil.Mod(x, m));

    /// <summary>Stored hashes depend on these very numbers.</summary>
    [Fact]
    public void Hashes()
    {
        int start = unchecked((int)2166136261);
        Assert.Equal(start, CommonUtil.HashCode(Array.Empty<float>()));
        Assert.Equal(unchecked(start * 16777619) ^ 999983, CommonUtil.HashCode(new object?[] { null }));
        Assert.Equal(CommonUtil.HashCode(1, 2, 3, 4), CommonUtil.HashCode(Enumerable.Range(1, 4)));
        Assert.Equal(CommonUtil.HashCode([0.0f]), CommonUtil.HashCode([-0.0f]));
    }

    [Fact]
    public void Five_variables_in_order()
    {
        int a = 4, b = 1, c = 5, d = 3, e = 2;
        CommonUtil.Sort(ref a, ref b, ref c, ref d, ref e);
        Assert.Equal([1, 2, 3, 4, 5], [a, b, c, d, e]);
        CommonUtil.SortDescending(ref a, ref b, ref c, ref d, ref e);
        Assert.Equal([5, 4, 3, 2, 1], [a, b, c, d, e]);
    }

    sealed record Card(int Value, string Colour) : IComparable<Card>
    {
        public int CompareTo(Card? other) => Value.CompareTo(other!.Value);
    }

    [Fact]
    public void Of_equal_values_one_is_chosen()
    {
        Card red = new(1, "red"), blue = new(1, "blue");
        Assert.Same(blue, CommonUtil.Max(red, blue));
        Assert.Same(red, CommonUtil.Max([red, blue]));
        Assert.Same(blue, CommonUtil.Min([red, blue]));
        Assert.Equal("values", Assert.Throws<ArgumentException>(() => CommonUtil.Max(Array.Empty<int>())).ParamName);
        Assert.Throws<ArgumentNullException>(() => CommonUtil.Min(["a", null!]));
    }
}
