using SkiaSharp;
using static Art.Shapes;

namespace Art;

/// <summary>Something on the head, drawn from the neck.</summary>
/// <param name="Hides">The hair shows only below it.</param>
public sealed record Headwear(PartDrawing? Front, PartDrawing? Back = null, bool Hides = false)
{
    /// <summary>No room on top for ears or feelers.</summary>
    public bool CoversCrown { get; init; } = Hides;

    public static readonly Headwear None = new(Front: null);
    public static readonly Headwear Goggles = new(HeadwearArt.Goggles);
    public static readonly Headwear Cap = new(HeadwearArt.Cap) { CoversCrown = true };
    public static readonly Headwear HardHat = new(HeadwearArt.HardHat, Hides: true);
    public static readonly Headwear Hood = new(HeadwearArt.HoodFront, HeadwearArt.HoodBack, Hides: true);
    public static readonly Headwear Headphones = new(HeadwearArt.Headphones);
    public static readonly Headwear Bandana = new(HeadwearArt.Bandana);
    public static readonly Headwear GasMask = new(HeadwearArt.GasMask);
    public static readonly Headwear Horns = new(HeadwearArt.Horns, Hides: true);
    public static readonly Headwear Brim = new(HeadwearArt.Brim) { CoversCrown = true };
    public static readonly Headwear Beanie = new(HeadwearArt.Beanie, Hides: true);
    public static readonly Headwear Crown = new(HeadwearArt.Crown) { CoversCrown = true };
}

static class HeadwearArt
{
    static readonly Look Dome = new() { Depth = 11, Rim = 6, Gloss = 0.55f };
    static readonly SKColor Glass = Tone.Hex("#58D7F0");
    static readonly SKColor Lamp = Tone.Hex("#FFF3B0");

    public static void Goggles(Pen pen, Wearer who)
    {
        pen.Smooth("-56,-86! 0,-98 62,-88! 62,-76! 0,-84 -56,-72!", Palette.Leather, Look.Small);
        foreach (var (x, radius) in new[] { (10f, 18f), (46f, 15f) })
        {
            pen.Oval(x, -91, radius, radius, Tone.Hex("#D9A441"), Look.Small);
            pen.Oval(x, -91, radius - 6, radius - 6, Glass, new Look { Depth = 4, Rim = 0, Gloss = 0.8f });
        }
    }

    public static void Cap(Pen pen, Wearer who)
    {
        pen.Smooth("-56,-78! -54,-112 -16,-134 30,-130 58,-104 62,-80!", who.Accent);
        pen.Line("M8-130Q-8-108-10-82", 3.5f, Tone.Shade(who.Accent));
        pen.Smooth("8,-84! 56,-94 98,-82 102,-70! 56,-74 14,-70!", Tone.Shade(who.Accent, 0.5f), Look.Small);
        pen.Oval(34, -106, 12, 12, Palette.OffWhite, Look.Small);
    }

    public static void HardHat(Pen pen, Wearer who)
    {
        pen.Smooth("-60,-76! -58,-116 -18,-142 30,-138 62,-108 66,-78!", who.Accent, Dome);
        pen.Limb(-64, -76, 76, -78, 7, 7, Tone.Shade(who.Accent, 0.3f), Look.Small);
        pen.Smooth("-6,-144! 12,-146! 18,-82! -4,-82!", Tone.Lit(who.Accent, 0.6f), Look.Small);
        pen.Oval(40, -102, 14, 14, Lamp, new Look { Depth = 4, Rim = 3 });
        pen.Glow(44, -102, 34, Tone.Hex("#FFE88A"), 0.6f);
    }

    public static void HoodFront(Pen pen, Wearer who)
    {
        var hood = Smooth(
            "66,-58! 58,-84 34,-92 2,-88 -22,-70 -30,-40 -22,-6 0,8! -34,18 -66,4 -78,-40 -74,-92 -96,-128! -44,-134 " +
            "12,-140 56,-122 78,-86");
        pen.Draw(hood, who.Main, new Look { Depth = 11, Rim = 6 });
        pen.Line("M66-62Q58-86 32-97Q14-98 0-93Q-18-86-27-73Q-36-56-35-40Q-34-20-28-6", 5, who.Accent);
        pen.Line("M-70-112Q-46-104-34-84", 3.5f, Tone.Shade(who.Main, 1.2f));
    }

    public static void HoodBack(Pen pen, Wearer who) =>
        pen.Smooth("0,-118 -46,-110 -72,-70 -70,-20 -44,8 0,12 30,0 40,-60", Tone.Shade(who.Main, 0.6f));

    public static void Headphones(Pen pen, Wearer who)
    {
        var band = Smooth("-42,-54 -50,-100 -6,-136 44,-120 56,-96! 46,-92! 36,-108 -4,-122 -36,-94 -28,-54");
        pen.Draw(band, Palette.Steel, Look.Small);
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
        var rubber = Tone.Hex("#5D5A7E");
        pen.Smooth("-8,-40 14,-52 50,-50 66,-36 62,-8 40,10 8,8 -8,-12", rubber, new Look { Depth = 7, Rim = 4 });
        pen.Oval(44, -12, 19, 18, Palette.Steel, Look.Metal);
        pen.Oval(44, -12, 10, 9, who.Accent, Look.Small);
        pen.Line("M-50-46L-8-34", 6, Tone.Hex("#3C3560"));
    }

    public static void Horns(Pen pen, Wearer who)
    {
        pen.Smooth("-44,-92 -78,-104 -92,-146! -62,-128 -30,-118", Palette.OffWhite);
        pen.Smooth("40,-114 66,-128 84,-158! 90,-120 62,-90", Palette.OffWhite);
        pen.Smooth("-60,-68! -56,-112 -16,-136 32,-132 62,-104 66,-70! 40,-80! 30,-68! 4,-78", Palette.Steel, Dome);
        pen.Smooth("-62,-82! 0,-92 68,-84! 66,-70! 0,-76 -60,-66!", who.Accent, Look.Small);
    }

    public static void Brim(Pen pen, Wearer who)
    {
        pen.Smooth("-42,-92! -44,-132 -14,-150 8,-140 34,-152 50,-128 54,-94!", who.Accent);
        pen.Smooth("-44,-104! 0,-112 54,-106! 54,-94! 0,-98 -43,-92!", Palette.Gold, Look.Small);
        pen.Smooth("-94,-100 -50,-96 4,-102 60,-96 104,-108 84,-78 30,-74 -30,-74 -76,-80", who.Accent);
    }

    public static void Beanie(Pen pen, Wearer who)
    {
        pen.Oval(0, -142, 15, 14, Palette.OffWhite, Look.Small);
        pen.Smooth("-56,-78! -56,-112 -18,-136 30,-134 60,-106 63,-80!", who.Accent);
        pen.Smooth("-60,-92! 0,-100 66,-94! 66,-74! 0,-80 -60,-72!", Tone.Lit(who.Accent, 0.7f));
        for (int x = -44; x < 60; x += 15)
            pen.Line($"M{x}-90L{x + 1}-78", 3, Tone.Shade(who.Accent, 0.6f).Fade(0.6f));
    }

    public static void Crown(Pen pen, Wearer who)
    {
        pen.Smooth("-38,-96! -48,-140! -20,-120! 4,-152! 26,-122! 54,-142! 50,-98! 6,-106", Palette.Gold, Look.Metal);
        pen.Oval(6, -116, 8, 9, Tone.Hex("#FF4F6D"), new Look { Depth = 3, Rim = 2, Gloss = 0.7f });
    }
}
