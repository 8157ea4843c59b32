using SkiaSharp;

namespace Art;

/// <summary>Long weapons for far shots.</summary>
static class RifleArt
{
    static readonly SKColor Lens = Tone.Hex("#7FF3FF");

    public static void Scout(Pen pen, Wearer who)
    {
        Stock(pen, who);
        pen.Box(66, -9, 58, 11, 4, Palette.Gunmetal, Look.Small);
        pen.Box(118, -14, 22, 21, 5, Palette.Steel, Look.Small);
        pen.Box(-22, -14, 92, 22, 6, who.Trim, new Look { Depth = 6, Rim = 4, Gloss = 0.3f });
        pen.Box(24, -8, 34, 7, 3, Tone.Shade(who.Trim, 1.1f), Look.Mark);
        Scope(pen, who);
    }

    /// <summary>Sings through the horn of a gramophone.</summary>
    public static void Gramophone(Pen pen, Wearer who)
    {
        Stock(pen, who);
        pen.Box(62, -10, 42, 12, 4, Palette.Gunmetal, Look.Small);
        pen.Smooth("94,-10! 122,-18 146,-42! 160,-4 150,34! 124,12 94,2!", Palette.Gold, Look.Metal);
        pen.Smooth("146,-40! 158,-24 160,-4 158,14 150,32! 140,14 138,-18", Tone.Shade(Palette.Gold, 1.2f), Look.Mark);
        pen.Box(-22, -14, 92, 22, 6, who.Trim, new Look { Depth = 6, Rim = 4, Gloss = 0.3f });
        pen.Disc(26, -18, 19, Tone.Hex("#2E2A55"), new Look { Depth = 5, Rim = 3, Gloss = 0.4f });
        pen.Disc(26, -18, 7, who.Main, Look.Mark);
        pen.Disc(26, -18, 2, Palette.OffWhite, Look.Mark);
        pen.Line("M50-26L34-16", 4, Palette.Steel);
    }

    /// <summary>A cell of energy in the body and a wide emitter in front.</summary>
    public static void Beam(Pen pen, Wearer who)
    {
        Stock(pen, who);
        pen.Box(66, -9, 70, 11, 4, Palette.Gunmetal, Look.Small);
        pen.Smooth("124,-12! 150,-19! 150,12! 124,5!", who.Accent, Look.Small);
        pen.Box(-22, -14, 92, 22, 6, who.Trim, new Look { Depth = 6, Rim = 4, Gloss = 0.3f });
        pen.Box(24, -8, 34, 8, 4, who.Energy, Look.Mark);
        pen.Glow(41, -4, 30, who.Energy, 0.45f);
        Scope(pen, who);
    }

    /// <summary>Two rails with light between them.</summary>
    public static void Rail(Pen pen, Wearer who)
    {
        pen.Smooth("-56,-16! -14,-16! -10,12! -34,8! -44,22! -60,18!", who.Accent);
        pen.Box(40, -12, 96, 14, 2, who.Energy, Look.Mark);
        pen.Smooth("-22,-18 40,-22! 142,-20! 150,-12! 40,-9!", who.Trim, new Look { Depth = 5, Rim = 3 });
        pen.Smooth("-22,10 40,14! 128,12! 136,4! 40,1!", who.Trim, new Look { Depth = 5, Rim = 3 });
        pen.Box(-24, -20, 66, 34, 10, who.Trim, new Look { Depth = 7, Rim = 4, Gloss = 0.4f });
        for (int x = 62; x <= 110; x += 24)
            pen.Box(x, -24, 9, 40, 4, who.Accent, Look.Small);
        pen.Box(-4, -38, 40, 14, 7, Palette.Gunmetal, Look.Small);
        pen.Smooth("-6,12! 10,12! 4,30! -10,28!", Palette.Leather, Look.Small);
        pen.Glow(100, -4, 60, who.Energy, 0.4f);
    }

    static void Stock(Pen pen, Wearer who)
    {
        pen.Smooth("-44,-10! -14,-12! -10,8! -26,9 -44,15!", Palette.Leather, Look.Small);
        pen.Smooth("-52,-11! -42,-11! -42,16! -52,17!", who.Accent, Look.Small);
        pen.Smooth("-6,6! 10,6! 4,26! -10,24!", Palette.Leather, Look.Small);
    }

    static void Scope(Pen pen, Wearer who)
    {
        pen.Box(18, -22, 14, 10, 2, Palette.Gunmetal, Look.Small);
        pen.Box(2, -36, 52, 16, 7, Palette.Gunmetal, Look.Small);
        pen.Box(46, -39, 14, 22, 5, who.Accent, Look.Small);
        pen.Oval(57, -28, 3, 7, Lens, Look.Mark);
    }
}
