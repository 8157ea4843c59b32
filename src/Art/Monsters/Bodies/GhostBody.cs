namespace Art;

/// <summary>A sheet of mist with a ragged hem.</summary>
static class GhostBody
{
    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(
            face: new(-14, -104), crown: new(0, -168), nearArm: new(-50, -80), farArm: new(50, -78), body: new(0, -90));
        sketch.Group(("body", pen => pen.Glow(0, -90 * sketch.Monster.High, 128 * sketch.Size, sketch.Accent, 0.2f)));
        sketch.CrestBehind();
        sketch.FarArm();
        sketch.NearArm();
        sketch.Group("body", pen =>
        {
            using var skin = sketch.Shape(
                "0,-168 42,-146 60,-96 56,-56 76,-20! 44,-36 30,-8! 8,-34 -14,-4! -28,-36 -64,-22! -56,-60 "
                    + "-60,-100 -40,-148");
            pen.Draw(skin, sketch.Main, MonsterSketch.Skin);
            sketch.Marks(pen, skin);
        });
        sketch.CrestBefore();
        sketch.Face();
        Drift.AddTo(sketch.Rig);
    }
}
