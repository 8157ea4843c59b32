using System.Numerics;
using Host;
using SkiaSharp;

namespace Tests.Host;

public sealed class TweenTests
{
    readonly Stage stage = new();
    readonly Node node;
    readonly List<string> log = [];

    public TweenTests()
    {
        stage.Failed += (e, _) => throw e;
        node = new Node().Under(stage.Field);
    }

    [Fact]
    public void A_sequence_calls_in_time_order_and_hands_the_rest_of_a_frame_to_what_follows()
    {
        Tweens.Sequence()
            .Append(node.MoveXTo(10, 1).Ease(Ease.Linear))
            .Call(() => log.Add("there"))
            .Append(node.MoveXTo(0, 1).Ease(Ease.Linear))
            .CallAt(0.5f, () => log.Add("half"))
            .Loops(2)
            .Then(() => log.Add("end"));
        stage.Step(0.25f);
        Assert.Equal(2.5f, node.X, 0.001);
        stage.Step(1.25f);
        Assert.Equal(5, node.X, 0.001);
        Assert.Equal(["half", "there"], log);
        stage.Step(1);
        Assert.Equal(5, node.X, 0.001);
        stage.Step(2);
        Assert.Equal(["half", "there", "half", "there", "end"], log);
        Assert.Equal(0, stage.Tweens.Count);
    }

    [Fact]
    public void The_last_call_comes_also_when_frames_end_a_hair_before_it()
    {
        Tweens.Sequence().Wait(1.1f).Wait(0.2f).Call(() => log.Add("last"));
        for (int frame = 0; frame < 14; frame++)
            stage.Step(0.1f);
        Assert.Equal(["last"], log);
    }

    [Theory]
    [InlineData(3, false, false, 1.25f, 2.5f, 10)]
    [InlineData(3, true, false, 1.25f, 7.5f, 10)]
    [InlineData(2, true, false, 1.5f, 5, 0)]
    [InlineData(3, false, true, 1.25f, 12.5f, 30)]
    public void Rounds_start_again_run_back_or_go_on(int count, bool back, bool onward, float at, float x, float last)
    {
        var alone = node.MoveXTo(10, 1).Ease(Ease.Linear).Loops(count, back, onward);
        var other = new Node().Under(stage.Field);
        Tweens.Sequence().Wait(0.25f)
            .Append(other.MoveXTo(10, 1).Ease(Ease.Linear).Loops(count, back, onward).Delay(0.25f));
        stage.Step(at);
        Assert.Equal(x, node.X, 0.001);
        stage.Step(0.5f);
        Assert.Equal(x, other.X, 0.001);
        stage.Step(10);
        Assert.Equal((last, last, false), (node.X, other.X, alone.Running));
    }

    [Fact]
    public void A_sequence_that_runs_back_shows_the_same_pictures_in_turn()
    {
        Tweens.Sequence()
            .Append(node.MoveXTo(10, 1).Ease(Ease.Linear))
            .Append(node.ScaleTo(3, 1).Ease(Ease.Linear))
            .Append(node.MoveXTo(50, 1).Ease(Ease.Linear))
            .Call(() => log.Add("there"))
            .Loops(-1, back: true);
        foreach (var (x, scale) in new[] { (5f, 1f), (10, 2), (30, 3), (30, 3), (10, 2), (5, 1), (5, 1), (10, 2) })
        {
            stage.Step(log.Count == 0 && node.X == 0 ? 0.5f : 1);
            Assert.Equal((x, scale), (node.X, node.Scale.X));
        }
        Assert.Equal(["there"], log);
    }

    [Fact]
    public void What_goes_on_from_the_last_round_never_comes_back()
    {
        node.TurnBy(90, 1).Ease(Ease.Linear).Loops(-1, onward: true);
        Tweens.Sequence().Append(node.MoveBy(new(1, 0, 0), 1)).Loops(-1, onward: true);
        stage.Play(5.5f);
        Assert.Equal(495, node.Angle, 0.1);
        Assert.InRange(node.X, 5.5f, 6);
    }

