using Orvane_Tools.Core;

namespace Library.Examples;

/// <summary>Numbers, lists and listeners.</summary>
public sealed class Numerics
{
    [Fact]
    public void Numbers_are_equal_when_they_are_near_enough()
    {
        Assert.False(0.1 + 0.2 == 0.3);
        Assert.True(CommonUtil.Equals(0.1 + 0.2, 0.3));
        Assert.True(CommonUtil.Equals(9.8, 10, epsilon: 0.5));
    }

    [Fact]
    public void A_few_variables_are_sorted_in_place()
    {
        string bottom = "pear", middle = "apple", top = "fig";
        CommonUtil.Sort(ref bottom, ref middle, ref top);

        Assert.Equal("apple fig pear", $"{bottom} {middle} {top}");
    }

    [Fact]
    public void A_value_finds_its_step()
    {
        int[] pointsForLevel = [0, 100, 250, 500];

        Assert.Equal(1, CollectionUtil.BinarySearchLocation(pointsForLevel, 180));
    }

    [Fact]
    public void An_interval_holds_both_its_ends()
    {
        var comfortable = new Interval<double>(18, 24);

        Assert.True(comfortable.Contains(24));
        Assert.True(comfortable < 30);
    }

    [Fact]
    public void Listeners_may_leave_while_they_are_called()
    {
        var everyFrame = new CallController();
        int calls = 0;
        void Once()
        {
            calls++;
            everyFrame.RemoveListener(Once);
        }

        everyFrame += Once;
        everyFrame.Invoke();
        everyFrame.Invoke();

        Assert.Equal(1, calls);
    }
}
