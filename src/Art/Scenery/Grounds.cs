using SkiaSharp;

namespace Art;

/// <summary>
/// The ground with its road. The road is light and quiet, because units stand on it: nothing there may compete with
/// them.
/// </summary>
static class Grounds
{
    public const float Top = 806;
    public const float RoadTop = 852;
    public const float RoadBottom = 1030;

    public static void Draw(Strip strip)
    {
        var land = strip.Land;
        using var ground = Strip.Below(x => Top + land.Roughness * Strip.Wave(x, 3, 4, 5, 3));
        strip.Brush.Shape(ground, Tone.Lit(land.Ground, 0.7f), land.Ground, Tone.Shade(land.Ground, 0.5f));
        strip.Edge(ground, 0, 6, Tone.Mix(land.Ground, SKColors.White, 0.5f).Fade(0.8f));
        Road(strip);
        land.Verge(strip);
    }

    static void Road(Strip strip)
    {
        var colour = strip.Land.Road;
        float rough = strip.Land.Roughness;
        using var upper = Strip.Below(x => RoadTop + rough * Strip.Wave(x, 4, 3, 5, 4));
        using var lower = Strip.Below(x => RoadBottom + rough * Strip.Wave(x, 8, 4, 6, 5));
        strip.Canvas.Save();
        strip.Canvas.ClipPath(upper, SKClipOperation.Intersect, antialias: true);
        strip.Canvas.ClipPath(lower, SKClipOperation.Difference, antialias: true);
        strip.Brush.Box(new SKRect(-20, RoadTop - 20, Strip.Width + 20, RoadBottom + 20), 0,
            Tone.Mix(colour, SKColors.White, 0.2f), colour, Tone.Mix(colour, strip.Land.Ground, 0.25f));
        strip.Edge(upper, 0, 8, Tone.Shade(colour, 0.55f).Fade(0.5f));
        strip.Put(pen => Marks(pen, strip, colour));
        strip.Canvas.Restore();
    }

    /// <summary>Flat spots and pebbles in nearly the road's own colour.</summary>
    static void Marks(Pen pen, Strip strip, SKColor colour)
    {
        for (int i = 0; i < 34; i++)
        {
            float width = strip.Next(10, 42);
            pen.Oval(strip.Next(0, Strip.Width), strip.Next(RoadTop + 16, RoadBottom - 16), width, width * 0.17f,
                Tone.Shade(colour, 0.34f).Fade(0.5f), Look.Mark);
        }
        for (int i = 0; i < 30; i++)
        {
            float x = strip.Next(0, Strip.Width);
            float y = strip.Next(RoadTop + 12, RoadBottom - 12);
            float size = strip.Next(3, 7);
            pen.Oval(x, y, size, size * 0.62f, Tone.Shade(colour, 0.55f).Fade(0.6f), Look.Mark);
            pen.Oval(x - size * 0.2f, y - size * 0.24f, size * 0.7f, size * 0.4f,
                Tone.Mix(colour, SKColors.White, 0.6f), Look.Mark);
        }
    }
}
