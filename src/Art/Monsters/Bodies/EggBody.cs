using Host;
using SkiaSharp;
using static Art.Pose;

namespace Art;

/// <summary>An egg on feet with a light belly.</summary>
static class EggBody
{
    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(face: new(-14, -86), crown: new(0, -142), nearArm: new(-56, -62), farArm: new(56, -60));
        if (sketch.Monster.Crest == Crest.Horns)
            sketch.Group("farArm", pen =>
            {
                pen.Thick("M40-24Q104-14 100-58Q98-84 116-96", 10, Tone.Shade(sketch.Main, 0.3f), Look.Small);
                pen.Smooth("100,-92! 104,-126! 140,-108! 122,-102 120,-84!", sketch.Accent, Look.Small);
            });
        sketch.CrestBehind();
        sketch.FarArm();
        sketch.NearArm();
        sketch.Feet();
        sketch.Group("body", pen =>
        {
            using var skin = sketch.Shape("0,-142 44,-120 66,-74 56,-26 26,-10 -28,-10 -58,-28 -66,-76 -42,-122");
            pen.Draw(skin, sketch.Main, MonsterSketch.Skin);
            sketch.Marks(pen, skin);
            using var belly = sketch.Shape("-42,-34 0,-52 36,-34 22,-12! -28,-12!");
            pen.Mark(belly, Tone.Mix(sketch.Main, SKColors.White, 0.5f));
        });
        sketch.CrestBefore();
        sketch.Face();
        sketch.Extra(MonsterFace.Fallen, "fried", 0, 0, Fried);
        sketch.Extra(MonsterFace.Fallen, "yolk", -6, -16, pen => Yolk(pen, sketch.Main));
        sketch.Extra(MonsterFace.Fallen, "shell0", -26, -70, pen => Shell(pen, sketch.Main));
        sketch.Extra(MonsterFace.Fallen, "shell1", 26, -70, pen => Shell(pen, sketch.Main));
        Waddle.AddTo(sketch.Rig);
        AddAttack(sketch);
        AddDeath(sketch.Rig);
    }

    /// <summary>Rolls head over heels into the target, and rocks for a while before it stands.</summary>
    static void AddAttack(MonsterSketch sketch)
    {
        var middle = sketch.Place(0, -76);
        new Score(sketch.Rig, "attack", Waddle.Length)
            .Around("body", middle, (0, Shift.None), (0.12f, new(18, 4, 16, 1.04f, 0.94f)),
                (0.31f, new(-62, 0, -330)), (0.36f, new(-56, 2, -352, 0.92f, 1.06f)), (0.44f, new(-20, 0, -380)),
                (0.52f, new(-4, 0, -348)), (0.62f, new(0, 0, -360)))
            .Swing("nearFoot", (0.12f, Shift.None), (0.15f, Gone), (0.5f, Gone))
            .Swing("farFoot", (0.12f, Shift.None), (0.15f, Gone), (0.5f, Gone))
            .End().Strike(Waddle.Hit);
    }

    /// <summary>Cracks, and is a fried egg.</summary>
    static void AddDeath(Rig rig) => Reactions.Death(rig)
        .Leave("body", (0.06f, Pressed), (0.13f, new(0, -30, 0, 0.86f, 1.16f)), (0.2f, new(0, 0, 0, 1.3f, 0.4f)),
            (0.22f, Gone))
        .Leave("nearFoot", (0.18f, new(-16, 0)), (0.2f, Gone))
        .Leave("farFoot", (0.18f, new(16, 0)), (0.2f, Gone))
        .Move("fried", (0.18f, Gone), (0.2f, new(0, 0, 0, 0.6f, 1.3f)), (0.28f, new(0, 0, 0, 1.24f, 0.76f)),
            (0.36f, new(0, 0, 0, 0.94f, 1.1f)), (0.44f, Shift.None))
        .Move("yolk", (0.18f, Gone), (0.2f, new(0, -8)), (0.3f, new(-4, 6, 0, 1.2f, 0.7f)),
            (0.38f, new(3, -4, 0, 0.9f, 1.2f)), (0.46f, new(-2, 1, 0, 1.06f, 0.92f)), (0.54f, Shift.None))
        .Toss("shell0", 0.17f, 0.5f, -74, 62, 60, -150)
        .Toss("shell1", 0.17f, 0.46f, 76, 64, 84, 190)
        .End(MonsterFace.Fallen);

    static void Fried(Pen pen) => pen.Smooth(
        "-96,-2! -92,-18 -58,-20 -40,-32 0,-28 36,-36 60,-20 94,-20 100,-2! 40,8 -40,8", Palette.OffWhite,
        MonsterSketch.Skin);

    static void Yolk(Pen pen, SKColor colour)
    {
        pen.Smooth("-38,0! -34,-24 0,-36 34,-24 38,0! 0,8", colour, Crests.Shiny);
        foreach (int x in new[] { -14, 12 })
            pen.At(x, -12, 0, () => pen.Line("M-6-6L6 6M6-6L-6 6", 4.5f, Palette.Ink));
    }

    static void Shell(Pen pen, SKColor colour) =>
        pen.Smooth("-26,10! -22,-14 0,-24 24,-12 28,8! 16,0! 6,12! -6,0! -14,12!", colour, Look.Small);
}
