using Host;
using SkiaSharp;
using Utility;

namespace Library.Examples;

/// <summary>Something to do at a moment of a figure's movement, or only when a value has changed.</summary>
public sealed class Changes
{
    [Fact]
    public void A_step_is_heard_when_the_foot_comes_down()
    {
        var stage = new Stage();
        var rig = new Rig();
        rig.Clip("walk", 1);
        var figure = stage.Field.Add(new Puppet { Rig = rig });
        int steps = 0;
        AnimationUtil.AddEventWithTime(figure, "walk", 0.5f, () => steps++);

        figure.Play("walk");
        for (int i = 0; i < 2 * 64; i++)
            stage.Step(1 / 64f);
        Assert.Equal(2, steps);
    }

    [Fact]
    public void Only_a_new_colour_is_worth_painting()
    {
        var colour = SKColors.Red;

        Assert.False(SetPropertyUtilityExt.SetColor(ref colour, SKColors.Red));
        Assert.True(SetPropertyUtilityExt.SetColor(ref colour, SKColors.Blue));
        Assert.Equal(SKColors.Blue, colour);
    }
}
