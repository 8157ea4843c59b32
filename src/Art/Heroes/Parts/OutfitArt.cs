using SkiaSharp;
using static Art.Shapes;

namespace Art;

/// <summary>Bodies in their clothes, drawn from the hip.</summary>
static class OutfitArt
{
    const string Body = "-27,-64 0,-70 28,-63 34,-40 30,-14 32,8! 0,13 -31,8! -29,-16 -33,-40";

    public static void Jacket(Pen pen, Wearer who)
    {
        var body = Cut(who, Body);
        pen.Draw(body, who.Main);
        pen.Inside(body, () =>
        {
            pen.Mark(Cut(who, "4,-70! 22,-70! 20,-30 16,14! 6,14! 8,-30"), Palette.OffWhite);
            pen.Mark(Cut(who, "4,-70! 11,-70! 13,-30 11,14! 6,14! 8,-30"), Tone.Shade(Palette.OffWhite, 0.5f));
        });
        pen.Draw(Cut(who, "-8,-70! 4,-72! 12,-44! 0,-48!"), who.Accent, Look.Small);
        pen.Draw(Cut(who, "20,-71! 30,-64! 24,-44! 16,-52!"), who.Accent, Look.Small);
        Belt(pen, who);
    }

    public static void Armour(Pen pen, Wearer who)
    {
        pen.Draw(Cut(who, Body), Tone.Shade(who.Main, 0.5f));
        pen.Draw(Cut(who, "-30,-62 2,-70 31,-61 36,-38 24,-20! 4,-14 -24,-20! -35,-40"), who.Main, Look.Metal);
        pen.Line(Svg("M6-66Q14-42 6-18").Scaled(who.Width, 1), 3.5f, Tone.Shade(who.Main, 1.4f));
        float middle = 14 * who.Width;
        pen.Oval(middle, -44, 9, 9, who.Accent, new Look { Depth = 4, Rim = 3, Gloss = 0.7f });
        pen.Glow(middle, -44, 20, who.Accent, 0.55f);
        Belt(pen, who);
    }

    public static void ShoulderPlate(Pen pen, Wearer who) =>
        pen.Smooth("-20,6 -17,-14 1,-21 18,-11 20,7! 0,12", who.Accent, Look.Metal);

    public static void Overall(Pen pen, Wearer who)
    {
        pen.Draw(Cut(who, Body), who.Accent);
        pen.Draw(Cut(who, "-22,-44! 26,-44! 29,-14 32,10! 0,14 -31,10! -27,-16"), who.Main);
        pen.Draw(Cut(who, "-24,-66! -14,-67! -10,-38! -20,-38!"), who.Main, Look.Small);
        pen.Draw(Cut(who, "18,-67! 27,-64! 26,-38! 17,-38!"), who.Main, Look.Small);
        pen.Oval(-15 * who.Width, -39, 4.5f, 4.5f, Palette.Gold, Look.Small);
        pen.Oval(21 * who.Width, -39, 4.5f, 4.5f, Palette.Gold, Look.Small);
        pen.Draw(Box(-5, -32, 24, 18, 5).Scaled(who.Width, 1), Tone.Lit(who.Main, 0.3f), Look.Small);
    }

    public static void Coat(Pen pen, Wearer who)
    {
        pen.Draw(
            Cut(who, "-27,-64 0,-70 28,-63 34,-40 32,-10 40,30! 16,26! 8,34! -14,30 -41,32! -31,-10 -33,-40"),
            who.Main);
        pen.Line(Svg("M9-66Q16-30 10 30").Scaled(who.Width, 1), 4, Tone.Shade(who.Main, 1.5f));
        for (int i = 0; i < 3; i++)
            pen.Oval(19 * who.Width, -42 + i * 16, 3.6f, 3.6f, who.Accent, Look.Small);
        pen.Draw(Cut(who, "-26,-69! 6,-74! 10,-58 -6,-50 -28,-56"), who.Accent, Look.Small);
        Belt(pen, who);
    }

    public static void Vest(Pen pen, Wearer who)
    {
        pen.Draw(Cut(who, Body), Tone.Mix(Palette.OffWhite, who.Trim, 0.25f));
        pen.Draw(Cut(who, "-27,-66! -12,-68! -4,-36 -6,12! -31,8! -29,-16 -33,-40"), who.Main);
        pen.Draw(Cut(who, "22,-66! 29,-63! 35,-40 31,-14 33,8! 20,10! 24,-30"), who.Main);
        pen.Draw(Cut(who, "-26,-12! -10,-12! -10,2! -26,2!"), who.Accent, Look.Small);
        Belt(pen, who);
    }

    /// <summary>Down to the boots.</summary>
    public static void Robe(Pen pen, Wearer who)
    {
        pen.Draw(Cut(who, "-27,-64 0,-70 28,-63 33,-40 32,-8 44,36! 4,42 -44,36! -31,-8 -33,-40"), who.Main);
        pen.Line(Svg("M-42 28Q2 36 42 28").Scaled(who.Width, 1), 6, who.Accent);
        pen.Line(Svg("M-16-4Q-20 14-24 28M18-4Q20 14 24 26").Scaled(who.Width, 1), 4, Tone.Shade(who.Main));
        pen.Draw(Cut(who, "-24,-69! 6,-74! 30,-66! 14,-44!"), who.Accent, Look.Small);
        Belt(pen, who);
    }

    public static void Hoodie(Pen pen, Wearer who)
    {
        pen.Draw(Cut(who, Body), who.Main);
        pen.Draw(Cut(who, "-34,-62 0,-76 34,-62 26,-50 2,-46 -28,-50"), Tone.Lit(who.Main, 0.4f), Look.Small);
        pen.Line("M6-48L5-30M18-48L20-32", 3.2f, who.Accent);
        pen.Draw(Cut(who, "-14,-18! 24,-18! 30,2! -20,2!"), Tone.Shade(who.Main, 0.3f), Look.Small);
    }

    static void Belt(Pen pen, Wearer who)
    {
        pen.Draw(Cut(who, "-31,-8! 0,-4 32,-9! 33,5! 0,10 -32,5!"), Palette.Leather, Look.Small);
        pen.Box(5 * who.Width, -7, 16, 15, 4, Palette.Gold, new Look { Depth = 4, Rim = 3 });
    }

    public static void ShadowOfHead(Pen pen, Wearer who)
    {
        using var body = Cut(who, Body);
        pen.Inside(body, () => pen.Oval(6, -74, 44, 22, Palette.Ink.Fade(0.3f), Look.Mark));
    }

    /// <summary>Cloth cut for the wearer's width.</summary>
    static SKPath Cut(Wearer who, PathText points) => Smooth(points).Scaled(who.Width, 1);
}
