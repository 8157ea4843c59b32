using SkiaSharp;

namespace Art;

/// <summary>Cacti, boulders and what travellers left behind.</summary>
static class CanyonProps
{
    const float Foot = 822;
    static readonly SKColor Stone = Tone.Hex("#C9826A");
    static readonly SKColor Wood = Tone.Hex("#A8704C");
    static readonly SKColor Straw = Tone.Hex("#C9924E");
    static readonly Look Fleshy = new() { Depth = 11, Rim = 5, BackLight = 0.2f };

    public static readonly Mover Tumbleweed = new("tumbleweed", "props", 500, 796, 34, DrawTumbleweed)
    {
        Drift = 74,
        Turn = 140,
        Bob = 22,
    };

    public static void Draw(Strip strip) => strip.Put(pen =>
    {
        var green = strip.Land.Leaf;
        Boulders(pen, 70, 1);
        Saguaro(pen, green, 170, 1.1f);
        Pear(pen, green, 280, 0.9f);
        Sign(pen, 440);
        Saguaro(pen, green, 590, 0.72f);
        Boulders(pen, 690, 0.7f);
        Agave(pen, green, 850, 1);
        Saguaro(pen, green, 1010, 0.95f);
        Boulders(pen, 1110, 1.15f);
        Pear(pen, green, 1230, 1);
        Wheel(pen, 1340);
        Agave(pen, green, 1450, 0.8f);
    }, ink: 4);

    static void Saguaro(Pen pen, SKColor green, float x, float size) => pen.At(x, Foot, 0, () =>
    {
        pen.Compose(() =>
        {
            pen.Thick("M-8-62H-46V-108", 26, Tone.Shade(green, 0.15f), Fleshy);
            pen.Thick("M8-86H46V-146", 24, Tone.Shade(green, 0.15f), Fleshy);
        }, () => pen.Box(-21, -196, 42, 204, 21, green, Fleshy));
        pen.Line("M-7-176V-6M8-176V-6M-46-100v10M46-138v14", 3.5f, Tone.Shade(green, 0.6f).Fade(0.8f));
        foreach (var (flowerX, flowerY) in new[] { (-4, -196f), (46, -158f) })
            pen.Star(flowerX, flowerY, 13, 7, Tone.Hex("#FF7BAC"), Look.Mark);
    }, size);

    static void Pear(Pen pen, SKColor green, float x, float size) => pen.At(x, Foot, 0, () =>
    {
        pen.Compose(
            () => pen.At(32, -34, 28, () => pen.Oval(0, 0, 22, 32, Tone.Shade(green, 0.2f), Fleshy)),
            () => pen.At(-34, -60, -24, () => pen.Oval(0, 0, 20, 28, Tone.Shade(green, 0.1f), Fleshy)),
            () => pen.Oval(-4, -26, 30, 36, green, Fleshy));
        foreach (var (fruitX, fruitY) in new[] { (-46, -88f), (-24, -90f), (46, -64f) })
            pen.Oval(fruitX, fruitY, 6, 8, Tone.Hex("#F2554B"), Look.Mark);
        pen.Line("M-16-36l5-5M4-42l5-5M8-18l5-5M-10-14l5-5M34-36l5-5M-36-62l5-5", 3, Tone.Lit(green, 2));
    }, size);

    static void Agave(Pen pen, SKColor green, float x, float size) => pen.At(x, Foot, 0, () =>
    {
        var blue = Tone.Mix(green, Tone.Hex("#6FA8C8"), 0.4f);
        pen.Compose(
            () => pen.Smooth(
                "-24,4! -44,-34 -74,-54! -40,-56 0,-4! 40,-56 74,-54! 44,-34 24,4!", Tone.Shade(blue, 0.25f)),
            () => pen.Smooth("-22,6! -34,-44 -42,-80! -14,-52 0,-92! 14,-52 42,-80! 34,-44 22,6!", blue, Fleshy));
    }, size);

    static void Boulders(Pen pen, float x, float size) => pen.At(x, Foot, 0, () =>
    {
        pen.Compose(
            () => pen.Smooth("10,6! 20,-26! 46,-38 70,-24! 82,6!", Tone.Shade(Stone, 0.25f)),
            () => pen.Smooth("-66,6! -58,-34! -22,-62 20,-48! 38,-14 40,6!", Stone));
        pen.Line("M-30-36l16 10l-6 12M52-20l10 8", 4, Tone.Shade(Stone, 0.6f));
    }, size);

    static void Sign(Pen pen, float x) => pen.At(x, Foot, 0, () =>
    {
        pen.Compose(
            () => pen.Box(-7, -104, 14, 112, 4, Wood, Look.Small),
            () => pen.SoftSvg("M-50-96H38L60-78L38-60H-50Z", 3, Tone.Lit(Wood, 0.5f), Look.Small));
        pen.Line("M-32-78H18M8-88l12 10l-12 10", 6, Tone.Shade(Wood, 0.9f));
    });

    static void Wheel(Pen pen, float x) => pen.At(x, Foot - 32, 0, () =>
    {
        using var rim = Shapes.Oval(0, 0, 42, 42);
        using var hole = Shapes.Oval(0, 0, 31, 31);
        using var ring = rim.Without(hole);
        pen.Compose(() =>
        {
            for (int spoke = 0; spoke < 4; spoke++)
                pen.At(0, 0, spoke * 45 + 12, () => pen.Box(-36, -3.5f, 72, 7, 2, Wood, Look.Small));
        }, () => pen.Draw(ring, Tone.Lit(Wood, 0.3f), Look.Small), () => pen.Disc(0, 0, 10, Wood, Look.Small));
    });

    static void DrawTumbleweed(Pen pen)
    {
        pen.Compose(() => pen.Puff(0, 0, 24, 24, 11, Straw, new Look { Depth = 0.1f, Rim = 0, BackLight = 0 }));
        pen.Line("M-18-8q16-16 32 2q8 16-10 20q-20 4-20-12q4-14 18-10M-14 12q-8-20 8-28M16 10q6-14-6-24", 3.5f,
            Tone.Shade(Straw, 0.8f));
        pen.Line("M-10-16q14-6 22 6M-18 2q8 16 24 14", 3, Tone.Lit(Straw, 1.6f));
    }
}
