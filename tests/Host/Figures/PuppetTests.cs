using System.Numerics;
using Host;
using SkiaSharp;

namespace Tests.Host;

/// <summary>A pole of 100 units with a square cloth at its top.</summary>
public sealed class PuppetTests : IDisposable
{
    readonly Picture picture = new();
    readonly Sheet sheet = new("flag");
    readonly List<string> heard = [];
    readonly Rig rig;
    readonly Puppet puppet;

    public PuppetTests()
    {
        rig = Flag(SKColors.Red);
        puppet = picture.Ground.Child("flag").Add(new Puppet());
        puppet.Complete += clip => heard.Add($"{clip} ends");
        puppet.Happened += name => heard.Add(name);
    }

    [Theory]
    [InlineData("wave", true, 1, 2.3f, "flap|wave ends|flap|wave ends")]
    [InlineData("wave", false, 1, 2.3f, "flap|wave ends")]
    [InlineData("wave", true, 30, 0.1f, "flap|wave ends|flap|wave ends|flap|wave ends")]
    [InlineData("wave", true, 0, 5, "")]
    [InlineData("empty", true, 1, 1, "empty ends")]
    [InlineData("unknown", true, 1, 1, "unknown ends")]
    [InlineData("unknown", false, 1, 0.01f, "unknown ends")]
    public void Every_round_reports_its_moments_and_its_end(
        string clip, bool loop, float speed, float seconds, string expected)
    {
        puppet.Rig = rig;
        puppet.Speed = speed;
        puppet.Play(clip, loop);
        picture.Stage.Play(seconds);
        Assert.Equal(expected, string.Join('|', heard));
    }

    [Fact]
    public void A_replaced_clip_never_ends_and_a_handler_may_play_the_next_one()
    {
        puppet.Rig = rig;
        puppet.Complete += clip => puppet.Play(clip == "wave" ? "droop" : "idle", false);
        puppet.Play("droop", false);
        picture.Stage.Play(0.2f);
        puppet.Play("wave", false);
        picture.Stage.Play(1.2f);
        Assert.Equal(["flap", "wave ends"], heard);
        Assert.Equal("droop", puppet.Playing);
    }

    [Fact]
    public void A_one_shot_keeps_its_last_frame_and_the_parts_of_its_mood()
    {
        puppet.Rig = rig;
        Assert.Equal(SKColors.Red, picture.Paint().At(15, 90));
        puppet.Play("droop", false);
        picture.Stage.Play(3);
        Assert.Equal(1, puppet.Time);
        Assert.Equal(SKColors.Black, picture.Paint().At(15, 90));
        Assert.Equal(SKColors.Gray, picture.At(15, 40));
        puppet.ResetPose();
        Assert.Equal(SKColors.Red, picture.Paint().At(15, 90));
        puppet.Time = 0.2f;
        picture.Stage.Play(0.5f);
        Assert.Equal(["droop ends"], heard);
        Assert.Equal(0.7f, puppet.Time, 0.01);
    }

    [Fact]
    public void A_movement_runs_through_its_keys_and_never_beyond_them()
    {
        rig.Clip("slide", 1.5f)
            .Key(0)
            .Key(0.5f, ("cloth", new Shift(50, 0)))
            .Key(1, ("cloth", new Shift(100, 0)))
            .Key(1.5f, ("cloth", new Shift(100, 0)));
        puppet.Rig = rig;
        puppet.Play("slide", loop: false, mix: 0);
        float[] ways = [.. Enumerable.Range(0, 31).Select(i => At(i * 0.05f))];
        Assert.Equal(ways.Order(), ways);
        Assert.InRange(ways[11] - ways[9], 9, 11);
        Assert.Equal(100, ways[^1], 0.1f);

        float At(float time)
        {
            puppet.Time = time;
            return puppet.PointOn("cloth", 0, -100).X;
        }
    }

    [Fact]
    public void A_clip_asked_for_early_is_kept_and_a_new_rig_begins_anew()
    {
        puppet.Play("droop", false);
        puppet.Node.Active = false;
        puppet.Skin = "second";
        puppet.Rig = rig;
        puppet.Node.Active = true;
        picture.Stage.Play(2);
        Assert.Equal(["droop ends"], heard);
        puppet.Rig = Flag(SKColors.Blue);
        Assert.Equal("idle", puppet.Playing);
        Assert.Equal(SKColors.Yellow, picture.Paint().At(15, 90));
        puppet.Skin = "default";
        Assert.Equal(SKColors.Blue, picture.Paint().At(15, 90));
    }

    /// <summary>
    /// The arm between the pole's foot and the cloth follows; what hangs on the cloth too, mirrored as well.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Aimed_bones_take_along_what_reaches_for_them_and_what_follows(int side)
    {
        puppet.Rig = rig;
        puppet.Scale = new Vector2(side, 1);
        var hat = puppet.Node.Child("hat").Add(new BoneFollower { Figure = puppet, Bone = "cloth" });
        hat.Point = new Vector2(0, -100);
        Assert.True(puppet.Hold("cloth", new Vector2(30 * side, 50)));
        Assert.False(puppet.Hold("nothing", Vector2.Zero));
        picture.Stage.Play(0.1f);
        AssertNear(new Vector2(30 * side, 50), new Vector2(hat.Node.X, hat.Node.Y));
        AssertNear(new Vector2(30 * side, 50), puppet.PointOn("lower", 0, -100));
        puppet.Free("cloth");
        Assert.True(puppet.Look("cloth", new Vector2(0, 200)));
        picture.Stage.Play(0.1f);
        AssertNear(new Vector2(0, 110), puppet.PointOn("cloth", 10, -100));
    }

    [Fact]
    public void What_leans_is_upright_again_at_once_whatever_plays()
    {
        puppet.Rig = rig;
        puppet.Lean("cloth", new Shift(0, 0, 90));
        picture.Stage.Play(0.1f);
        AssertNear(new Vector2(10, 100), puppet.PointOn("cloth", 0, -110));
        puppet.Play("idle");
        puppet.Lean("cloth", Shift.None);
        picture.Stage.Play(0.01f);
        AssertNear(new Vector2(0, 110), puppet.PointOn("cloth", 0, -110));
    }

    public void Dispose()
    {
        sheet.Release();
        picture.Dispose();
    }

    static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 1.5f, $"{expected} expected, not {actual}");

    /// <summary>The second skin is yellow; a flag that droops is grey.</summary>
    Rig Flag(SKColor colour)
    {
        var flag = new Rig().Add("foot", null, 0, 0).Add("cloth", "foot", 0, -100);
        flag.AddReach("upper", "lower", "foot", default, "cloth", default, 52, 52, false);
        flag.Skin("default", [Part(colour, "open"), Part(SKColors.Gray, "shut")]);
        flag.Skin("second", [Part(SKColors.Yellow, "")]);
        flag.Clip("idle", 1).Key(0);
        flag.Clip("wave", 1).Key(0).Key(0.5f, ("cloth", new Shift(0, 0, 20))).Key(1).Event(0.5f, "flap");
        flag.Clip("droop", 1).Key(0).Key(1, ("cloth", new Shift(0, 50))).Mood(0.5f, "shut");
        flag.Clip("empty", 0);
        sheet.Make(1);
        return flag;

        Rig.Part Part(SKColor paint, string mood) => new(
            flag.Find("cloth"), sheet.Add($"{paint}", new SKRect(0, -100, 30, -70), c => c.Clear(paint)), false, mood);
    }
}