    [Fact]
    public void An_endless_part_keeps_its_sequence_alive_until_it_is_killed()
    {
        var sway = Tweens.Sequence()
            .Append(node.TurnTo(30, 0.3f))
            .Insert(0.2f, node.ShakeAngle(5, 0.1f).Loops(int.MaxValue, back: true))
            .Then(() => log.Add("never"));
        stage.Play(5);
        float before = node.Angle;
        stage.Step(0.013f);
        Assert.NotEqual(before, node.Angle);
        sway.Kill();
        float last = node.Angle;
        stage.Step(0.013f);
        Assert.Equal(last, node.Angle);
        Assert.Empty(log);
    }

    [Fact]
    public void An_empty_sequence_ends_and_a_finished_one_plays_again()
    {
        Tweens.Sequence().Then(() => log.Add("empty"));
        var flash = Tweens.Sequence().Append(node.FadeTo(0, 0.1f)).Append(node.FadeTo(0.5f, 0.1f));
        flash.Then(() => log.Add("flash"));
        stage.Play(0.3f);
        Assert.Equal(["empty", "flash"], log);
        flash.Restart();
        Assert.Equal(1, node.Alpha);
        stage.Play(0.3f);
        Assert.Equal(["empty", "flash", "flash"], log);
        Assert.Equal(0.5f, node.Alpha);
    }

    [Fact]
    public void Speed_may_change_at_any_time_and_0_stands_still()
    {
        var move = node.MoveXTo(10, 1).Ease(Ease.Linear);
        var still = Tweens.Sequence().Call(() => log.Add("called"));
        still.Speed = 0;
        stage.Step(0.25f);
        move.Speed = 0;
        stage.Step(5);
        Assert.Equal(2.5f, node.X, 0.001);
        Assert.Empty(log);
        (move.Speed, still.Speed) = (2, 1);
        stage.Step(0.25f);
        Assert.Equal(7.5f, node.X, 0.001);
        Assert.Equal(["called"], log);
    }

    [Fact]
    public void Kill_stops_without_its_call_or_jumps_to_the_end()
    {
        node.MoveXTo(10, 1).Then(() => log.Add("never")).Kill();
        var jump = Tweens.Sequence().Append(node.MoveXTo(3, 1)).Call(() => log.Add("part")).Append(node.MoveXTo(7, 1));
        jump.Then(() => log.Add("end"));
        jump.Kill(complete: true);
        Assert.Equal(7, node.X);
        Assert.Equal(["part", "end"], log);
        stage.Play(3);
        Assert.Equal(7, node.X);
    }

    [Fact]
    public void A_call_may_kill_restart_or_replace_the_tween_that_makes_it()
    {
        Sequence killed = null!;
        killed = Tweens.Sequence().Call(() => killed.Kill()).Call(() => log.Add("never"));
        killed.Append(node.MoveXTo(5, 0.1f)).Then(() => log.Add("never"));
        int rounds = 0;
        Tween again = null!;
        again = Tweens.Wait(0.1f, () =>
        {
            if (++rounds < 3)
                again.Restart();
        });
        Sequence jumped = null!;
        jumped = Tweens.Sequence().Call(() => jumped.Kill(complete: true)).Append(node.MoveYTo(5, 10));
        stage.Play(1);
        Assert.Empty(log);
        Assert.Equal((0, 5, 3), (node.X, node.Y, rounds));
    }

    [Fact]
    public void A_tween_ends_with_its_node_without_a_call_and_its_sequence_goes_on()
    {
        var other = new Node().Under(stage.Field);
        node.MoveXTo(10, 1).Then(() => log.Add("never"));
        Tweens.Sequence().Append(node.MoveYTo(10, 1)).Append(other.MoveXTo(10, 1)).Then(() => log.Add("end"));
        stage.Play(0.5f);
        node.Destroy();
        stage.Play(2);
        Assert.Equal(["end"], log);
        Assert.Equal(10, other.X);
    }

