using SkiaSharp;

namespace Art;

/// <summary>Turns text into shapes in the game's own face, for signs, logos and the letters that texts are set with.</summary>
public static class Lettering
{
    /// <summary>Widths of the stroke as a part of the cap height.</summary>
    public const float Bold = 0.27f;
    public const float Medium = 0.205f;

    /// <summary>The width of a space as a part of the cap height.</summary>
    public const float Space = 0.44f;

    const float Gap = 0.08f;
    const float AccentWeight = 0.74f;

    /// <summary>The shape of a line of text, its base line at 0, and where the next letter would begin.</summary>
    public static SKPath Shape(string text, float capHeight, out float width, float weight = Bold)
    {
        using var all = new SKPathBuilder();
        width = 0;
        foreach (char letter in text)
        {
            if (letter == ' ')
            {
                width += Space * capHeight;
                continue;
            }
            using var shape = Shape(letter, capHeight, out float advance, weight);
            if (shape == null)
                continue;
            using var placed = shape.Moved(width, 0);
            all.AddPath(placed);
            width += advance;
        }
        using var overlapping = all.Detach();
        return overlapping.Simplify() ?? new SKPath(overlapping);
    }

    /// <summary>One letter that begins at x = 0; none when the face lacks it.</summary>
    public static SKPath? Shape(char letter, float capHeight, out float advance, float weight = Bold)
    {
        advance = 0;
        if (!Letters.Find(letter, out var lines))
            return null;
        float stroke = weight * 100;
        using var line = Shapes.Svg(lines.Letter);
        var box = line.TightBounds;
        var shape = Shapes.Thick(line, stroke);
        if (lines.Accent != null)
        {
            using var accent = Shapes.Thick(lines.Accent, stroke * AccentWeight);
            shape = shape.Join(accent);
        }
        advance = (box.Width + stroke + Gap * 100) * capHeight / 100;
        return shape.Moved(stroke / 2 - box.Left, 0).Scaled(capHeight / 100, capHeight / 100);
    }

    /// <summary>
    /// Outlined text as part of a picture; x and y are its middle. The ink is doubled a little lower, which makes it stand.
    /// </summary>
    public static void Draw(
        SKCanvas canvas, string text, float x, float y, float capHeight, SKColor colour, SKColor ink, float outline = 0.16f)
    {
        using var shape = Shape(text, capHeight, out _);
        var box = shape.TightBounds;
        using var placed = shape.Moved(x - box.MidX, y + capHeight / 2);
        if (outline > 0)
            DrawInk(canvas, placed, capHeight, outline, ink);
        DrawFill(canvas, placed, y - capHeight / 2, y + capHeight / 2, colour);
    }

    internal static void DrawInk(SKCanvas canvas, SKPath shape, float capHeight, float outline, SKColor ink)
    {
        const float Drop = 0.07f;
        using var grown = shape.Grown(capHeight * outline);
        using var paint = new SKPaint { IsAntialias = true, Color = ink };
        using var lower = grown.Moved(0, capHeight * Drop);
        canvas.DrawPath(lower, paint);
        canvas.DrawPath(grown, paint);
    }

    /// <summary>Lighter above, a little darker below.</summary>
    internal static void DrawFill(SKCanvas canvas, SKPath shape, float top, float bottom, SKColor colour)
    {
        using var shader = SKShader.CreateLinearGradient(
            new SKPoint(0, top), new SKPoint(0, bottom),
            [Tone.Mix(colour, SKColors.White, 0.55f), colour, Tone.Shade(colour, 0.35f)], [0, 0.55f, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(shape, paint);
    }
}
