using SkiaSharp;

namespace Art;

/// <summary>Things worn over the hair or before the face.</summary>
static class HeadbandArt
{
    static readonly SKColor Glass = Tone.Hex("#58D7F0");

    public static void Goggles(Pen pen, Wearer who)
    {
        pen.Smooth("-56,-86! 0,-98 62,-88! 62,-76! 0,-84 -56,-72!", Palette.Leather, Look.Small);
        foreach (var (x, radius) in new[] { (10f, 18f), (46f, 15f) })
        {
            pen.Disc(x, -91, radius, Tone.Hex("#D9A441"), Look.Small);
            pen.Disc(x, -91, radius - 6, Glass, new Look { Depth = 4, Rim = 0, Gloss = 0.8f });
        }
    }

    public static void Bandana(Pen pen, Wearer who)
    {
        pen.Smooth("-50,-70 -84,-86! -76,-66 -92,-52! -52,-56", who.Accent, Look.Small);
        pen.Smooth("-54,-78! -20,-100 30,-104 62,-90! 62,-74! 20,-86 -20,-82 -52,-62!", who.Accent, Look.Small);
        pen.Line("M-50-70Q-20-90 20-94", 3, Tone.Shade(who.Accent));
    }

    public static void Crown(Pen pen, Wearer who)
    {
        pen.Smooth("-38,-96! -48,-140! -20,-120! 4,-152! 26,-122! 54,-142! 50,-98! 6,-106", Palette.Gold, Look.Metal);
        pen.Oval(6, -116, 8, 9, Tone.Hex("#FF4F6D"), new Look { Depth = 3, Rim = 2, Gloss = 0.7f });
    }
}
