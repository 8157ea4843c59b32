using Host;
using SkiaSharp;
using static Art.Pose;

namespace Art;

/// <summary>A piranha that swims through the air.</summary>
static class FishBody
{
    public static void Draw(MonsterSketch sketch)
    {
        sketch.Joints(
            face: new(-26, -84), crown: new(2, -138), nearArm: new(18, -62), farArm: new(56, -84), body: new(0, -84));
        bool isAngler = sketch.Monster.Crest == Crest.Lure;
        bool isUrchin = sketch.Monster.Crest == Crest.Spikes;
        if (isUrchin)
            sketch.Group("body", pen => Spikes(pen, sketch));
        else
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
        if (isAngler)
        {
            sketch.Group("face", pen => Jaw(pen, sketch));
            sketch.Face(0.95f, (pen, mood) => pen.At(14, -12, 0,
                () => MonsterFace.DrawEyes(pen, sketch.Monster, mood)));
        }
        else
            sketch.Face(0.95f);
        sketch.Group("nearArm", pen =>
        {
            using var fin = sketch.Shape("14,-66! 40,-74 60,-58! 50,-50 54,-40! 36,-42 16,-52!");
            pen.Draw(fin, sketch.Accent, Look.Small);
        });
        Fly.AddTo(sketch.Rig);
        AddAttack(sketch.Rig);
        AddDeath(sketch.Rig);
    }

    static void Spikes(Pen pen, MonsterSketch sketch)
    {
        const int Count = 15;
        for (int i = 0; i < Count; i++)
            pen.At(-4 * sketch.Monster.Wide, -84 * sketch.Monster.High, i * 360f / Count, () =>
                pen.Smooth("-13,-40! 0,-114! 13,-40!", sketch.Accent, Look.Small));
    }

    /// <summary>Larger than the rest of the fish.</summary>
    static void Jaw(Pen pen, MonsterSketch sketch)
    {
        using var throat = sketch.Shape("-96,-72! -60,-82 -10,-70 34,-56! 20,-30 -60,-26");
        pen.Draw(throat, Tone.Hex("#4A1238"), Look.Flat);
        foreach (var (x, high) in new[] { (-84, 34f), (-58, 26f), (-32, 32f), (-6, 22f), (16, 18f) })
            pen.At(x * sketch.Monster.Wide, -40 * sketch.Monster.High, 0, () =>
                pen.Smooth(System.FormattableString.Invariant($"-11,6! 0,{-high}! 11,6!"), Palette.OffWhite,
                    Look.Small));
        using var jaw = sketch.Shape("-104,-78! -94,-48 -40,-40 4,-46 40,-66! 48,-30 14,0 -44,6 -96,-8 -118,-44");
        pen.Draw(jaw, Tone.Lit(sketch.Main, 0.25f), MonsterSketch.Skin);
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

    /// <summary>Blows itself up, spits a bubble, and is driven back like a balloon that nobody tied.</summary>
    static void AddAttack(Rig rig) => new Score(rig, "attack", Fly.Length)
        .Swing("body", (0.18f, new(8, -6, 6, 1.24f, 1.3f)), (0.3f, new(12, -10, 9, 1.36f, 1.42f)),
            (0.38f, new(-26, 0, -9, 0.98f, 0.92f)), (0.44f, new(20, -16, 20, 0.86f, 0.84f)),
            (0.5f, new(40, -40, -24, 0.84f, 0.84f)), (0.56f, new(34, -12, 26, 0.88f, 0.88f)),
            (0.64f, new(12, -6, -10)))
        .Swing("nearArm", (0.3f, Turn(-40)), (0.38f, Turn(30)), (0.46f, Turn(-40)), (0.54f, Turn(40)))
        .Swing("farArm", (0.18f, Turn(14)), (0.3f, Turn(-10)), (0.38f, Turn(30)), (0.44f, Turn(-36)),
            (0.5f, Turn(36)), (0.56f, Turn(-36)), (0.64f, Turn(16)))
        .Swing("crest", (0.3f, Turn(-8)), (0.38f, Turn(20)), (0.5f, Turn(-20)))
        .End().Strike(Fly.Hit);

    /// <summary>Turns its belly up, and drifts off.</summary>
    static void AddDeath(Rig rig) => Reactions.Death(rig)
        .Leave("body", (0.06f, Pressed), (0.14f, new(0, 16, 14, 1, 0.9f)), (0.26f, new(4, 22, 8, 1, -0.92f)),
            (0.36f, new(-8, 0, -7, 1, -1)), (0.48f, new(8, -30, 7, 1, -1)), (0.6f, new(-6, -64, -6, 1, -1)))
        .Leave("farArm", (0.14f, Turn(20)), (0.3f, Turn(-10)), (0.45f, Turn(8)), (0.6f, Turn(-8)))
        .Leave("nearArm", (0.2f, Turn(30)), (0.4f, Turn(50)))
        .End(MonsterFace.Fallen);
}
