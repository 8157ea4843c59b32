using SkiaSharp;

namespace Art;

/// <summary>Hard things that cover the head.</summary>
static class HelmetArt
{
    static readonly Look Dome = new() { Depth = 11, Rim = 6, Gloss = 0.55f };
    const string BubbleEdge = "M4-146A88 88 0 1 1 3.9-146Z";
    static readonly SKColor Lamp = Tone.Hex("#FFF3B0");

    public static void HardHat(Pen pen, Wearer who)
    {
        pen.Smooth("-60,-76! -58,-116 -18,-142 30,-138 62,-108 66,-78!", who.Accent, Dome);
        pen.Limb(-64, -76, 76, -78, 7, 7, Tone.Shade(who.Accent, 0.3f), Look.Small);
        pen.Smooth("-6,-144! 12,-146! 18,-82! -4,-82!", Tone.Lit(who.Accent, 0.6f), Look.Small);
        pen.Oval(40, -102, 14, 14, Lamp, new Look { Depth = 4, Rim = 3 });
        pen.Glow(44, -102, 34, Tone.Hex("#FFE88A"), 0.6f);
    }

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

    /// <summary>Glass: the front is only its edge and a gleam, so the face stays free.</summary>
    public static void Bubble(Pen pen, Wearer who)
    {
        pen.Thick(BubbleEdge, 9, Tone.Hex("#DDF6FF"), Look.Small);
        pen.Line("M-58-92Q-40-126-4-132M-66-74L-67-66", 8, SKColors.White.Fade(0.75f));
        pen.Smooth("-50,14! 4,22 58,14! 64,34! 4,44 -56,34!", who.Accent, Look.Metal);
    }

    public static void BubbleBack(Pen pen, Wearer who) =>
        pen.Svg(BubbleEdge, Tone.Hex("#8FD0F0"), new Look { Depth = 12, Rim = 0 });
}
