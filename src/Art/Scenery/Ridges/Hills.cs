using SkiaSharp;

namespace Art;

/// <summary>Round hills with fields, hedges and woods.</summary>
static class Hills
{
    public static void Far(Strip strip)
    {
        var colour = strip.Land.Far;
        Hill(strip, x => 572 + Strip.Wave(x, 1.2f, 46, 26, 8), Tone.Mix(colour, Tone.Hex("#6F9CE0"), 0.6f));
        Hill(strip, x => 648 + Strip.Wave(x, 4.1f, 34, 26, 8), Tone.Mix(colour, Tone.Hex("#6F9CE0"), 0.2f));
    }

    public static void Near(Strip strip)
    {
        Hill(strip, x => 676 + Strip.Wave(x, 5.2f, 30, 16, 6), Tone.Mix(strip.Land.Near, strip.Land.Far, 0.5f));
        float Line(float x) => 716 + Strip.Wave(x, Windmill.Crest, 44, 10, 3);
        var colour = strip.Land.Near;
        using var hill = Strip.Below(Line, 900);
        Cover(strip, hill, colour);
        strip.Inside(hill, () => strip.Put(pen =>
        {
            Field(pen, Line, 60, 190, Tone.Hex("#E8D06A"));
            Field(pen, Line, 290, 150, Tone.Hex("#8CCB5E"));
            Field(pen, Line, 1330, 170, Tone.Hex("#A6D464"));
        }));
        strip.Put(pen =>
        {
            Wood(pen, strip, Line, colour, 520);
            Wood(pen, strip, Line, colour, 1280);
            Windmill.Draw(pen);
        });
    }

    static void Hill(Strip strip, Func<float, float> line, SKColor colour)
    {
        using var hill = Strip.Below(line, 900);
        Cover(strip, hill, colour);
        strip.Put(pen =>
        {
            for (int i = 0; i < 5; i++)
                Wood(pen, strip, line, colour, strip.Next(0, Strip.Width));
        });
    }

    /// <summary>Lit on its left slopes, and paler towards the valley, where the mist lies.</summary>
    static void Cover(Strip strip, SKPath hill, SKColor colour)
    {
        strip.Brush.Shape(hill, Tone.Lit(colour, 0.4f), colour, Tone.Mix(colour, SKColors.White, 0.35f));
        strip.Edge(hill, 6, 9, Tone.Lit(colour, 1.6f).Fade(0.7f));
    }

    static void Wood(Pen pen, Strip strip, Func<float, float> line, SKColor colour, float middle)
    {
        for (int i = 0; i < 7; i++)
        {
            float x = middle + (i - 3) * 15 + strip.Next(-5, 5);
            float size = strip.Next(9, 18);
            var leaf = Tone.Mix(colour, Tone.Hex("#2E7F6A"), strip.Next(0.35f, 0.55f));
            pen.Disc(x, line(x) - size * 0.3f, size, leaf, Look.Mark);
            pen.Disc(x - size * 0.2f, line(x) - size * 0.55f, size * 0.62f, Tone.Lit(leaf, 0.6f), Look.Mark);
        }
    }

    /// <summary>A patch with furrows that run down the slope.</summary>
    static void Field(Pen pen, Func<float, float> line, float x, float width, SKColor colour)
    {
        const float depth = 70;
        const float lean = 46;
        float left = line(x) + 16;
        float right = line(x + width) + 16;
        pen.Svg($"M{x} {left}L{x + width} {right}L{x + width + lean} {right + depth}L{x - lean * 0.4f} {left + depth}Z",
            colour, Look.Mark);
        for (int i = 1; i < 8; i++)
        {
            float part = i / 8f;
            float top = left + (right - left) * part;
            pen.Line($"M{x + width * part} {top + 3}l{lean * (part * 1.4f - 0.4f)} {depth - 6}", 4,
                Tone.Shade(colour, 0.35f).Fade(0.6f));
        }
    }
}
