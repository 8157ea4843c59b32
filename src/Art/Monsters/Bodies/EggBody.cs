using SkiaSharp;

namespace Art;

/// <summary>An egg on feet with a light belly.</summary>
static class EggBody
{
    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(face: new(-14, -86), crown: new(0, -142), nearArm: new(-56, -62), farArm: new(56, -60));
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
        Waddle.AddTo(sketch.Rig);
    }
}
