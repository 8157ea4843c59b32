using SkiaSharp;

namespace Art;

/// <summary>A snapping head on a stalk that hops about in its pot.</summary>
static class PlantBody
{
    static readonly SKColor Clay = Tone.Hex("#D97B4F");
    static readonly SKColor Leaf = Tone.Hex("#5CBF4A");

    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(face: new(-12, -112), crown: new(0, -164), nearArm: new(-8, -52), farArm: new(10, -52));
        sketch.Group("farArm", pen =>
        {
            using var leaf = sketch.Shape("6,-46! 30,-84 78,-84! 72,-50 40,-38");
            pen.Draw(leaf, Tone.Shade(Leaf, 0.4f));
        });
        sketch.Group("body", pen =>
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
}
