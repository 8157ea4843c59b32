using Host;
using SkiaSharp;
using static Art.Pose;

namespace Art;

/// <summary>A snapping head on a stalk that hops about in its pot.</summary>
static class PlantBody
{
    static readonly SKColor Clay = Tone.Hex("#D97B4F");
    static readonly SKColor Leaf = Tone.Hex("#5CBF4A");

    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(face: new(-12, -112), crown: new(0, -164), nearArm: new(-8, -52), farArm: new(10, -52),
            neck: new(0, -44));
        sketch.Group("farArm", pen =>
        {
            using var leaf = sketch.Shape("6,-46! 30,-84 78,-84! 72,-50 40,-38");
            pen.Draw(leaf, Tone.Shade(Leaf, 0.4f));
        });
        sketch.Extra(MonsterFace.Fallen, "sprout", 0, -44, pen => CommonCrests.Sprout(pen, sketch.Main, Leaf));
        sketch.Group("neck", pen =>
        {
            using var stalk = sketch.Shape("-9,-72! 9,-72! 12,-36! -12,-36!");
            pen.Draw(stalk, Tone.Shade(Leaf, 0.2f), Look.Small);
        });
        sketch.Group(("body", pen => Pot(pen, sketch)));
        sketch.Group("nearArm", pen =>
        {
            using var leaf = sketch.Shape("-6,-44! -26,-72 -76,-72! -70,-42 -38,-32");
            pen.Draw(leaf, Leaf);
            pen.Line("M-18 -46Q-40 -58 -60 -62", 3.5f, Tone.Shade(Leaf, 0.8f));
        });
        sketch.CrestBehind();
        sketch.Group("face", pen =>
        {
            using var head = sketch.Shape("0,-166 40,-152 58,-112 42,-72 0,-60 -44,-72 -62,-112 -42,-152");
            pen.Draw(head, sketch.Main, MonsterSketch.Skin);
            sketch.Marks(pen, head);
        });
        sketch.CrestBefore();
        sketch.Face();
        Hop.AddTo(sketch.Rig);
        AddShot(sketch.Rig);
        AddDeath(sketch.Rig);
    }

    static void Pot(Pen pen, MonsterSketch sketch)
    {
        using var pot = sketch.Shape("-40,-36! 40,-36! 28,-2! -28,-2!");
        pen.Draw(pot, Clay);
        using var rim = sketch.Shape("-48,-50! 48,-50! 46,-32! -46,-32!", 0.1f);
        pen.Draw(rim, Clay, Look.Small);
        using var band = sketch.Shape("-35,-20! 35,-20! 32,-11! -32,-11!");
        pen.Mark(band, sketch.Accent);
    }

    /// <summary>Winds its head back, whips it forward and spits. The pot is thrown back.</summary>
    static void AddShot(Rig rig) => Reactions.Shot(rig)
        .Swing("neck", (0.2f, new(0, 0, 40, 1, 0.9f)), (0.26f, new(0, 0, 48, 1, 0.88f)),
            (0.33f, new(0, 0, -38, 1, 1.16f)), (0.4f, new(0, 0, -20)), (0.48f, Turn(14)), (0.55f, Turn(-6)))
        .Swing("body", (0.26f, new(-4, 0, -7)), (0.33f, new(0, 0, 4)), (0.4f, new(18, -14, 10)), (0.48f, new(14, 0)))
        .Swing("crest", (0.26f, Turn(-14)), (0.34f, Turn(22)), (0.44f, Turn(-12)))
        .Swing("nearArm", (0.26f, Turn(24)), (0.34f, Turn(-34)), (0.44f, Turn(16)))
        .Swing("farArm", (0.26f, Turn(-24)), (0.34f, Turn(34)), (0.44f, Turn(-16)))
        .End().Strike(Reactions.ShotLeaves);

    /// <summary>The head loses its air, whistles about and is gone. The pot begins again, with one leaf.</summary>
    static void AddDeath(Rig rig) => Reactions.Death(rig)
        .Leave("body", (0.06f, Pressed), (0.14f, Shift.None), (0.42f, Shift.None), (0.47f, new(0, 0, 0, 1.08f, 0.9f)),
            (0.53f, Shift.None))
        .Leave("neck", (0.14f, new(0, -10, -20, 0.96f, 0.96f)), (0.21f, new(14, -20, 56, 0.72f, 0.72f)),
            (0.28f, new(-10, -26, -64, 0.5f, 0.5f)), (0.35f, new(8, -14, 50, 0.3f, 0.3f)),
            (0.42f, new(0, 4, 0, 0.1f, 0.1f)), (0.44f, Gone))
        .Leave("nearArm", (0.14f, Turn(20)), (0.3f, new(0, 10, -60)), (0.42f, new(0, 14, -76, 0.8f, 0.8f)))
        .Leave("farArm", (0.14f, Turn(-20)), (0.3f, new(0, 10, 60)), (0.42f, new(0, 14, 76, 0.8f, 0.8f)))
        .Move("sprout", (0.43f, Gone), (0.5f, new(0, 0, -8, 0.8f, 1.3f)), (0.55f, new(0, 0, 7, 1.1f, 0.9f)),
            (0.6f, Shift.None))
        .End(MonsterFace.Fallen);
}
