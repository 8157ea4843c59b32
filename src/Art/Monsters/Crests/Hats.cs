using SkiaSharp;

namespace Art;

/// <summary>Things that one family found and put on.</summary>
static class Hats
{
    static readonly SKColor Straws = Tone.Hex("#F2C766");

    public static void Straw(Pen pen, SKColor main, SKColor accent)
    {
        using var tube = Shapes.Smooth("6,20! 18,-50! 54,-66! 60,-52! 30,-40! 20,22!", 0.05f);
        pen.Draw(tube, Palette.OffWhite, Look.Small);
        pen.Inside(tube, () =>
        {
            foreach (int y in new[] { 2, -18, -38 })
                pen.Line($"M0 {y}L40 {y - 12}", 7, accent);
            pen.Line("M44 -70L52 -50", 7, accent);
        });
    }

    public static void Eggshell(Pen pen, SKColor main, SKColor accent)
    {
        using var shell = Shapes.Smooth(
            "-46,26! -40,-8 -4,-26 36,-10 47,26! 34,16! 22,32! 8,16! -6,32! -20,16! -32,32!");
        pen.Draw(shell, Palette.OffWhite, MonsterSketch.Skin);
        pen.Inside(shell, () =>
        {
            pen.Oval(-14, -4, 6, 5, Tone.Mix(accent, Palette.OffWhite, 0.5f), Look.Mark);
            pen.Oval(14, -10, 4, 3.5f, Tone.Mix(accent, Palette.OffWhite, 0.5f), Look.Mark);
            pen.Oval(24, 6, 6, 5, Tone.Mix(accent, Palette.OffWhite, 0.5f), Look.Mark);
        });
    }

    public static void Watchtower(Pen pen, SKColor main, SKColor accent)
    {
        pen.Box(-26, -34, 52, 50, 5, Tone.Hex("#B9835A"), Crests.Standard);
        pen.Line("M-24 -16L24 -16M-24 0L24 0", 3.5f, Tone.Hex("#7A4B38"));
        pen.Smooth("-9,14! -9,-10 0,-19 9,-10 9,14!", Palette.Ink, Look.Mark);
        pen.Smooth("-44,-28! 0,-76! 44,-28!", accent, Crests.Standard);
        pen.Smooth("1,-72! 1,-98! 32,-88! 6,-80!", Tone.Hex("#F0445A"), Look.Small);
    }

    public static void Sombrero(Pen pen, SKColor main, SKColor accent)
    {
        pen.Smooth("-92,-6! -70,16 0,26 72,16 94,-8! 60,0 0,2 -56,0", Straws, Crests.Standard);
        using var crown = Shapes.Smooth("-34,8! -28,-36 0,-52 28,-36 36,8! 0,16");
        pen.Draw(crown, Straws, Crests.Standard);
        pen.Inside(crown, () => pen.Line("M-40 -2Q0 12 42 -2", 11, accent));
    }

    public static void Nightcap(Pen pen, SKColor main, SKColor accent)
    {
        using var cap = Shapes.Smooth("-44,18! -32,-22 -2,-50 40,-46 76,-18 78,10! 58,-4 44,-8 42,18!");
        pen.Draw(cap, accent, Crests.Standard);
        pen.Inside(cap, () => pen.Line("M-28 -32L0 14M2 -54L24 8M36 -60L52 0", 8, Palette.OffWhite));
        pen.Box(-50, 8, 98, 20, 10, Palette.OffWhite, Look.Small);
        pen.Oval(78, 18, 13, 13, Palette.OffWhite, Look.Small);
    }

    public static void WindUpKey(Pen pen, SKColor main, SKColor accent)
    {
        pen.Box(-6, -30, 12, 44, 4, Palette.Steel, Look.Metal);
        using var holes = Shapes.Oval(-21, -44, 9, 10).Join(Shapes.Oval(21, -44, 9, 10));
        using var wings = Shapes.Oval(-21, -44, 23, 21).Join(Shapes.Oval(21, -44, 23, 21)).Without(holes);
        pen.Draw(wings, Palette.Gold, Look.Metal);
    }

