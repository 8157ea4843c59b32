using SkiaSharp;

namespace Art;

/// <summary>Trees, bushes and fences beside the road through the meadow.</summary>
static class MeadowProps
{
    const float Foot = 820;
    static readonly Look Leafy = new() { Depth = 15, Rim = 6, BackLight = 0.2f };
    static readonly SKColor Wood = Tone.Hex("#A06A48");
    static readonly SKColor Hay = Tone.Hex("#F0C860");

    public static readonly Mover Butterfly = new("butterfly", "props", 700, 720, 16, DrawButterfly)
    {
        Drift = 26,
        Bob = 26,
    };

    public static void Draw(Strip strip) => strip.Put(pen =>
    {
        var leaf = strip.Land.Leaf;
        Poplar(pen, leaf, 60, 0.9f);
        Tree(pen, leaf, 150, 1.05f);
        Tree(pen, leaf, 268, 0.8f);
        Bush(pen, leaf, 350, 0.9f);
        Fence(pen, 420, 4);
        Bale(pen, 690, 1);
        Bale(pen, 748, 0.8f);
        Bush(pen, leaf, 850, 0.8f);
        Tree(pen, leaf, 1010, 1.15f);
        Bush(pen, leaf, 1100, 1);
        Fence(pen, 1170, 3);
        Bush(pen, leaf, 1350, 0.7f);
        Poplar(pen, leaf, 1420, 1.05f);
        Poplar(pen, leaf, 1484, 0.85f);
    }, ink: 4);

    static void Tree(Pen pen, SKColor leaf, float x, float size) => pen.At(x, Foot, 0, () =>
    {
        pen.Compose(
            () => pen.Smooth("-15,6! -8,-30 -10,-84! 10,-84! 8,-30 17,6!", Wood),
            () => pen.Puff(38, -112, 40, 34, 8, Tone.Mix(leaf, Tone.Hex("#2C7F78"), 0.4f), Leafy),
            () => pen.Puff(-8, -138, 60, 52, 10, leaf, Leafy));
        pen.Line("M-44-150q8-14 20-12M-16-172q10-10 20-4M-26-122q10-12 22-8", 5, Tone.Lit(leaf, 1.2f).Fade(0.8f));
        pen.Line("M20-134q12 2 14-8M10-104q14 2 18-8", 5, Tone.Mix(leaf, Tone.Hex("#1F6A62"), 0.6f).Fade(0.8f));
        foreach (var (appleX, appleY) in new[] { (-30, -106f), (8, -144f), (-46, -132f), (30, -110f) })
            pen.Disc(appleX, appleY, 7, Tone.Hex("#F2554B"), Look.Mark);
    }, size);

    static void Poplar(Pen pen, SKColor leaf, float x, float size) => pen.At(x, Foot, 0, () =>
    {
        var cool = Tone.Mix(leaf, Tone.Hex("#2E9C7A"), 0.45f);
        pen.Compose(
            () => pen.Box(-7, -50, 14, 56, 4, Wood),
            () => pen.Smooth("0,-226! 26,-160 33,-92 20,-40 -20,-40 -33,-92 -26,-160", cool, Leafy));
        pen.Line("M-8-176q6 8 14 6M-16-136q8 10 18 6M-18-96q10 10 20 6M-10-62q8 6 16 4", 5, Tone.Lit(cool).Fade(0.8f));
    }, size);

    static void Bush(Pen pen, SKColor leaf, float x, float size) => pen.At(x, Foot, 0, () =>
    {
        var light = Tone.Mix(leaf, Tone.Hex("#9BDC5A"), 0.35f);
        pen.Compose(
            () => pen.Puff(36, -10, 34, 24, 8, leaf, Leafy),
            () => pen.Puff(-6, -16, 44, 32, 9, light, Leafy));
        foreach (var (berryX, berryY) in new[] { (-24, -24f), (2, -32f), (16, -12f), (-10, -8f), (42, -14f) })
            pen.Disc(berryX, berryY, 5, Tone.Hex("#FFF4FA"), Look.Mark);
    }, size);

    static void Bale(Pen pen, float x, float size) => pen.At(x, Foot, 0, () =>
    {
        pen.Compose(
            () => pen.Box(-34, -56, 62, 62, 22, Tone.Shade(Hay, 0.25f)),
            () => pen.Oval(-16, -25, 27, 31, Hay, Look.Small));
        pen.Line("M-16-25m0-4q8 0 8 8q-2 10-12 8q-10-4-8-16q4-14 18-12q14 4 12 20", 4, Tone.Shade(Hay, 0.5f));
    }, size);

    static void Fence(Pen pen, float x, int posts) => pen.At(x, Foot, 0, () => pen.Compose(() =>
    {
        pen.Box(-22, -46, posts * 56 - 12, 10, 3, Wood, Look.Small);
        pen.Box(-22, -24, posts * 56 - 12, 10, 3, Wood, Look.Small);
    }, () =>
    {
        for (int i = 0; i < posts; i++)
            pen.Box(i * 56 - 6, -62 + i % 2 * 4, 15, 68, 5, Tone.Lit(Wood, 0.3f), Look.Small);
    }));

    static void DrawButterfly(Pen pen)
    {
        pen.Smooth("0,2! -12,-12 -14,-2 -10,8! -4,8", Tone.Hex("#FFB03A"), Look.Mark);
        pen.Smooth("0,2! 8,-13 13,-5 9,6! 3,8", Tone.Hex("#FFD24A"), Look.Mark);
        pen.Line("M-2-2l2 12", 3, Palette.Ink);
    }
}
