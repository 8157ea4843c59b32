using SkiaSharp;

namespace Art;

/// <summary>Crests that suit every body.</summary>
static class CommonCrests
{
    public static void Horns(Pen pen, SKColor main, SKColor accent)
    {
        pen.Smooth("-14,16! -40,-2 -64,-38! -74,8 -40,34!", Palette.OffWhite, Crests.Standard);
        pen.Smooth("14,16! 40,-2 62,-40! 74,8 42,34!", Palette.OffWhite, Crests.Standard);
    }

    public static void Spikes(Pen pen, SKColor main, SKColor accent) => pen.Draw(
        Shapes.Smooth(
            "-34,24! -38,-14! -16,2! -2,-34! 16,2! 44,-14! 44,20! 74,20! 56,44! 78,62! 40,70! 0,40!"),
        accent, Crests.Standard);

    public static void Sprout(Pen pen, SKColor main, SKColor accent)
    {
        pen.Limb(0, 8, 4, -20, 5, 4, Tone.Shade(accent, 0.4f), Look.Small);
        pen.Smooth("4,-18! -14,-44 -50,-42! -38,-14", accent, Crests.Standard);
        pen.Smooth("4,-18! 14,-50 54,-52! 42,-18", Tone.Lit(accent, 0.4f), Crests.Standard);
        pen.Line("M-2 -20Q-20 -34 -36 -34M10 -22Q24 -38 40 -40", 3, Tone.Shade(accent, 0.8f));
    }

    public static void Feelers(Pen pen, SKColor main, SKColor accent)
    {
        foreach (int side in new[] { -1, 1 })
        {
            pen.Limb(side * 16, 12, side * 34, -26, 4.5f, 3.5f, Tone.Shade(main, 0.8f), Look.Small);
            pen.Oval(side * 36, -34, 11, 11, accent, Crests.Shiny);
            pen.Glow(side * 36, -34, 26, accent, 0.5f);
        }
    }

    public static void Ears(Pen pen, SKColor main, SKColor accent)
    {
        pen.Smooth("-30,30! -66,-34! -6,6!", main, Crests.Standard);
        pen.Smooth("30,30! 66,-34! 6,6!", Tone.Shade(main, 0.3f), Crests.Standard);
        pen.Smooth("-30,18! -54,-18! -14,8!", accent, Look.Mark);
    }

    public static void Candle(Pen pen, SKColor main, SKColor accent)
    {
        Wax(pen);
        Flame(pen);
    }

    public static void Wax(Pen pen)
    {
        pen.Box(-12, -30, 24, 46, 5, Palette.OffWhite, Crests.Standard);
        pen.Smooth("-12,-29! 3,-29! 2,-14 -3,-12 -5,-20 -9,-16", Tone.Shade(Palette.OffWhite, 0.3f), Look.Mark);
    }

    public static void Flame(Pen pen)
    {
        pen.Smooth("0,-72! 14,-46 0,-32 -14,-46", Tone.Hex("#FFA02E"), Crests.Standard);
        pen.Smooth("0,-58! 7,-44 0,-36 -7,-44", Tone.Hex("#FFF0A0"), Look.Mark);
        pen.Glow(0, -48, 52, Tone.Hex("#FF8A2E"), 0.6f);
    }
}
