namespace Art;

/// <summary>A small stem under a big spotted cap.</summary>
static class ToadstoolBody
{
    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(
            face: new(-4, -40), crown: new(4, -142), nearArm: new(-40, -30), farArm: new(40, -30), feet: 20);
        sketch.CrestBehind();
        sketch.Feet();
        sketch.Group("body", pen =>
        {
            using var stem = sketch.Shape("-36,-82! 38,-82! 46,-34 36,-13 0,-9 -36,-13 -46,-34");
            pen.Draw(stem, Tone.Mix(Palette.OffWhite, sketch.Accent, 0.25f), MonsterSketch.Skin);
        });
        sketch.Face(0.86f);
        sketch.Group(("body", pen => Cap(pen, sketch)));
        sketch.CrestBefore();
        Waddle.AddTo(sketch.Rig);
    }

    static void Cap(Pen pen, MonsterSketch sketch)
    {
        using var cap = sketch.Shape("-94,-66! -92,-102 -48,-140 6,-148 60,-134 94,-98 96,-64! 50,-72 0,-66 -52,-72");
        pen.Draw(cap, sketch.Main, MonsterSketch.Skin);
        pen.Inside(cap, () =>
        {
            var places = new[]
            {
                (-54, -98, 15f), (2, -121, 18f), (56, -96, 16f), (-14, -84, 8f), (28, -82, 6f), (88, -74, 9f),
            };
            foreach (var (x, y, radius) in places)
            {
                pen.Mark(sketch.Oval(x, y, radius, radius * 0.85f), Tone.Shade(Palette.OffWhite, 0.3f));
                pen.Mark(sketch.Oval(x - 1.5f, y - 1.5f, radius * 0.86f, radius * 0.7f), Palette.OffWhite);
            }
        });
    }
}
