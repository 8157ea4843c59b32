using Host;
using SkiaSharp;
using static Art.Pose;

namespace Art;

/// <summary>A wide crab behind two big claws.</summary>
static class CrabBody
{
    const string Claw = "-8,14 -30,2 -36,-26 -18,-46! -14,-28 -2,-22! -2,-48 16,-40 24,-14 12,10";

    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(face: new(-8, -62), crown: new(0, -102), nearArm: new(-60, -36), farArm: new(58, -52), feet: 44);
        sketch.CrestBehind();
        Legs(sketch, "farFoot", 1);
        Legs(sketch, "nearFoot", -1);
        // One claw got all the food.
        bool isUneven = sketch.Monster.Crest == Crest.Sprout;
        sketch.GroupAt("farArm", pen => DrawClaw(pen, Tone.Shade(sketch.Main, 0.35f), 1, isUneven ? 0.5f : 0.8f));
        sketch.Group("body", pen =>
        {
            using var skin = sketch.Shape("0,-104 50,-94 76,-58 62,-22 0,-12 -62,-22 -76,-58 -50,-94");
            pen.Draw(skin, sketch.Main, MonsterSketch.Skin);
            sketch.Marks(pen, skin);
            using var belly = sketch.Shape("-50,-24 0,-30 50,-24 36,-14 0,-11 -36,-14");
            pen.Mark(belly, Tone.Mix(sketch.Main, SKColors.White, 0.45f));
        });
        sketch.CrestBefore();
        sketch.Face();
        sketch.GroupAt("nearArm", pen => DrawClaw(pen, sketch.Main, -1, isUneven ? 2 : 1.1f));
        Scuttle.AddTo(sketch.Rig);
        AddAttack(sketch.Rig);
        AddDeath(sketch.Rig);
    }

    static void Legs(MonsterSketch sketch, string joint, int side) => sketch.GroupAt(joint, pen =>
    {
        foreach (int x in new[] { 14, 0, -14 })
        {
            using var leg = Shapes.Limb(side * (x - 8), -26, side * (x + 12), -14, 7, 6)
                .Join(Shapes.Limb(side * (x + 12), -14, side * (x + 10), 0, 6, 3));
            pen.Draw(leg, Tone.Shade(sketch.Main, side > 0 ? 0.7f : 0.4f), Look.Small);
        }
    });

    static void DrawClaw(Pen pen, SKColor colour, int side, float size)
    {
        pen.Limb(0, 4, side * 18, -6, 9, 9, Tone.Shade(colour, 0.4f), Look.Small);
        using var claw = Shapes.Smooth(Claw);
        using var sized = claw.Scaled(-side * size, size);
        using var held = sized.Moved(side * 26, -16);
        pen.Draw(held, colour);
    }

    /// <summary>Claps its claws over its head like castanets, then pinches.</summary>
    static void AddAttack(Rig rig) => new Score(rig, "attack", Scuttle.Length)
        .Swing("body", (0.07f, new(6, -4, 5)), (0.12f, new(2, -8, -5)), (0.2f, new(16, 4, 9, 1.06f, 0.9f)),
            (0.3f, new(-40, -4, -10)), (0.38f, new(-34, 0, -4)), (0.45f, new(-16, -4, 6)))
        .Swing("nearArm", (0.07f, new(14, -34, 44)), (0.1f, new(4, -34, 22)), (0.13f, new(16, -36, 48)),
            (0.2f, new(14, -26, 34)), (0.3f, new(-46, 4, -24, 1.3f, 1.16f)), (0.36f, new(-30, 2, -14, 1.1f, 1)),
            (0.42f, new(-36, 0, -20, 1.2f, 1.1f)), (0.48f, new(-12, 0, -6)))
        .Swing("farArm", (0.07f, new(-14, -34, -44)), (0.1f, new(-4, -34, -22)), (0.13f, new(-16, -36, -48)),
            (0.2f, new(0, -8, -20)), (0.3f, Turn(20)))
        .Swing("nearFoot", (0.2f, Shift.None), (0.3f, new(-32, 0)), (0.4f, new(-32, 0)))
        .Swing("farFoot", (0.2f, Shift.None), (0.3f, new(-16, 0)), (0.4f, new(-16, 0)))
        .Swing("crest", (0.2f, Turn(9)), (0.3f, Turn(-14)), (0.42f, Turn(6)))
        .End().Strike(Scuttle.Hit);

    /// <summary>The legs slip away to both sides. The claws don't believe it and go on snapping.</summary>
    static void AddDeath(Rig rig) => Reactions.Death(rig)
        .Leave("body", (0.06f, Pressed), (0.14f, new(0, -14, 0, 0.94f, 1.06f)), (0.24f, new(0, 8, 0, 1.24f, 0.54f)),
            (0.3f, new(0, 8, 0, 1.16f, 0.62f)), (0.36f, new(0, 8, 0, 1.24f, 0.52f)))
        .Leave("nearFoot", (0.14f, Shift.None), (0.24f, new(-40, -2, -30, 1, 0.7f)), (0.36f, new(-46, 0, -50, 1, 0.6f)))
        .Leave("farFoot", (0.14f, Shift.None), (0.24f, new(40, -2, 30, 1, 0.7f)), (0.36f, new(46, 0, 50, 1, 0.6f)))
        .Leave("nearArm", (0.14f, new(10, -40, 30)), (0.26f, new(-16, -14, 34, 0.8f, 1.8f)),
            (0.34f, new(-16, -14, 6, 0.8f, 1.9f)),
            (0.4f, new(-16, -14, 34, 0.8f, 1.9f)), (0.46f, new(-16, -14, 6, 0.8f, 1.9f)),
            (0.52f, new(-16, -14, 34, 0.8f, 1.9f)))
        .Leave("farArm", (0.14f, new(-10, -40, -30)), (0.26f, new(14, 4, -34, 0.8f, 1.8f)),
            (0.37f, new(14, 4, -6, 0.8f, 1.9f)),
            (0.43f, new(14, 4, -34, 0.8f, 1.9f)), (0.49f, new(14, 4, -6, 0.8f, 1.9f)),
            (0.55f, new(14, 4, -34, 0.8f, 1.9f)))
        .End(MonsterFace.Fallen);
}
