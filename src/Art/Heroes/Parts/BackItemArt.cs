using SkiaSharp;

namespace Art;

/// <summary>Capes, packs and tools, and what holds them in front.</summary>
static class BackItemArt
{
    static readonly SKColor Cardboard = Tone.Hex("#D9A86A");

    public static void Cape(Pen pen, Wearer who)
    {
        pen.Smooth("-10,-64 -34,-58 -54,-20 -72,34! -52,30 -44,42! -28,34 -14,38! 0,0", who.Accent);
        pen.Line("M-34-40Q-44-6-50 24M-20-30Q-26 0-28 24", 4, Tone.Shade(who.Accent));
    }

    public static void Scarf(Pen pen, Wearer who)
    {
        pen.Smooth("-6,-66 -40,-64 -78,-76! -72,-62 -86,-50! -46,-44 -8,-52", who.Accent);
        pen.Line("M-26-58Q-48-56-66-62", 3.5f, Tone.Shade(who.Accent));
    }

    public static void Tank(Pen pen, Wearer who)
    {
        pen.Box(-36, -72, 20, 62, 10, Palette.Steel, Look.Metal);
        pen.Box(-52, -86, 10, 12, 3, Palette.Steel, Look.Small);
        pen.Box(-60, -76, 26, 70, 13, who.Accent, Look.Metal);
        pen.Line("M-58-58L-36-58M-58-24L-36-24", 5, Tone.Shade(who.Accent));
    }

    public static void Wings(Pen pen, Wearer who)
    {
        pen.Smooth(
            "-14,-50 -50,-92 -108,-110! -104,-84! -116,-70! -100,-56! -104,-40! -80,-34! -70,-18! -34,-22",
            Palette.OffWhite);
        pen.Line("M-30-48Q-62-72-98-84M-30-40Q-62-54-94-58M-30-32Q-54-38-78-38", 4, Tone.Shade(Palette.OffWhite, 0.8f));
    }

    public static void Quiver(Pen pen, Wearer who)
    {
        foreach (var (x, colour) in new[] { (-74, who.Accent), (-60, Palette.OffWhite), (-48, who.Accent) })
        {
            pen.Line($"M{x}-94L{x + 14}-60", 4, Palette.Leather);
            pen.Smooth($"{x - 8},-108! {x + 8},-112! {x + 10},-86! {x - 2},-82!", colour, Look.Small);
        }
        pen.Smooth("-76,-80! -38,-90! -18,-12 -38,0!", Palette.Leather);
        pen.Line("M-70-66L-36-74", 5, who.Accent);
    }

    public static void Parcel(Pen pen, Wearer who)
    {
        pen.Smooth("-76,-78! -22,-84! -20,-12! -74,-6!", Cardboard, new Look { Depth = 9, Rim = 5 });
        pen.Smooth("-56,-80! -44,-82! -42,-9! -54,-8!", Tone.Lit(Cardboard, 0.8f), Look.Mark);
        pen.Line("M-75-60L-21-65", 3, Tone.Shade(Cardboard, 0.8f));
        pen.Smooth("-72,-34! -58,-36! -57,-20! -71,-18!", Palette.OffWhite, Look.Mark);
        pen.Line("M-68-30L-62-31M-68-25L-61-26", 2.5f, Palette.Ink);
    }

    public static void Strap(Pen pen, Wearer who) =>
        pen.Line(Shapes.Svg("M-14-66Q-4-46-6-16").Scaled(who.Width, 1), 7, Tone.Shade(Palette.Leather, 0.6f));

    public static void Sash(Pen pen, Wearer who) =>
        pen.Line(Shapes.Svg("M-18-62Q6-44 28-16").Scaled(who.Width, 1), 7, Tone.Shade(Palette.Leather, 0.6f));

    public static void ScarfKnot(Pen pen, Wearer who)
    {
        pen.Smooth("-28,-66 0,-78 30,-68 28,-56 4,-52 -26,-56", who.Accent, Look.Small);
        pen.Line("M-16-62Q4-58 22-62", 3, Tone.Shade(who.Accent));
    }

    public static void Clasp(Pen pen, Wearer who)
    {
        pen.Smooth("-26,-66 0,-76 30,-67 16,-54 -12,-56", who.Accent, Look.Small);
        pen.Disc(14, -58, 6, Palette.Gold, Look.Small);
    }
}