    public static void Siren(Pen pen, SKColor main, SKColor accent)
    {
        pen.Smooth("-22,6! -20,-30 0,-44 20,-30 22,6!", Tone.Hex("#FF4A4A"), Crests.Shiny);
        pen.Box(-6, -28, 12, 26, 5, Tone.Hex("#FFE58A"), Look.Mark);
        pen.Box(-31, -2, 62, 17, 6, Palette.Gunmetal, Look.Metal);
        pen.Glow(0, -20, 58, Tone.Hex("#FF5A3A"), 0.6f);
    }

    /// <summary>One half of it has seen better days.</summary>
    public static void Aerial(Pen pen, SKColor main, SKColor accent)
    {
        pen.Thick("M-6 8L-54-64", 7, Palette.Steel, Look.Metal);
        pen.Thick("M6 8L34-34L14-58L66-70", 7, Palette.Steel, Look.Metal);
        pen.Disc(-55, -67, 9, accent, Crests.Shiny);
        pen.Disc(68, -70, 9, accent, Crests.Shiny);
        pen.Smooth("-26,14! -22,-6 0,-14 22,-6 26,14!", Palette.Gunmetal, Look.Metal);
    }

    /// <summary>A small shrine with a light in it.</summary>
    public static void Shrine(Pen pen, SKColor main, SKColor accent)
    {
        var wood = Tone.Hex("#C9503F");
        pen.Box(-46, 0, 92, 16, 4, Tone.Hex("#B9B4C8"), Look.Small);
        pen.At(0, -14, 0, () => CommonCrests.Candle(pen, main, accent), 0.72f);
        foreach (int x in new[] { -36, 26 })
            pen.Box(x, -74, 11, 76, 3, wood, Look.Small);
        pen.Smooth("-74,-66! -50,-76 -26,-94 0,-112! 26,-94 50,-76 74,-66! 60,-58 0,-66 -60,-58", accent,
            Crests.Standard);
        pen.Disc(0, -112, 8, Palette.Gold, Crests.Shiny);
    }

    public static void Propeller(Pen pen, SKColor main, SKColor accent)
    {
        pen.Box(-3.5f, -38, 7, 30, 3, Palette.Steel, Look.Small);
        pen.Smooth("0,-36! -20,-48 -50,-42 -46,-30 -20,-32", Tone.Hex("#F0445A"), Look.Small);
        pen.Smooth("0,-36! 20,-44 50,-46 48,-32 20,-30", Tone.Hex("#3E8BFF"), Look.Small);
        using var cap = Shapes.Smooth("-38,20! -32,-6 0,-20 32,-6 38,20! 0,26");
        pen.Draw(cap, Palette.Gold, Crests.Standard);
        pen.Inside(cap, () => pen.Smooth("-12,30! -9,-24! 9,-24! 12,30!", Tone.Hex("#F0445A"), Look.Mark));
    }

    public static void TopHat(Pen pen, SKColor main, SKColor accent) => pen.At(4, 4, 9, () =>
    {
        var felt = Tone.Hex("#4B3A6E");
        using var hat = Shapes.Smooth("-25,6! -30,-50! 0,-56 30,-50! 25,6!", 0.25f);
        pen.Draw(hat, felt, Crests.Standard);
        pen.Inside(hat, () => pen.Box(-40, -12, 80, 13, 0, accent, Look.Mark));
        pen.Smooth("-46,2! 0,10 46,2! 40,16 0,20 -40,16", felt, Look.Small);
    });

    public static void Helmet(Pen pen, SKColor main, SKColor accent)
    {
        pen.Smooth("-40,-4! -66,-14 -78,-48! -48,-36 -26,-20!", Palette.OffWhite, Crests.Standard);
        pen.Smooth("40,-4! 66,-14 78,-48! 48,-36 26,-20!", Palette.OffWhite, Crests.Standard);
        pen.Smooth("-50,24! -44,-14 0,-34 44,-14 50,24! 0,32", Palette.Steel, Look.Metal);
        pen.Smooth("-54,16! 0,24 54,16! 54,30 0,38 -54,30", Palette.Gold, Look.Small);
        pen.Smooth("-7,18! -6,-32! 6,-32! 7,18!", Palette.Gold, Look.Small);
    }
}
