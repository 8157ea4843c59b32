using Host;
using static Art.Pose;

namespace Art;

/// <summary>A heap of slime that hops.</summary>
static class GumdropBody
{
    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(face: new(-14, -62), crown: new(0, -128), nearArm: new(-60, -10), farArm: new(60, -10));
        sketch.CrestBehind();
        bool isServed = sketch.Monster.Crest == Crest.Cherry;
        if (!isServed)
            sketch.Group("body", pen =>
            {
                using var puddle = sketch.Shape("-86,-2! -82,-16 -60,-20 60,-20 86,-15 92,-2!");
                pen.Draw(puddle, Tone.Shade(sketch.Main, 0.7f));
            });
        sketch.Group(("body", pen => Heap(pen, sketch)));
        if (isServed)
            sketch.Group("body", pen => Glass(pen, sketch));
        if (sketch.Monster.Crest == Crest.Straw)
            sketch.Group("body", pen => Foam(pen, sketch));
        sketch.CrestBefore();
        sketch.Face();
        Hop.AddTo(sketch.Rig);
        AddAttack(sketch.Rig);
        AddDeath(sketch.Rig);
    }

    /// <summary>Dessert comes in a footed glass.</summary>
    static void Glass(Pen pen, MonsterSketch sketch)
    {
        using var glass = sketch.Shape(
            "-84,-44! 84,-44! 76,-24 30,-14 12,-11! 14,-5 50,0 52,8! -52,8! -50,0 -14,-5 -12,-11! -30,-14 -76,-24");
        pen.Draw(glass, Tone.Hex("#D8ECFF"), Crests.Shiny);
    }

    /// <summary>Somebody shook it.</summary>
    static void Foam(Pen pen, MonsterSketch sketch)
    {
        using var foam = sketch.Shape(
            "-34,-104 -44,-118 -30,-134 -4,-140 26,-136 46,-120 48,-98 62,-72 72,-40 60,-28 46,-44 42,-70 30,-92 "
                + "18,-102 4,-96 -10,-106 -22,-98");
        pen.Draw(foam, Palette.OffWhite, Look.Standard);
        pen.Disc(84 * sketch.Monster.Wide, -14, 11, Palette.OffWhite, Look.Small);
    }

    static void Heap(Pen pen, MonsterSketch sketch)
    {
        using var skin = sketch.Shape(sketch.Monster.Crest == Crest.Cherry
            ? "0,-128 36,-112 62,-76 70,-36! 0,-28 -70,-36! -62,-76 -36,-112"
            : "0,-128 34,-108 56,-66 70,-22 62,-2! -62,-2! -72,-24 -58,-68 -34,-110");
        pen.Draw(skin, sketch.Main, MonsterSketch.Skin);
        sketch.Marks(pen, skin);
        var bubble = Tone.Lit(sketch.Main, 0.9f);
        pen.Mark(sketch.Oval(38, -32, 7, 8), bubble);
        pen.Mark(sketch.Oval(25, -17, 4, 4), bubble);
        pen.Mark(sketch.Oval(-48, -18, 5, 5), bubble);
    }

    /// <summary>Flops onto the target, sticks to it, and snaps back like gum.</summary>
    static void AddAttack(Rig rig) => new Score(rig, "attack", Hop.Length)
        .Swing("body", (0.2f, new(16, 0, 0, 1.24f, 0.68f)), (0.3f, new(-26, -54, -14, 0.84f, 1.26f)),
            (0.38f, new(-62, -6, -8, 1.06f, 1)), (0.43f, new(-66, 0, 0, 1.36f, 0.58f)),
            (0.56f, new(-24, 0, 0, 1.7f, 0.6f)), (0.62f, new(14, 0, 7, 0.76f, 1.22f)))
        .Swing("face", (0.2f, new(6, 6)), (0.3f, new(-5, -2)), (0.43f, new(-10, 6)), (0.56f, new(-22, 4)))
        .Swing("crest", (0.2f, Turn(12)), (0.3f, Turn(14)), (0.38f, Turn(-18)), (0.56f, Turn(-26)),
            (0.62f, Turn(20)))
        .End().Strike(Hop.Hit);

    /// <summary>Melts. The face slides down the heap and swims on the puddle.</summary>
    static void AddDeath(Rig rig) => Reactions.Death(rig)
        .Leave("body", (0.06f, Pressed), (0.2f, new(0, 0, 3, 0.9f, 1.1f)), (0.4f, new(0, 0, 0, 1.32f, 0.46f)),
            (0.52f, new(0, 0, 0, 1.56f, 0.26f)))
        .Leave("face", (0.06f, new(0, 0, 0, 0.9f, 1.2f)), (0.2f, Shift.None), (0.4f, new(-10, 6, -8, 0.8f, 1.7f)),
            (0.52f, new(-14, -8, -10, 0.68f, 2.7f)))
        .Leave("crest", (0.06f, new(0, -14)), (0.2f, new(4, -34, 12)), (0.4f, new(10, -10, 0, 0.8f, 1.9f)),
            (0.52f, new(16, 10, 0, 0.68f, 3)))
        .End(MonsterFace.Fallen);
}
