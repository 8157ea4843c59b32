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

    const float BarnX = X + 182;
    const float BarnFoot = Foot + 30;
    const float BarnSize = 1.35f;

    static readonly SKColor Lamp = Tone.Hex("#FFE27A");

    /// <summary>The farm comes back to life, chapter by chapter.</summary>
    public static readonly Mover[] Farm =
    [
        new("torn sails", "near", X - 4, Foot - Hub, 172, pen => DrawSails(pen, true)) { Until = 1 },
        new("sails", "near", X - 4, Foot - Hub, 172, pen => DrawSails(pen, false)) { Since = 1, Turn = 24 },
        new("barn roof", "near", BarnX, BarnFoot, 130, pen => pen.At(0, 0, 0, () => BarnRoof(pen), BarnSize))
        {
            Since = 2,
        },
        Sheep("sheep", 716, 722, 1, 26, 17),
        Sheep("ewe", 652, 748, 1.15f, 18, 13),
        Sheep("lamb", 768, 746, 0.72f, 34, 9),
        new("farm lights", "near", X, Foot, 270, DrawLights) { Since = 4, IsLight = true },
        Kite("red kite", 640, 700, "#F0503E", "#FFD24A", 7),
        Kite("blue kite", 1180, 700, "#3E8BFF", "#FFF8E6", 9),
    ];

    public static void Draw(Pen pen)
    {
        pen.At(BarnX, BarnFoot, 0, () => Barn(pen), BarnSize);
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
        pen.Line("M-52-46L-38-74H16L28-46M-12-74V-46M-34-46L-20-74M8-46L-4-74", 4, Wood);
        pen.Svg("M-58 8v-54h92v54z", Roof, Soft);
        pen.Svg("M-26 8v-34h30v34z", Wall, Look.Mark);
        pen.Line("M-24-24l26 30M2-24l-26 30", 4, Roof);
    }

    static void BarnRoof(Pen pen)
    {
        pen.Svg("M-68-42L-50-78H26L44-42Z", Tone.Hex("#8A4B52"), Soft);
        pen.Line("M-54-60H34", 3, Tone.Shade(Tone.Hex("#8A4B52"), 0.5f));
        pen.Line("M-12-78V-98M-24-92H2l-6-5m6 5l-6 5", 4, Tone.Hex("#5A4A5E"));
    }

    /// <summary>Without the miller only rags hang on them.</summary>
    static void DrawSails(Pen pen, bool areTorn)
    {
        for (int i = 0; i < 4; i++)
            pen.At(0, 0, i * 90 + 20, () =>
            {
                pen.Svg(areTorn ? "M7-44h28l1-24l-8 8l-7-10l-9 14z M8-112h24l4-48h-30z" : "M6-34h30l4-126h-34z",
                    Tone.Hex("#FFF8E6"), Look.Mark);
                pen.Line("M6-62h31M6-92h32M6-122h33M21-36l2-122M6-158h34l-4 124", 3, Tone.Hex("#C9A27E"));
                pen.Line("M0 0V-162", 8, Wood);
            });
        pen.Disc(0, 0, 12, Tone.Lit(Wood), Look.Mark);
    }

    static Mover Sheep(string name, float x, float y, float size, float way, float period) =>
        new(name, "near", x, y, 40, pen => pen.At(0, 0, 0, () =>
        {
            pen.Line("M-12 10V20M-4 11V20M8 11V20M14 10V20", 5, Tone.Hex("#4A3F5E"));
            pen.Puff(0, 0, 24, 16, 8, SKColors.White, Soft);
            pen.Oval(22, -8, 8, 10, Tone.Hex("#4A3F5E"), Look.Mark);
            pen.Oval(16, -14, 6, 3, Tone.Hex("#4A3F5E"), Look.Mark);
        }, size))
        {
            Since = 3,
            Roam = way,
            Period = period,
        };

    /// <summary>Somebody behind the hill holds the line.</summary>
    static Mover Kite(string name, float x, float y, string colour, string cross, float period) =>
        new(name, "near", x, y, 350, pen =>
        {
            pen.Line("M0 0Q24-140 0-236", 2.5f, SKColors.White.Fade(0.8f));
            pen.Line("M0-236q-18 24 0 40t0 40", 4, Tone.Hex(cross));
            pen.Svg("M0-330L40-286L0-232L-40-286Z", Tone.Hex(colour), Soft);
            pen.Line("M0-326V-236M-36-286H36", 4, Tone.Hex(cross));
        })
        {
            Since = 5,
            Swing = 8,
            Period = period,
        };

    /// <summary>Windows, and a string of lanterns from the gallery to the barn.</summary>
    static void DrawLights(Pen pen)
    {
        pen.Svg("M-9-140v-14a9 9 0 0 1 18 0v14zM-9-72v-14a9 9 0 0 1 18 0v14z", Lamp, Look.Mark);
        pen.Glow(0, -110, 80, Lamp, 0.4f);
        pen.Line("M58-108Q96-46 132-74", 2.5f, Wood);
        foreach (var (x, y) in new[] { (70, -88), (88, -70), (108, -64), (126, -70) })
        {
            pen.Disc(x, y + 6, 7, Lamp, Look.Mark);
            pen.Glow(x, y + 6, 34, Tone.Hex("#FFB84A"), 0.5f);
        }
        pen.At(BarnX - X, BarnFoot - Foot, 0, () =>
        {
            pen.Svg("M-26 8v-34h30v34z", Lamp, Look.Mark);
            pen.Glow(-11, -10, 60, Tone.Hex("#FFB84A"), 0.5f);
        }, BarnSize);
    }
}
