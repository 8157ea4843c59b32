using SkiaSharp;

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
        sketch.GroupAt("farArm", pen => DrawClaw(pen, Tone.Shade(sketch.Main, 0.35f), 1, 0.8f));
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
        sketch.GroupAt("nearArm", pen => DrawClaw(pen, sketch.Main, -1, 1.1f));
        Scuttle.AddTo(sketch.Rig);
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
}
