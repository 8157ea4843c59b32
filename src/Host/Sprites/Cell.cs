using SkiaSharp;

namespace Host;

/// <summary>A rendered sprite, cut down to what was drawn.</summary>
/// <param name="Box">The part of the art that is left, in art units.</param>
/// <param name="Solid">Pixels that let nothing through.</param>
readonly record struct Cell(int Width, int Height, uint[] Pixels, SKRect Box, SKRectI Solid)
{
    public static Cell Render(Sprite sprite, float scale, Sketch sketch)
    {
        scale *= sprite.Density;
        var asked = sprite.Asked;
        int width = Math.Max(1, (int)MathF.Ceiling(asked.Width * scale));
        int height = Math.Max(1, (int)MathF.Ceiling(asked.Height * scale));
        var canvas = sketch.Begin(width, height);
        canvas.Scale(scale);
        canvas.Translate(-asked.Left, -asked.Top);
        Draw(sprite, canvas);
        // A stretched sprite keeps its measures: its border counts from the edge that was asked for.
        var rest = sprite.Border > 0 ? new SKRectI(0, 0, width, height) : sketch.Drawn();
        var box = new SKRect(
            asked.Left + rest.Left / scale, asked.Top + rest.Top / scale,
            asked.Left + rest.Right / scale, asked.Top + rest.Bottom / scale);
        return new Cell(rest.Width, rest.Height, sketch.Copy(rest), box, sketch.Solid(rest));
    }

    /// <summary>One faulty drawing must not cost the player all others.</summary>
    static void Draw(Sprite sprite, SKCanvas canvas)
    {
        try
        {
            sprite.Recipe(canvas);
        }
        catch (Exception error)
        {
            Log.Exception(error, $"sprite '{sprite.Name}' of sheet '{sprite.Sheet?.Name}' can't be drawn");
        }
    }
}
