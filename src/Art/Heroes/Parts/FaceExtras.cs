using SkiaSharp;

namespace Art;

/// <summary>Beards, glasses and marks in the skin.</summary>
static class FaceExtras
{
    static readonly SKColor DarkGlass = Tone.Hex("#2E2A55");

    public static void Shades(Pen pen, Wearer who)
    {
        var look = new Look { Depth = 5, Rim = 3, Gloss = 0.5f };
        pen.Line("M-30-56L-6-60M24-58L36-58", 4, Palette.Ink);
        pen.Smooth("-8,-62! 26,-62! 24,-38 6,-34 -6,-44", DarkGlass, look);
        pen.Smooth("34,-62! 62,-62! 58,-42 46,-36 36,-42", DarkGlass, look);
    }

    public static void RoundGlasses(Pen pen, Wearer who)
    {
        var glass = Tone.Hex("#BFF2FF").Fade(0.22f);
        pen.Oval(11, -46, 17, 18, glass, Look.Mark);
        pen.Oval(46, -46, 14, 17, glass, Look.Mark);
        pen.Line(
            "M28-46A17 18 0 1 1 27.9-46.5M60-46A14 17 0 1 1 59.9-46.5M28-48L33-48M-6-48L-28-52", 4.2f, Palette.Gold);
    }

    public static void FullBeard(Pen pen, Wearer who)
    {
        pen.Smooth("-26,-34! -6,-22 12,-24 28,-20 48,-26 60,-34! 58,-2 36,20 8,20 -20,6", who.Hair);
        pen.Strands(who, "M2 12Q0 2 4-6", "M24 14Q24 6 26 0");
    }

    public static void LongBeard(Pen pen, Wearer who)
    {
        pen.Smooth("-28,-36! -6,-24 12,-26 28,-22 48,-28 60,-36! 62,4 46,40 30,66! 12,44 -14,20", who.Hair);
        pen.Strands(who, "M0 14Q8 30 22 44", "M24 6Q26 26 28 50", "M44 4Q42 20 36 36");
    }

    public static void Freckles(Pen pen, Wearer who)
    {
        var colour = Tone.Shade(who.Skin, 0.95f);
        foreach (var (x, y) in new[] { (-8, -32), (0, -27), (8, -31), (46, -31), (53, -28) })
            pen.Disc(x, y, 2.1f, colour, Look.Mark);
    }

    public static void Plaster(Pen pen, Wearer who) => pen.At(-6, -22, -20, () =>
    {
        pen.Box(-13, -5, 26, 10, 5, Tone.Hex("#FFE0B0"), Look.Mark);
        pen.Box(-5, -5, 10, 10, 1, Tone.Hex("#F0B884"), Look.Mark);
    });

    public static void Scar(Pen pen, Wearer who) =>
        pen.Line("M-6-74L2-24M-8-32L6-36", 3.6f, Tone.Shade(who.Skin, 0.8f));

    /// <summary>Two bars of paint under the eyes.</summary>
    public static void WarPaint(Pen pen, Wearer who) =>
        pen.Line("M-4-28L18-27M38-27L55-28", 6, who.Accent);

    public static void Earring(Pen pen, Wearer who)
    {
        pen.Line("M-30-30A9 11 0 1 1-30.1-30", 4.5f, Palette.Gold);
        pen.Smooth("20,-12 32,-16 44,-14 34,-4", Tone.Hex("#D63A5E"), Look.Mark);
    }

    public static void Wrinkles(Pen pen, Wearer who) =>
        pen.Line("M-10-40L-18-44M-10-36L-19-36M8-16Q4-10 8-4", 3, Tone.Shade(who.Skin, 0.85f));
}
