using SkiaSharp;

namespace Art;

/// <summary>Finds out how large a drawing is, so that it can fill its place.</summary>
static class Extent
{
    const int Side = 100;

    /// <summary>The box that a drawing fills, found on a small copy.</summary>
    /// <param name="field">A square in which all of it lies.</param>
    public static SKRect Of(Action<SKCanvas> draw, SKRect field)
    {
        float unit = field.Width / Side;
        using var bitmap = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Alpha8));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Scale(1 / unit);
            canvas.Translate(-field.Left, -field.Top);
            draw(canvas);
        }
        var pixels = bitmap.GetPixelSpan();
        var found = SKRectI.Empty;
        for (int i = 0; i < pixels.Length; i++)
            if (pixels[i] > 0)
            {
                var pixel = SKRectI.Create(i % Side, i / Side, 1, 1);
                found = found.IsEmpty ? pixel : SKRectI.Union(found, pixel);
            }
        return SKRect.Create(
            field.Left + found.Left * unit, field.Top + found.Top * unit, found.Width * unit, found.Height * unit);
    }
}
