using System.Numerics;
using Preview;
using Host;
using SkiaSharp;
using Xunit;

// The prototype keeps its art and panels in static fields, so its tests run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

// The examples of HOST.md, kept here so that they compile and run.

/// Lets a node sway; a template sets Width.
public sealed class Sway : Component
{
    public float Width = 20;
    float time;
    protected override void Update(float dt) { time += dt; Node.X = MathF.Sin(time * 3) * Width; }
}

public sealed partial class GiftPanel : UIPanel
{
    public Label titleText = null!, countText = null!; public IButton closeBtn = null!, bgClose = null!, okBtn = null!;
    protected override void Start() { closeBtn.onClick.AddListener(Hide); bgClose.onClick.AddListener(Hide); okBtn.onClick.AddListener(Hide); }
    public override void UpdateText() => titleText.Text = I18n.GetText("Gift_title");
}

partial class GiftPanel     // GiftPanel.Layout.cs
{
    public static GiftPanel Template()
    {
        var p = new Node().Add(new GiftPanel());
        var w = Kit.Window(p.Node, 700, 620, out p.titleText, out p.closeBtn, out p.bgClose);
        w.Picture("icon/chest", 0, 90, 240, 240); p.countText = w.Title(0, -70, 300, 40, "x3");
        p.okBtn = w.Button("button/green", 0, -190, 320, 110, out var ok); ok.Text = "OK";
        return p;
    }
}

public class ExampleTests
{
    [Fact]
    public void Gift_closes_on_OK()
    {
        var (stage, _) = World.Make(270, 480, null); UIs.Add(GiftPanel.Template);
        var p = UIs.Show<GiftPanel>(3); stage.Play(0.5f);       // half a second in 30 steps
        stage.Click(p.okBtn.Node); stage.Play(0.2f);
        Assert.True(p.Gone());
    }

    [Fact]
    public void Tweens_and_rig()
    {
        var stage = new Stage(); var coin = new Node().Under(stage.Field); var goal = stage.Canvas(0).Box(0, 800, 50, 50); bool landed = false; stage.Failed += (e, _) => throw e;
        coin.Add(new Sway { Width = 0 });
        Tweens.Sequence()
            .Append(coin.ScaleTo(1.2f, 0.1f).Ease(Ease.OutBack)).Join(coin.TurnTo(90, 0.1f))
            .Wait(0.2f)
            .Call(() => coin.Under(stage.Canvas(2), stay: true))
            .Append(coin.FlyTo(new(goal.WorldPosition.X, goal.WorldPosition.Y), 0.5f))
            .Then(() => landed = true);
        stage.Play(0.9f); Assert.True(landed); Assert.Equal(800, coin.Y, .1);

        var sheet = new Sheet("flag"); var cloth = sheet.Add("cloth", new(0, -100, 80, -50), c => c.Clear(SKColors.Red));
        var rig = new Rig().Add("pole", null, 0, 0).Add("cloth", "pole", 0, -75);
        rig.Skin("red", [new Rig.Part(rig.Find("cloth"), cloth, Ink: false)]);
        rig.Clip("idle", 1).Key(0).Key(0.5f, ("cloth", new Shift(0, 0, 12))).Key(1).Event(0.5f, "flap");
        sheet.Make(1); int flaps = 0, rounds = 0;
        var flag = new Node().Under(stage.Field).Add(new Puppet { Rig = rig, Speed = 2 });
        flag.Happened += name => flaps++; flag.Complete += clip => rounds++;
        stage.Play(1.1f); Assert.Equal((2, 2), (flaps, rounds));
    }
}
