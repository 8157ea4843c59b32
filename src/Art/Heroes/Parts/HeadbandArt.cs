using SkiaSharp;
using static Art.Shapes;

namespace Art;

/// <summary>Things worn over the hair or before the face.</summary>
static class HeadbandArt
{
    static readonly SKColor Glass = Tone.Hex("#58D7F0");
    static readonly SKColor Leaf = Tone.Hex("#5CBF4A");

    public static void Goggles(Pen pen, Wearer who)
    {
        pen.Smooth("-56,-86! 0,-98 62,-88! 62,-76! 0,-84 -56,-72!", Palette.Leather, Look.Small);
        foreach (var (x, radius) in new[] { (10f, 18f), (46f, 15f) })
        {
            pen.Disc(x, -91, radius, Tone.Hex("#D9A441"), Look.Small);
            pen.Disc(x, -91, radius - 6, Glass, new Look { Depth = 4, Rim = 0, Gloss = 0.8f });
        }
    }

    /// <summary>What doctors look through.</summary>
    public static void Mirror(Pen pen, Wearer who)
    {
        pen.Smooth("-54,-84! 0,-98 64,-90! 64,-80! 0,-86 -54,-72!", Palette.Gunmetal, Look.Small);
        pen.Oval(34, -104, 21, 22, Palette.Steel, Look.Small);
        pen.Oval(34, -104, 14, 15, Tone.Hex("#D6F4FF"), new Look { Depth = 5, Rim = 0, Gloss = 0.9f });
        pen.Disc(34, -104, 4, Palette.Ink, Look.Mark);
    }

    public static void Headphones(Pen pen, Wearer who)
    {
        pen.Smooth(
            "-42,-54 -50,-100 -6,-136 44,-120 56,-96! 46,-92! 36,-108 -4,-122 -36,-94 -28,-54", Palette.Steel,
            Look.Small);
        pen.Oval(-34, -46, 18, 22, who.Accent, new Look { Depth = 7, Rim = 4, Gloss = 0.5f });
        pen.Oval(-34, -46, 8, 11, Tone.Shade(who.Accent, 0.8f), Look.Mark);
    }

    public static void Bandana(Pen pen, Wearer who)
    {
        pen.Smooth("-50,-70 -84,-86! -76,-66 -92,-52! -52,-56", who.Accent, Look.Small);
        pen.Smooth("-54,-78! -20,-100 30,-104 62,-90! 62,-74! 20,-86 -20,-82 -52,-62!", who.Accent, Look.Small);
        pen.Line("M-50-70Q-20-90 20-94", 3, Tone.Shade(who.Accent));
    }

    public static void GasMask(Pen pen, Wearer who)
    {
        pen.Line("M-50-40L-8-24", 6, Tone.Hex("#3C3560"));
        pen.Smooth(
            "-8,-26 16,-33 48,-33 66,-24 62,0 42,14 8,12 -8,-4", Tone.Hex("#5D5A7E"), new Look { Depth = 7, Rim = 4 });
        pen.Oval(44, -6, 18, 17, Palette.Steel, Look.Metal);
        pen.Oval(44, -6, 9, 8, who.Accent, Look.Small);
    }

    public static void Crown(Pen pen, Wearer who)
    {
        pen.Smooth("-38,-96! -48,-140! -20,-120! 4,-152! 26,-122! 54,-142! 50,-98! 6,-106", Palette.Gold, Look.Metal);
        pen.Oval(6, -116, 8, 9, Tone.Hex("#FF4F6D"), new Look { Depth = 3, Rim = 2, Gloss = 0.7f });
    }

    /// <summary>A coronet that knows where the wind comes from.</summary>
    public static void WeatherVane(Pen pen, Wearer who)
    {
        pen.Limb(6, -110, 6, -172, 4, 4, Palette.Gold, Look.Small);
        pen.Smooth(
            "-58,-162! -38,-154! 34,-154! 34,-170! 66,-147! 34,-124! 34,-140! -38,-140! -58,-132! -46,-147!",
            Palette.Gold, Look.Metal);
        pen.Disc(6, -177, 9, Tone.Hex("#FF4F6D"), new Look { Depth = 3, Rim = 2, Gloss = 0.7f });
        pen.Smooth(
            "-40,-92! -46,-118! -24,-106! -14,-126! 6,-108! 26,-126! 36,-108! 56,-120! 50,-94! 6,-102", Palette.Gold,
            Look.Metal);
        pen.Disc(6, -108, 5, Tone.Hex("#4FC8FF"), Look.Small);
    }

    public static void Wreath(Pen pen, Wearer who)
    {
        pen.Smooth("-60,-74 -30,-98 10,-106 50,-100 70,-82 46,-88 10,-92 -26,-84 -52,-62", Leaf, Look.Small);
        (float X, float Y, SKColor Colour)[] flowers =
        [
            (-50, -72, who.Accent),
            (-26, -92, Palette.OffWhite),
            (4, -102, who.Accent),
            (34, -100, Palette.OffWhite),
            (60, -86, who.Accent),
        ];
        foreach (var (x, y, colour) in flowers)
            Flower(pen, x, y, colour);
    }

    public static void StarBand(Pen pen, Wearer who)
    {
        pen.Smooth("-54,-80! -10,-102 40,-102 64,-88! 64,-78! 36,-90 -8,-90 -52,-68!", Palette.Gold, Look.Small);
        pen.Star(22, -112, 28, 13, Palette.Gold, Look.Metal);
        pen.Glow(22, -112, 48, Palette.Gold, 0.4f);
    }

    static void Flower(Pen pen, float x, float y, SKColor colour)
    {
        var petals = Enumerable.Range(0, 5)
            .Select(i => Oval(x + MathF.Sin(i * MathF.Tau / 5) * 8, y - MathF.Cos(i * MathF.Tau / 5) * 8, 7, 7))
            .Aggregate((a, b) => a.Join(b));
        pen.Draw(petals, colour, Look.Small);
        pen.Disc(x, y, 4.5f, Palette.Gold, Look.Mark);
    }
}
