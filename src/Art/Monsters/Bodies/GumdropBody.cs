namespace Art;

/// <summary>A heap of slime that hops.</summary>
static class GumdropBody
{
    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(face: new(-14, -62), crown: new(0, -128), nearArm: new(-60, -10), farArm: new(60, -10));
        sketch.CrestBehind();
        sketch.Group("body", pen =>
        {
            using var puddle = sketch.Shape("-86,-2! -82,-16 -60,-20 60,-20 86,-15 92,-2!");
            pen.Draw(puddle, Tone.Shade(sketch.Main, 0.7f));
        });
        sketch.Group(("body", pen => Heap(pen, sketch)));
        sketch.CrestBefore();
        sketch.Face();
        Hop.AddTo(sketch.Rig);
    }

    static void Heap(Pen pen, MonsterSketch sketch)
    {
        using var skin = sketch.Shape("0,-128 34,-108 56,-66 70,-22 62,-2! -62,-2! -72,-24 -58,-68 -34,-110");
        pen.Draw(skin, sketch.Main, MonsterSketch.Skin);
        sketch.Marks(pen, skin);
        var bubble = Tone.Lit(sketch.Main, 0.9f);
        pen.Mark(sketch.Oval(38, -32, 7, 8), bubble);
        pen.Mark(sketch.Oval(25, -17, 4, 4), bubble);
        pen.Mark(sketch.Oval(-48, -18, 5, 5), bubble);
    }
}
