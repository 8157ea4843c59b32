namespace Art;

/// <summary>Hats of cloth, felt and straw.</summary>
static class HatArt
{
    public static void TopHat(Pen pen, Wearer who)
    {
        pen.Smooth("-38,-88! -46,-168! 4,-176 56,-172! 48,-90!", who.Main);
        pen.Smooth("-42,-112! 4,-118 50,-114! 48,-92! 4,-96 -40,-90!", who.Accent, Look.Small);
        pen.Smooth("-76,-96 -40,-90 4,-96 52,-92 90,-102 78,-76 30,-74 -30,-70 -66,-74", who.Main);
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
}
