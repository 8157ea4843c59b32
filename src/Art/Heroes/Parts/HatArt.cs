using SkiaSharp;
using static Art.Shapes;

namespace Art;

/// <summary>Hats of cloth, felt and straw.</summary>
static class HatArt
{
    static readonly SKColor StrawColour = Tone.Hex("#F2CE7A");

    public static void Cap(Pen pen, Wearer who)
    {
        pen.Smooth("-56,-78! -54,-112 -16,-134 30,-130 58,-104 62,-80!", who.Accent);
        pen.Line("M8-130Q-8-108-10-82", 3.5f, Tone.Shade(who.Accent));
        pen.Smooth("8,-84! 56,-94 98,-82 102,-70! 56,-74 14,-70!", Tone.Shade(who.Accent, 0.5f), Look.Small);
        pen.Oval(34, -106, 12, 12, Palette.OffWhite, Look.Small);
    }

    public static void Brim(Pen pen, Wearer who)
    {
        FeltCrown(pen, who);
        FeltEdge(pen, who);
    }

    static void FeltCrown(Pen pen, Wearer who) =>
        pen.Smooth("-42,-92! -44,-132 -14,-150 8,-140 34,-152 50,-128 54,-94!", who.Accent);

    static void FeltEdge(Pen pen, Wearer who)
    {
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

    public static void TopHat(Pen pen, Wearer who)
    {
        pen.Smooth("-38,-88! -46,-168! 4,-176 56,-172! 48,-90!", who.Main);
        pen.Smooth("-42,-112! 4,-118 50,-114! 48,-92! 4,-96 -40,-90!", who.Accent, Look.Small);
        pen.Smooth("-76,-96 -40,-90 4,-96 52,-92 90,-102 78,-76 30,-74 -30,-70 -66,-74", who.Main);
    }

    public static void Toque(Pen pen, Wearer who)
    {
        var dough = Oval(-34, -128, 28, 26)
            .Join(Oval(6, -146, 32, 30))
            .Join(Oval(46, -128, 27, 25))
            .Join(Oval(6, -118, 40, 22));
        pen.Draw(dough, Palette.OffWhite, new Look { Depth = 11, Rim = 4 });
        pen.Line("M-14-112Q-20-128-16-144M22-112Q28-126 24-142", 4, Tone.Shade(Palette.OffWhite, 0.7f));
        pen.Smooth("-54,-74! 4,-84 62,-78! 60,-106! 4,-112 -50,-102!", Palette.OffWhite);
        pen.Line("M-50-84Q4-94 58-88", 5, who.Accent);
    }

    public static void Wizard(Pen pen, Wearer who)
    {
        pen.Smooth("-42,-92! -34,-130 -48,-164 -92,-186! -50,-204 -2,-190 30,-150 54,-94!", who.Main);
        pen.Smooth("-42,-110! 4,-116 52,-110! 54,-92! 4,-98 -42,-90!", who.Accent, Look.Small);
        pen.Box(2, -116, 20, 24, 5, Palette.Gold, Look.Small);
        pen.Star(4, -146, 13, 6, Palette.Gold, Look.Mark);
        pen.Star(-24, -178, 9, 4, Palette.Gold, Look.Mark);
        pen.Smooth("-106,-92 -50,-94 4,-100 60,-94 116,-104 92,-74 30,-72 -36,-70 -86,-72", who.Main);
    }

    public static void Straw(Pen pen, Wearer who)
    {
        pen.Smooth(
            "-112,-66! -60,-104 2,-150 16,-150 70,-108 118,-74! 66,-78 0,-76 -60,-70", StrawColour,
            new Look { Depth = 12, Rim = 6 });
        var weave = Tone.Shade(StrawColour, 0.55f);
        pen.Line("M-92-76Q0-98 98-82M-66-94Q4-114 74-100M-38-116Q6-130 46-120", 3.5f, weave);
        pen.Line("M2-144Q-30-112-50-76M14-144Q30-112 44-80", 3, weave.Fade(0.7f));
    }

    public static void Tricorn(Pen pen, Wearer who)
    {
        pen.Smooth("-46,-88! -42,-128 4,-144 46,-126 56,-90!", Tone.Shade(who.Main, 0.5f));
        pen.Smooth("-104,-108! -66,-118 -22,-106 14,-142! 44,-112 76,-114 108,-96! 70,-72 4,-74 -56,-68", who.Main);
        pen.Line("M-96-106Q-62-108-20-96Q-2-104 14-130Q34-102 74-104L98-96", 5.5f, Palette.Gold);
        pen.Oval(12, -94, 10, 9, Palette.OffWhite, Look.Small);
        pen.Oval(8, -95, 2.5f, 3, Palette.Ink, Look.Mark);
        pen.Oval(16, -95, 2.5f, 3, Palette.Ink, Look.Mark);
    }

    public static void Jester(Pen pen, Wearer who)
    {
        pen.Smooth("-54,-80! -58,-116 -90,-124 -112,-88! -116,-136 -70,-164 -14,-138 4,-112 6,-82!", who.Main);
        pen.Smooth("62,-80! 66,-112 92,-120 112,-94! 110,-140 68,-160 26,-136 4,-112 6,-82!", who.Accent);
        pen.Disc(-112, -84, 11, Palette.Gold, Look.Small);
        pen.Disc(112, -90, 11, Palette.Gold, Look.Small);
        pen.Smooth(
            "-58,-78! -34,-90! -16,-78! 4,-92! 24,-78! 44,-92! 66,-78! 60,-66! 0,-72 -56,-64!", Palette.OffWhite,
            Look.Small);
    }

    public static void Propeller(Pen pen, Wearer who)
    {
        pen.Limb(4, -134, 4, -150, 4, 4, Palette.Steel, Look.Small);
        pen.Smooth("4,-154 -30,-168 -62,-160 -58,-148 -30,-146", who.Accent, Look.Small);
        pen.Smooth("4,-154 38,-142 70,-150 66,-162 36,-166", Palette.Gold, Look.Small);
        pen.Disc(4, -154, 6, Palette.OffWhite, Look.Small);
        var dome = Smooth("-56,-78! -54,-112 -18,-136 28,-134 58,-106 64,-80!");
        pen.Draw(dome, who.Main);
        pen.Inside(dome, () =>
        {
            pen.Smooth("4,-140! -22,-110 -20,-70! 22,-70! 26,-110", who.Accent, Look.Mark);
            pen.Smooth("-60,-110! -46,-120! -48,-70! -70,-70!", who.Accent, Look.Mark);
        });
        pen.Smooth("20,-84! 60,-90 94,-78 96,-68! 56,-72 22,-72!", Palette.Gold, Look.Small);
    }
}
