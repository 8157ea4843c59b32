namespace Art;

/// <summary>Hard things that cover the head.</summary>
static class HelmetArt
{
    static readonly Look Dome = new() { Depth = 11, Rim = 6, Gloss = 0.55f };

    /// <summary>Open in front, with a guard for the cheek.</summary>
    public static void Knight(Pen pen, Wearer who)
    {
        pen.Smooth(
            "68,-70! 64,-106 30,-134 -20,-132 -56,-106 -66,-58 -58,-2 -24,10! -6,-6! -18,-40! -10,-72! 26,-84",
            Palette.Steel, Dome);
        pen.Smooth("-60,-76! -4,-90 70,-88! 68,-72! 0,-74 -60,-60!", who.Accent, Look.Small);
        pen.Line("M-50-24L-26-20M-46-12L-24-8", 4, Tone.Shade(Palette.Steel, 1.2f));
        pen.Disc(-38, -48, 9, Palette.Gold, Look.Small);
    }

    public static void KnightPlume(Pen pen, Wearer who)
    {
        pen.Smooth(
            "14,-126 0,-168 -52,-184 -100,-160 -118,-104 -104,-62! -92,-92 -76,-74! -72,-108 -40,-112", who.Accent);
        pen.Line("M-4-140Q-60-160-96-104M-20-128Q-58-136-80-100", 3.5f, Tone.Shade(who.Accent));
    }
}
