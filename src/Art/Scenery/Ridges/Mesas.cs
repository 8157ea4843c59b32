using SkiaSharp;

namespace Art;

/// <summary>Table mountains in layers of coloured stone, on a sandy plain.</summary>
static class Mesas
{
    /// <summary>Where the bands of stone lie, from the top down.</summary>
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
            Butte(pen, 260, 800, 230, 230, colour);
            Butte(pen, 450, 800, 130, 150, Tone.Shade(colour, 0.15f));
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
    static void Butte(Pen pen, float x, float foot, float width, float height, SKColor colour) =>
        pen.At(x, foot, 0, () =>
        {
            float across = width / 200;
            float up = height / 100;
            var shade = Tone.Shade(colour, 0.5f);
            using var outline = Shapes.Svg(
                "M-150 4L-106-34L-98-70L-90-100H30L40-95H86L95-62L102-34L160 4Z");
            using var sharp = outline.Scaled(across, up);
            using var cliff = sharp.Grown(4);
            pen.Draw(cliff, colour, new Look { Depth = width * 0.13f, Rim = 5, BackLight = 0, Shadow = shade });
            pen.Inside(cliff, () =>
            {
                for (int i = 0; i < Layers.Length; i++)
                {
                    bool isDark = i % 2 == 0;
                    float y = height * (Layers[i] * 0.66f - 1);
                    pen.Line($"M{-width} {y}q{width / 2} {16 - i * 7} {width} 0t{width} 0", isDark ? 9 : 5,
                        (isDark ? shade : Tone.Lit(colour, 1.2f)).Fade(0.45f));
                }
                using var cracks = Shapes.Svg("M-50-100l6 20l-5 10M6-100l-4 12M60-100l-6 30l7 12");
                using var deep = cracks.Scaled(across, up);
                pen.Line(deep, 5, shade.Fade(0.6f));
                using var rubble = Shapes.Svg("M-200-34L0-28L200-34V10H-200Z");
                using var slope = rubble.Scaled(across, up);
                pen.Mark(slope, Tone.Lit(colour, 0.5f).Fade(0.5f));
            });
        });
}
