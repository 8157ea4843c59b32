using Host;
using static Art.Pose;

namespace Art;

/// <summary>A small stem under a big spotted cap.</summary>
static class ToadstoolBody
{
    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(
            face: new(-4, -40), crown: new(4, -142), nearArm: new(-40, -30), farArm: new(40, -30), feet: 20);
        sketch.Joint("stem", "body", new(0, -9));
        sketch.CrestBehind();
        sketch.Feet();
        sketch.Group("stem", pen =>
        {
            using var stem = sketch.Shape("-36,-82! 38,-82! 46,-34 36,-13 0,-9 -36,-13 -46,-34");
            pen.Draw(stem, Tone.Mix(Palette.OffWhite, sketch.Accent, 0.25f), MonsterSketch.Skin);
        });
        sketch.Face(0.86f);
        sketch.Group("crest", pen => Cap(pen, sketch));
        sketch.CrestBefore();
        Waddle.AddTo(sketch.Rig);
        AddShot(sketch.Rig);
        AddDeath(sketch.Rig);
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

    /// <summary>Pulls the cap down like a spring; it jumps off the head, and the spores get out.</summary>
    static void AddShot(Rig rig) => Reactions.Shot(rig)
        .Swing("body", (0.22f, new(8, 0, 4, 1.1f, 0.82f)), (0.34f, new(-8, -10, -7, 0.92f, 1.12f)),
            (0.46f, new(2, 0, 2, 1.04f, 0.95f)))
        .Swing("crest", (0.2f, new(0, 36, 3, 1.04f, 0.92f)), (0.25f, new(0, 38, 3, 1.06f, 0.9f)),
            (0.34f, new(12, -48, 20, 0.94f, 1.1f)), (0.42f, new(10, -40, 12)), (0.54f, new(0, 10, -3, 1.05f, 0.9f)))
        .Swing("nearArm", (0.34f, Turn(-20)))
        .End().Strike(Reactions.ShotLeaves);

    /// <summary>The stem gives way, and the cap sits on the ground. Somebody lifts it once more to look out.</summary>
    static void AddDeath(Rig rig) => Reactions.Death(rig)
        .Leave("body", (0.06f, Pressed), (0.14f, Shift.None))
        .Leave("stem", (0.12f, Shift.None), (0.24f, new(0, 0, 0, 1.2f, 0.24f)), (0.36f, new(0, 0, 0, 1.1f, 0.44f)),
            (0.44f, new(0, 0, 0, 1.1f, 0.44f)), (0.52f, new(0, 0, 0, 1, 0.1f)), (0.54f, Gone))
        .Leave("face", (0.12f, Shift.None), (0.24f, new(0, 28)), (0.36f, new(-6, 14)), (0.44f, new(-6, 14)),
            (0.5f, new(0, 28)), (0.52f, Gone))
        .Leave("crest", (0.06f, new(0, -10)), (0.14f, new(0, -20, 5)), (0.24f, new(0, 60, 0, 1.1f, 0.86f)),
            (0.36f, new(8, 36, 9)), (0.44f, new(8, 36, 9)), (0.52f, new(0, 62, 0, 1.1f, 0.86f)),
            (0.6f, new(0, 66, 0, 1.14f, 0.7f)))
        .Leave("nearFoot", (0.2f, new(-12, 0)), (0.3f, Gone))
        .Leave("farFoot", (0.2f, new(12, 0)), (0.3f, Gone))
        .End(MonsterFace.Fallen);
}
