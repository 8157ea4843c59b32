using SkiaSharp;

namespace Art;

/// <summary>The meadow's landmark: a mill with a farm on the highest hill.</summary>
static class Windmill
{
    const float X = 900;
    const float Foot = 672;
    const float Hub = 232;

    /// <summary>Turns the hill so that its top lies below the mill.</summary>
    public const float Crest = 1.02f;

    static readonly SKColor Wall = Tone.Hex("#FFF0D2");
    static readonly SKColor Roof = Tone.Hex("#E2553F");
    static readonly SKColor Wood = Tone.Hex("#8A5638");
    static readonly Look Soft = new() { Depth = 12, Rim = 4, BackLight = 0 };

    public static readonly Mover Sails = new("sails", "near", X - 4, Foot - Hub, 172, DrawSails) { Turn = 24 };

    public static void Draw(Pen pen)
    {
        pen.At(X + 150, Foot + 14, 0, () => Barn(pen));
        pen.At(X, Foot, 0, () => Tower(pen));
        for (int i = 0; i < 5; i++)
            pen.Puff(X - 96 + i * 46, Foot + 14, 26, 15, 8, Tone.Hex("#4B9E5E"), Look.Mark);
    }

    static void Tower(Pen pen)
    {
        pen.Svg("M-58 14L-36-214L36-214L58 14Z", Wall, Soft);
        pen.Svg("M-16 14v-44a16 16 0 0 1 32 0V14z", Wood, Look.Mark);
        pen.Svg("M-9-140v-14a9 9 0 0 1 18 0v14zM-9-72v-14a9 9 0 0 1 18 0v14z", Tone.Hex("#5A6FA0"), Look.Mark);
        pen.Line("M-34-24h12M26-44h14M-30-104h14M18-122h12M-22-176h12", 5, Tone.Shade(Wall, 0.3f));
        pen.Box(-60, -104, 120, 12, 4, Wood, Look.Small);
        pen.Line("M-54-104v-18M-26-104v-18M26-104v-18M54-104v-18M-56-122H56", 4, Wood);
        pen.Smooth("-46,-208! -40,-246 0,-282 40,-246 46,-208!", Roof, Soft);
        pen.Disc(-4, -Hub, 13, Wood, Look.Small);
    }

    static void Barn(Pen pen)
    {
        pen.Box(34, -96, 40, 104, 4, Tone.Hex("#C9D2E0"), Soft);
        pen.Smooth("32,-94! 36,-116 54,-122 72,-116 76,-94!", Tone.Hex("#9FACC6"), Soft);
        pen.Svg("M-58 8v-54h92v54z", Roof, Soft);
        pen.Svg("M-68-42L-50-76H26L44-42Z", Tone.Hex("#8A4B52"), Soft);
        pen.Svg("M-26 8v-34h30v34z", Wall, Look.Mark);
        pen.Line("M-24-24l26 30M2-24l-26 30", 4, Roof);
    }

    static void DrawSails(Pen pen)
    {
        for (int i = 0; i < 4; i++)
            pen.At(0, 0, i * 90 + 20, () =>
            {
                pen.Svg("M6-34h30l4-126h-34z", Tone.Hex("#FFF8E6"), Look.Mark);
                pen.Line("M6-62h31M6-92h32M6-122h33M21-36l2-122", 3, Tone.Hex("#C9A27E"));
                pen.Line("M0 0V-162", 8, Wood);
            });
        pen.Disc(0, 0, 12, Tone.Lit(Wood), Look.Mark);
    }
}
