using SkiaSharp;

namespace Art;

/// <summary>A piranha that swims through the air.</summary>
static class FishBody
{
    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(
            face: new(-26, -84), crown: new(2, -138), nearArm: new(18, -62), farArm: new(56, -84), body: new(0, -84));
        sketch.CrestBehind();
        sketch.Group("farArm", pen =>
        {
            using var tail = sketch.Shape("46,-88! 78,-104 110,-136! 120,-98 104,-82! 122,-62 112,-30! 78,-60 46,-72!");
            pen.Draw(tail, sketch.Accent);
            pen.Line("M70 -84L102 -112M72 -82L106 -52", 4.5f, Tone.Shade(sketch.Accent, 0.9f));
        });
        sketch.Group("body", pen =>
        {
            using var fin = sketch.Shape("-14,-40! -2,-16 18,-10! 30,-42!");
            pen.Draw(fin, Tone.Shade(sketch.Accent, 0.4f), Look.Small);
        });
        sketch.Group(("body", pen => Scales(pen, sketch)));
        sketch.CrestBefore();
        sketch.Face(0.95f);
        sketch.Group("nearArm", pen =>
        {
            using var fin = sketch.Shape("14,-66! 40,-74 60,-58! 50,-50 54,-40! 36,-42 16,-52!");
            pen.Draw(fin, sketch.Accent, Look.Small);
        });
        Fly.AddTo(sketch.Rig);
    }

    static void Scales(Pen pen, MonsterSketch sketch)
    {
        using var skin = sketch.Shape("-74,-92 -54,-126 -4,-138 42,-118 68,-82 44,-46 0,-30 -50,-38 -76,-64");
        pen.Draw(skin, sketch.Main, MonsterSketch.Skin);
        sketch.Marks(pen, skin);
        pen.Inside(skin, () =>
        {
            using var belly = sketch.Shape("-84,-58! -40,-46 10,-42 70,-66! 40,-10 -60,-10!");
            pen.Mark(belly, Tone.Mix(sketch.Main, SKColors.White, 0.55f).Fade(0.85f));
            using var scales = Shapes.Svg(
                "M22-104q10 8 0 17M40-92q10 8 0 17M24-80q10 8 0 17M46-68q9 7 0 15M30-58q9 7 0 14");
            pen.Line(scales.Scaled(sketch.Monster.Wide, sketch.Monster.High), 4, Tone.Shade(sketch.Main, 0.8f));
        });
    }
}
