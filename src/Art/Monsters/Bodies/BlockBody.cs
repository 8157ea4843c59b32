using SkiaSharp;

namespace Art;

/// <summary>A riveted box of old iron.</summary>
static class BlockBody
{
    static readonly Look Iron = new() { Depth = 14, Rim = 7, BackLight = 0.4f, Gloss = 0.3f };

    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(face: new(-10, -76), crown: new(0, -128), nearArm: new(-66, -60), farArm: new(66, -60), feet: 34);
        sketch.CrestBehind();
        sketch.FarArm();
        sketch.Feet();
        sketch.Group(("body", pen => Plates(pen, sketch)));
        sketch.CrestBefore();
        sketch.NearArm();
        sketch.Face();
        Waddle.AddTo(sketch.Rig);
    }

    static void Plates(Pen pen, MonsterSketch sketch)
    {
        using var skin = sketch.Shape("-66,-122 0,-128 66,-122 70,-66 66,-12 0,-8 -66,-12 -70,-66", 0.3f);
        pen.Draw(skin, sketch.Main, Iron);
        pen.Inside(skin, () =>
        {
            using var seams = Shapes.Svg("M-74-30L74-30M32-132L24-96L40-78M-50-8L-42-28M46-30L52-4");
            pen.Line(seams.Scaled(sketch.Monster.Wide, sketch.Monster.High), 5, Tone.Shade(sketch.Main, 1.1f));
        });
        foreach (var (x, y) in new[] { (-54, -109), (54, -109), (-54, -19), (54, -19), (0, -18) })
            pen.Draw(sketch.Oval(x, y, 5.5f, 5.5f), sketch.Accent, Look.Small);
    }
}
