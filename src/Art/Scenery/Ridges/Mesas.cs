using SkiaSharp;

namespace Art;

/// <summary>Table mountains in layers of coloured stone, on a sandy plain.</summary>
static class Mesas
{
    static readonly float[] Layers = [0.16f, 0.26f, 0.5f, 0.6f, 0.78f];

    public static void Far(Strip strip)
    {
        var colour = strip.Land.Far;
        Plain(strip, x => 740 + Strip.Wave(x, 2, 10, 8, 3), Tone.Lit(colour, 0.6f));
        strip.Put(pen =>
        {
            Butte(pen, 130, 770, 250, 250, colour);
            Butte(pen, 420, 770, 110, 190, Tone.Shade(colour, 0.15f));
            Butte(pen, 690, 770, 330, 210, colour);
            Butte(pen, 1010, 770, 150, 300, Tone.Shade(colour, 0.12f));
            Butte(pen, 1290, 770, 280, 220, colour);
        });
    }

    public static void Near(Strip strip)
    {
        var colour = strip.Land.Near;
        strip.Put(pen =>
        {
            Butte(pen, 90, 800, 230, 230, colour);
            Butte(pen, 300, 800, 130, 150, Tone.Shade(colour, 0.15f));
            Butte(pen, 1420, 800, 190, 180, Tone.Shade(colour, 0.1f));
        });
        strip.Put(GiantBones.Draw);
        Plain(strip, x => 768 + Strip.Wave(x, 1, 10, 12, 4), Tone.Mix(colour, strip.Land.Ground, 0.55f));
    }

    static void Plain(Strip strip, Func<float, float> line, SKColor colour)
    {
        using var plain = Strip.Below(line, 900);
        strip.Brush.Shape(plain, Tone.Lit(colour, 0.5f), colour);
        strip.Edge(plain, 3, 6, Tone.Lit(colour, 1.5f).Fade(0.6f));
    }

    /// <summary>A steep cliff on a slope of rubble, flat on top.</summary>
    static void Butte(Pen pen, float x, float foot, float width, float height, SKColor colour) => pen.At(x, foot, 0, () =>
    {
        float half = width / 2;
        float cliff = -height * 0.34f;
        using var sharp = Shapes.Svg(
            $"M{-half * 1.5f} 10L{-half * 1.06f} {cliff}L{-half * 0.98f} {-height * 0.7f}L{-half * 0.9f} {-height}"
            + $"H{half * 0.3f}l{half * 0.1f} 10H{half * 0.86f}L{half * 0.95f} {-height * 0.62f}L{half * 1.02f} {cliff}"
            + $"L{half * 1.6f} 10Z");
        using var shape = sharp.Grown(4);
        var shade = Tone.Shade(colour, 0.5f);
        pen.Draw(shape, colour, new Look { Depth = width * 0.13f, Rim = 5, BackLight = 0, Shadow = shade });
        pen.Inside(shape, () =>
        {
            for (int i = 0; i < Layers.Length; i++)
            {
                float y = -height * (1 - Layers[i] * 0.66f);
                float thickness = i % 2 == 0 ? 9 : 5;
                pen.Line($"M{-width} {y}q{half} {16 - i * 7} {width} 0t{width} 0", thickness,
                    (i % 2 == 0 ? shade : Tone.Lit(colour, 1.2f)).Fade(0.45f));
            }
            pen.Line($"M{-half * 0.5f} {-height}l6 {height * 0.2f}l-5 {height * 0.1f}M{half * 0.06f} {-height}l-4 {height * 0.12f}"
                + $"M{half * 0.6f} {-height}l-6 {height * 0.3f}l7 {height * 0.12f}", 5, shade.Fade(0.6f));
            pen.Svg($"M{-width} {cliff}L0 {cliff + 12}L{width} {cliff}V20H{-width}Z", Tone.Lit(colour, 0.5f).Fade(0.5f),
                Look.Mark);
        });
    });
}
