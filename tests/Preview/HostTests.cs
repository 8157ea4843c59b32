using System.Numerics;
using Preview;
using Host;
using Xunit;

public class HostTests
{
    readonly Stage stage = new(); readonly List<Exception> failed = [];
    public HostTests() { stage.Failed += (e, _) => failed.Add(e); }

    sealed class Probe(List<string> log) : Component
    {
        protected override void Created() => log.Add("created"); protected override void Start() => log.Add("start"); protected override void Update(float dt) => log.Add("update");
        protected override void LateUpdate(float dt) { log.Add("late"); } protected override void Rested() => log.Add("rested"); protected override void Destroyed() => log.Add("destroyed");
    }

    [Fact]
    public void Component_calls_come_in_order_and_a_destroyed_node_is_gone_at_once()
    {
        var log = new List<string>(); var n = new Node("n") { Active = false }; n.Add(new Probe(log)); n.Under(stage.Field); stage.Step(.01f); Assert.Empty(log);
        n.Active = true; stage.Step(.01f); n.Destroy();
        Assert.True(n.Gone()); n.X = 5; Assert.Equal(["created", "start", "update", "late"], log);
        stage.Step(.01f); Assert.Equal(["rested", "destroyed"], log[4..]); Assert.Equal(0, stage.Field.Children.Length);
    }

    [Fact]
    public void A_point_of_the_battle_and_of_a_widget_convert_by_the_tree()
    {
        foreach (var (w, h) in new[] { (1080, 1920), (540, 960), (1000, 1000), (500, 1500) })
        {
            stage.Resize(w, h); var widget = stage.Canvas(2).Box(100, -200, 50, 50); var coin = new Node().Under(stage.Field); coin.WorldPosition = widget.WorldPosition;
            var seen = stage.ToPixel(new(coin.X, coin.Y)); Assert.Equal(w / 2f + 100 * stage.PixelsPerUnit, seen.X, .01); Assert.Equal(h / 2f + 200 * stage.PixelsPerUnit, seen.Y, .01);
            coin.Under(stage.Canvas(0), stay: true); Assert.Equal(100, coin.X, .01); Assert.Equal(-200, coin.Y, .01);
        }
    }

    [Fact]
    public void Sequences_call_in_time_order_loop_and_hand_over_the_rest_of_a_frame()
    {
        var log = new List<string>(); var n = new Node().Under(stage.Field);
        Tweens.Sequence().Append(n.MoveTo(new(10, 0, 0), 1).Ease(Ease.Linear)).Call(() => log.Add("there")).Append(n.MoveTo(new(0, 0, 0), 1).Ease(Ease.Linear)).CallAt(.5f, () => log.Add("half")).Loops(2).Then(() => log.Add("end"));
        stage.Step(.25f); Assert.Equal(2.5f, n.X, .001); stage.Step(1.25f); Assert.Equal(5, n.X, .001); Assert.Equal(["half", "there"], log);
        stage.Step(1); Assert.Equal(5, n.X, .001); stage.Step(2); Assert.Equal(["half", "there", "half", "there", "end"], log); Assert.Equal(0, stage.Tweens.Count);
    }

    [Fact]
    public void Parts_with_delay_and_rounds_end_inside_their_sequence_and_kill_can_complete()
    {
        var log = new List<string>(); var n = new Node().Under(stage.Field); var still = Tweens.Sequence().Call(() => log.Add("once")).Wait(1); still.Speed = 0;
        var s = Tweens.Sequence().Append(n.TurnTo(90, .1f).Delay(.2f)).Append(n.ScaleTo(2, .1f).Loops(2, back: true).Then(() => log.Add("rounds"))).Append(n.FadeTo(0, .7f)); s.Then(() => log.Add("end"));
        for (int i = 0; i < 80; i++) stage.Step(1 / 60f);
        Assert.Equal(["once", "rounds", "end"], log); Assert.Equal((90, 1, 0), (n.Angle, n.Scale.X, n.Alpha));
        var t = n.TurnTo(10, 1).Then(() => log.Add("completed")); stage.Step(.1f); t.Kill(complete: true); n.TurnTo(50, 1).Then(() => log.Add("never")).Kill();
        Assert.Equal(10, n.Angle); Assert.Equal("completed", log[^1]);
    }

    [Fact]
    public void A_fault_in_one_component_is_reported_and_the_others_go_on()
    {
        var log = new List<string>(); new Node().Under(stage.Field).Add(new Faulty()); new Node().Under(stage.Field).Add(new Probe(log)); stage.Step(.01f);
        Assert.Single(failed); Assert.Contains("update", log);
    }
    sealed class Faulty : Component { protected override void Update(float dt) => throw new InvalidOperationException("x"); }
}
