namespace Art;

/// <summary>A walking cactus with two heavy arms.</summary>
static class CactusBody
{
    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(
            face: new(-6, -92), crown: new(0, -158), nearArm: new(-36, -32), farArm: new(34, -40), feet: 20);
        sketch.CrestBehind();
        sketch.Group("farArm", pen =>
        {
            using var arm = sketch.Shape("26,-52! 62,-50 68,-96 88,-102 104,-86 98,-36 70,-22 28,-24!");
            pen.Draw(arm, Tone.Shade(sketch.Main, 0.35f));
        });
        sketch.Group("nearArm", pen =>
        {
            using var arm = sketch.Shape("-28,-44! -64,-42 -68,-78 -86,-84 -100,-68 -94,-28 -66,-14 -28,-16!");
            pen.Draw(arm, sketch.Main);
            Needles(pen, sketch, (-84, -64), (-80, -36), (-58, -28));
        });
        sketch.Feet();
        sketch.Group(("body", pen => Trunk(pen, sketch)));
        sketch.CrestBefore();
        sketch.Face();
        Waddle.AddTo(sketch.Rig);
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

    static void Needles(Pen pen, MonsterSketch sketch, params ReadOnlySpan<(float X, float Y)> places)
    {
        foreach (var (x, y) in places)
        {
            using var needles = Shapes.Svg("M-5 0L5 0M0-5L0 5").Moved(x * sketch.Monster.Wide, y * sketch.Monster.High);
            pen.Line(needles, 3, Palette.OffWhite);
        }
    }
}
