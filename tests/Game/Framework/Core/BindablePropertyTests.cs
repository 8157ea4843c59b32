using Brast;

namespace Game.Tests.Framework.Core;

public class BindablePropertyTests
{
    readonly List<string> heard = [];

    [Fact]
    public void Listeners_hear_real_changes_in_the_order_of_their_registration()
    {
        var level = new BindableProperty<int>(3);
        void First(int value) => heard.Add($"first {value}");
        void Second(int value) => heard.Add($"second {value}");
        level.RegisterWithInitValue(First);
        var second = level.Register(Second);
        level.Register(First);

        level.Value = 3;
        level.SetValueWithoutEvent(4);
        level.Value = 4;
        level.Value = 5;
        second.UnRegister();
        second.UnRegister();
        level.Value = 6;

        Assert.Equal(["first 3", "second 5", "first 5", "first 6"], heard);
        Assert.Equal(7, level + 1);
        Assert.Equal("6", level.ToString());
    }

    [Fact]
    public void A_listener_that_leaves_meanwhile_still_hears_this_change()
    {
        var speed = new BindableProperty<float>(1);
        IUnRegister? last = null;
        speed.Register(_ => last!.UnRegister());
        last = speed.Register(value => heard.Add($"{value}"));

        speed.Value = float.NaN;
        speed.Value = float.NaN;
        speed.Value = 2;

        Assert.Equal(["NaN"], heard);
    }
}
