using Host;
using static Art.Pose;

namespace Art;

/// <summary>A walking cactus with two heavy arms.</summary>
static class CactusBody
{
    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(
            face: new(-6, -92), crown: new(0, -158), nearArm: new(-36, -32), farArm: new(34, -40), feet: 20);
        bool isOutlaw = sketch.Monster.Crest == Crest.Horns;
        sketch.CrestBehind();
        sketch.Group("farArm", pen =>
        {
            using var arm = sketch.Shape(isOutlaw
                ? "26,-58! 60,-58 62,-128 80,-146 100,-128 98,-48 70,-30 28,-30!"
                : "26,-52! 62,-50 68,-96 88,-102 104,-86 98,-36 70,-22 28,-24!");
            pen.Draw(arm, Tone.Shade(sketch.Main, 0.35f));
        });
        sketch.Group("nearArm", pen =>
        {
            using var arm = sketch.Shape(isOutlaw
                ? "-28,-52! -62,-50 -64,-120 -82,-136 -102,-118 -98,-40 -66,-22 -28,-24!"
                : "-28,-44! -64,-42 -68,-78 -86,-84 -100,-68 -94,-28 -66,-14 -28,-16!");
            pen.Draw(arm, sketch.Main);
            Needles(pen, sketch, (-84, -64), (-80, -36), (-58, -28));
        });
        sketch.Feet();
        sketch.Group(("body", pen => Trunk(pen, sketch)));
        if (isOutlaw)
            sketch.Group("body", pen => Scarf(pen, sketch));
        sketch.CrestBefore();
        sketch.Face();
        sketch.Extra(MonsterFace.Fallen, "flower", -34, 2, pen => Scraps.Flower(pen, sketch.Accent));
        Waddle.AddTo(sketch.Rig);
        AddShot(sketch.Rig);
        AddDeath(sketch.Rig);
    }

    static void Trunk(Pen pen, MonsterSketch sketch)
    {
        using var skin = sketch.Shape("-2,-158 34,-140 42,-90 44,-44 34,-14 0,-10 -36,-14 -46,-44 -44,-92 -36,-140");
        pen.Draw(skin, sketch.Main, MonsterSketch.Skin);
        pen.Inside(skin, () =>
        {
            using var ribs = Shapes.Svg("M-20-160Q-32-80-22 0M6-160Q8-80 6 0M26-160Q36-80 28 0");
            pen.Line(ribs.Scaled(sketch.Monster.Wide, sketch.Monster.High), 4, Tone.Shade(sketch.Main, 0.6f));
        });
        Needles(pen, sketch, (-39, -124), (38, -118), (-43, -44), (43, -60), (15, -30), (-14, -36), (8, -142));
    }

    static void Scarf(Pen pen, MonsterSketch sketch)
    {
        using var scarf = sketch.Shape("-48,-56! 0,-46 48,-56! 50,-38! 20,-28 0,-6! -20,-28 -50,-38!");
        pen.Draw(scarf, sketch.Accent, Crests.Standard);
        using var knot = sketch.Shape("44,-50! 74,-62! 70,-44! 82,-30! 48,-36!");
        pen.Draw(knot, Tone.Shade(sketch.Accent, 0.3f), Look.Small);
    }

    static void Needles(Pen pen, MonsterSketch sketch, params ReadOnlySpan<(float X, float Y)> places)
    {
        foreach (var (x, y) in places)
        {
            using var needles = Shapes.Svg("M-5 0L5 0M0-5L0 5").Moved(x * sketch.Monster.Wide, y * sketch.Monster.High);
            pen.Line(needles, 3, Palette.OffWhite);
        }
    }

    /// <summary>Draws an arm like a pistol, shoots a needle, and blows on the arm.</summary>
    static void AddShot(Rig rig) => Reactions.Shot(rig)
        .Swing("body", (0.22f, new(10, 0, 9)), (0.27f, new(10, 0, 10)), (0.33f, new(-10, 0, -8)),
            (0.4f, new(8, 0, 5)), (0.52f, new(2, 0, -3)))
        .Swing("nearArm", (0.2f, new(10, 6, 20)), (0.27f, new(12, 8, 24)), (0.33f, new(-34, -54, -86, 1.05f, 1.3f)),
            (0.38f, new(-16, -70, -56)), (0.46f, new(2, -36, -14)), (0.54f, new(2, -36, -14)))
        .Swing("farArm", (0.22f, Turn(-12)), (0.33f, Turn(18)), (0.46f, Turn(-8)))
        .Swing("crest", (0.22f, Turn(8)), (0.33f, Turn(-12)), (0.4f, Turn(12)), (0.5f, Turn(-4)))
        .End().Strike(Reactions.ShotLeaves);

    /// <summary>Falls like a tree. Where it stood, a flower opens.</summary>
    static void AddDeath(Rig rig) => Reactions.Death(rig)
        .Leave("body", (0.06f, Pressed), (0.14f, new(0, 0, -9)), (0.36f, new(20, -42, 88)), (0.42f, new(22, -48, 78)),
            (0.48f, new(22, -42, 88)))
        .Leave("nearFoot", (0.2f, new(8, 0, 20)), (0.36f, new(40, -56, 84)))
        .Leave("farFoot", (0.2f, new(0, 0, 20)), (0.36f, new(-16, -22, 84)))
        .Leave("nearArm", (0.14f, Turn(24)), (0.36f, Turn(-10)), (0.42f, Turn(14)), (0.48f, Shift.None))
        .Leave("farArm", (0.14f, Turn(24)), (0.3f, new(-34, 0, -40, 0.6f, 0.7f)), (0.36f, new(-40, 0, -40, 0.3f, 0.5f)))
        .Leave("crest", (0.14f, Turn(10)), (0.36f, new(0, -10, -14)), (0.44f, new(0, -26, 20)))
        .Move("flower", (0.36f, Gone), (0.46f, new(0, 0, -8, 0.8f, 1.3f)), (0.53f, new(0, 0, 6, 1.14f, 0.9f)),
            (0.6f, Shift.None))
        .End(MonsterFace.Fallen);
}
