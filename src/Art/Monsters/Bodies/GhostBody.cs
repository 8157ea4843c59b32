using Host;
using SkiaSharp;
using static Art.Pose;

namespace Art;

/// <summary>A sheet of mist with a ragged hem.</summary>
static class GhostBody
{
    const string Shoes = $"{MonsterFace.Roar} {MonsterFace.Fallen}";

    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(
            face: new(-14, -104), crown: new(0, -168), nearArm: new(-50, -80), farArm: new(50, -78), body: new(0, -90));
        sketch.Group(("body", pen => pen.Glow(0, -90 * sketch.Monster.High, 128 * sketch.Size, sketch.Accent, 0.2f)));
        sketch.Extra(Shoes, "farShoe", 24, 0, pen => Shoe(pen, Tone.Shade(Palette.Leather, 0.3f)));
        sketch.Extra(Shoes, "nearShoe", -18, 2, pen => Shoe(pen, Palette.Leather));
        sketch.CrestBehind();
        sketch.FarArm();
        sketch.NearArm();
        sketch.Group("body", pen =>
        {
            using var skin = sketch.Shape(
                "0,-168 42,-146 60,-96 56,-56 76,-20! 44,-36 30,-8! 8,-34 -14,-4! -28,-36 -64,-22! -56,-60 "
                    + "-60,-100 -40,-148");
            pen.Draw(skin, sketch.Main, MonsterSketch.Skin);
            sketch.Marks(pen, skin);
        });
        sketch.CrestBefore();
        sketch.Face();
        if (sketch.Monster.Crest == Crest.Nightcap)
            sketch.GroupAt("farArm", pen => pen.At(4, 18, -14, () =>
            {
                var linen = Tone.Mix(sketch.Accent, Palette.OffWhite, 0.7f);
                pen.Smooth("-54,-30! -34,-30 0,-38 34,-30 54,-30! 48,-10 48,10 54,30! 34,30 0,38 -34,30 -54,30! -48,10 "
                    + "-48,-10", linen, MonsterSketch.Skin);
                pen.Line("M-38-18Q-26-12-22-4M38 18Q26 12 22 4M38-18Q28-14 24-6", 4.5f, Tone.Shade(linen, 0.8f));
            }));
        Drift.AddTo(sketch.Rig);
        AddShot(sketch.Rig);
        AddDeath(sketch.Rig);
    }

    /// <summary>Shrinks, then lifts the whole sheet to shout. Somebody stands under it.</summary>
    static void AddShot(Rig rig) => Reactions.Shot(rig)
        .Swing("body", (0.22f, new(16, 20, 9, 0.84f, 0.76f)), (0.33f, new(-16, -34, -9, 1.16f, 1.04f)),
            (0.44f, new(-14, -32, -6, 1.12f, 1)), (0.54f, new(0, 4, 2, 0.96f, 1.03f)))
        .Swing("face", (0.22f, new(4, 4)), (0.33f, new(-9, 0, 0, 1.14f, 1.14f)), (0.44f, new(-7, 0, 0, 1.08f, 1.08f)))
        .Swing("crest", (0.22f, Turn(10)), (0.33f, Turn(-12)), (0.48f, Turn(8)))
        .Swing("nearArm", (0.22f, Turn(-40)), (0.33f, Turn(70)), (0.44f, Turn(56)))
        .Swing("farArm", (0.22f, Turn(40)), (0.33f, Turn(-70)), (0.44f, Turn(-56)))
        .Move("nearShoe", (0.2f, new(0, -30)), (0.32f, Shift.None), (0.38f, new(0, 0, 12)), (0.44f, Shift.None),
            (0.5f, new(0, -30)))
        .Move("farShoe", (0.2f, new(0, -30)), (0.32f, Shift.None), (0.42f, new(0, 0, -12)), (0.5f, new(0, -30)))
        .End().Strike(Reactions.ShotLeaves);

    /// <summary>The sheet falls down empty, and two shoes run away.</summary>
    static void AddDeath(Rig rig)
    {
        var score = Reactions.Death(rig)
            .Leave("body", (0.06f, Pressed), (0.16f, new(0, -24, -4, 0.94f, 1.08f)),
                (0.36f, new(0, 62, 4, 1.3f, 0.36f)), (0.42f, new(0, 56, -2, 1.22f, 0.44f)),
                (0.5f, new(0, 64, 0, 1.34f, 0.32f)))
            .Leave("nearArm", (0.16f, Turn(60)), (0.36f, Turn(20)))
            .Leave("farArm", (0.16f, Turn(-60)), (0.36f, Turn(-20)));
        foreach (var (shoe, first) in new[] { ("nearShoe", 0), ("farShoe", 1) })
            score.Move(shoe, [(0.2f, new(0, 0, 0, -1, 1)), .. Enumerable.Range(0, 7).Select(step => (
                0.25f + step * 0.05f,
                new Shift(step * 24, step % 2 == first ? 0 : -16, step % 2 == first ? 0 : 24, -1, 1)))]);
        score.End(MonsterFace.Fallen);
    }

    static void Shoe(Pen pen, SKColor colour)
    {
        pen.Limb(2, -30, 2, -12, 6, 6, Palette.OffWhite, Look.Small);
        pen.Smooth("-22,0! -22,-10 -6,-17 12,-16 13,0!", colour, Look.Small);
    }
}