    [Fact]
    public void A_fault_in_a_call_is_reported_and_the_sequence_goes_on()
    {
        var calm = new Stage();
        var faults = new List<Exception>();
        calm.Failed += (e, _) => faults.Add(e);
        Tweens.Sequence().Call(() => throw new InvalidOperationException("x")).Wait(0.1f).Then(() => log.Add("end"));
        calm.Play(0.2f);
        Assert.Single(faults);
        Assert.Equal(["end"], log);
    }

    [Fact]
    public void A_route_is_walked_at_an_even_speed_from_where_the_node_stands()
    {
        node.Position = new(0, 10, 0);
        var told = new List<int>();
        node.MoveAlong(Route.Straight(new(0, 0, 0), new(30, 0, 0), new(30, 0, 60)), 10, told.Add);
        stage.Step(1);
        Assert.Equal(new Vector3(0, 0, 0), node.Position);
        stage.Step(1.5f);
        Assert.Equal(15, node.X, 0.001);
        Assert.Equal([0], told);
        stage.Step(6.5f);
        Assert.Equal((30, 50), (node.X, MathF.Round(node.Depth, 3)));
        stage.Step(1);
        Assert.Equal([0, 1, 2], told);
    }

    [Fact]
    public void A_smooth_route_goes_through_its_points_without_a_kink_or_a_jerk()
    {
        Vector3[] points = [new(0, 0, 0), new(100, 50, 0), new(150, 200, 0), new(400, 200, 0)];
        var route = Route.Smooth(points);
        var before = route.At(0);
        float reached = 0;
        float step = route.Length / 100;
        for (int i = 1; i <= 100; i++)
        {
            var now = route.At(i * step);
            Assert.InRange(Vector3.Distance(before, now), step * 0.9f, step * 1.1f);
            reached += Vector3.Distance(now, points[2]) < step ? 1 : 0;
            before = now;
        }
        Assert.Equal(points[^1], before);
        Assert.True(reached > 0);
    }

    [Fact]
    public void A_shake_moves_to_both_sides_and_ends_where_it_began()
    {
        node.Angle = 40;
        node.ShakeAngle(10, 1);
        float least = 40;
        float most = 40;
        for (int i = 0; i < 59; i++)
        {
            stage.Step(1 / 60f);
            (least, most) = (Math.Min(least, node.Angle), Math.Max(most, node.Angle));
        }
        Assert.InRange(least, 30, 37);
        Assert.InRange(most, 43, 50);
        stage.Play(0.1f);
        Assert.Equal(40, node.Angle, 0.001);
    }

    [Fact]
    public void Colours_stay_colours_when_an_ease_shoots_over()
    {
        var veil = node.Add(new Veil { Colour = new(10, 20, 30, 0) });
        veil.ColourTo(new(255, 250, 30, 255), 1).Ease(Ease.OutBack);
        stage.Step(0.5f);
        Assert.Equal(new SKColor(255, 255, 30, 255), veil.Colour);
        stage.Step(0.5f);
        Assert.Equal(new SKColor(255, 250, 30, 255), veil.Colour);
    }

    [Fact]
    public void A_curve_goes_through_its_keys_with_their_slopes()
    {
        var ramp = new Curve(new(0, 0, 1, 1), new(1, 1, 1, 1));
        Assert.Equal([0, 0.3f, 1], new[] { ramp.Evaluate(-1), ramp.Evaluate(0.3f), ramp.Evaluate(9) });
        var soft = new Curve(new(0, 0), new(2, 10), new(3, 4));
        Assert.Equal((5, 10, 7), (soft.Evaluate(1), soft.Evaluate(2), soft.Evaluate(2.5f)));
        var step = new Curve(new(0, 1, 0, float.PositiveInfinity), new(1, 2));
        Assert.Equal((1, 2, 0), (step.Evaluate(0.99f), step.Evaluate(1), new Curve().Evaluate(1)));
    }
}
