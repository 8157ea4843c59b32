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

    public static void Horns(Pen pen, Wearer who)
    {
        pen.Smooth("-44,-92 -78,-104 -92,-146! -62,-128 -30,-118", Palette.OffWhite);
        pen.Smooth("40,-114 66,-128 84,-158! 90,-120 62,-90", Palette.OffWhite);
        pen.Line(
            "M-64-104L-56-118M-76-114L-66-124M62-102L72-116M70-114L80-126", 3.5f, Tone.Shade(Palette.OffWhite, 0.8f));
        pen.Smooth("-60,-68! -56,-112 -16,-136 32,-132 62,-104 66,-70! 40,-80! 30,-68! 4,-78", Palette.Steel, Dome);
        pen.Smooth("-2,-136! 14,-136! 16,-82! 0,-82!", Tone.Shade(Palette.Steel, 0.4f), Look.Small);
        pen.Smooth("-62,-82! 0,-92 68,-84! 66,-70! 0,-76 -60,-66!", who.Accent, Look.Small);
        for (int x = -46; x <= 54; x += 20)
            pen.Oval(x, -80 + MathF.Abs(x - 4) * 0.07f, 3.2f, 3.2f, Palette.Gold, Look.Mark);
    }

    public static void Aviator(Pen pen, Wearer who)
    {
        pen.Smooth(
            "62,-78! 60,-108 24,-130 -22,-126 -56,-98 -62,-54 -48,-10! -22,-12! -18,-56 0,-80 32,-84",
            Palette.Leather, new Look { Depth = 10, Rim = 5 });
        pen.Line("M-2-126Q-26-104-30-70", 3.5f, Tone.Shade(Palette.Leather, 1.1f));
        pen.Disc(-38, -40, 8, Tone.Lit(Palette.Leather, 0.5f), Look.Small);
        HeadbandArt.Goggles(pen, who);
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
