/*
 * Checks vector helpers at their limits, boxes around points and numeric derivatives, with results
 * worked out by hand.
 */
using Orvane_Tools.Core;

namespace Library.Tests.Space;

public sealed class VectorUtilTests
{
    [Fact]
    public void Limits_in_the_wrong_order_and_what_is_no_number_keep_their_rules()
    {
        Assert.Equal(new(1, 0), VectorUtil.ClampComponents(new HostVector2(5, -5), new(0, 0), new(1, 1)));
        // The lower limit is tested first: 5 is below 9 and becomes 9, while 10 isn't and is then
        // cut to 2.
        Assert.Equal(new(9, 2), VectorUtil.ClampComponents(new HostVector2(5, 10), new(9, 9), new(2, 2)));
        Assert.True(VectorUtil.IsNaN(VectorUtil.ClampComponents(VectorUtil.NaN3, new(0), new(1))));
        Assert.Equal(new(1), VectorUtil.Min(VectorUtil.NaN3, new(1)));
        // int.MinValue has no positive counterpart and stays as it is.
        Assert.Equal(new(3, int.MinValue), VectorUtil.AbsComponents(new HostVector2Int(-3, int.MinValue)));
    }

    [Fact]
    public void A_box_fits_around_points()
    {
        Assert.Equal(new(new(1, 2, 3), default), VectorUtil.Bounds([new HostVector3(1, 2, 3)]));
        Assert.Equal(default, VectorUtil.Bounds(Array.Empty<HostVector3>()));
        // The box of whole numbers is given by its lowest corner and its size.
        Assert.Equal(
            new(new(0, -1, 0), new(3, 2, 2)),
            VectorUtil.Bounds([new HostVector3Int(0, 1, 0), new HostVector3Int(3, -1, 2)]));
        Assert.Equal(
            (new HostVector2(-1, 0), new HostVector2(4, 5)),
            VectorUtil.Bounds([new HostVector2(4, 0), new HostVector2(-1, 5)]));
    }

    [Fact]
    public void A_derivative_is_near_the_real_one()
    {
        Assert.Equal(6, NumericsUtil.ApproximateDerivative((double t) => t * t)(3), 1e-9);
        // Differences taken h to both sides give 3 + h² here, which is 3.0001 for h = 0.01. For a
        // square they are exact.
        Assert.Equal(3.0001f, NumericsUtil.ApproximateDerivative((float t) => t * t * t)(1), 1e-4f);
    }
}
