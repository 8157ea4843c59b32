using SkiaSharp;

namespace Art;

/// <summary>
/// Paints the flat surfaces of the interface: boxes with round corners, in one colour or changing downwards.
/// </summary>
public sealed class Brush(SKCanvas canvas)
{
    public SKCanvas Canvas { get; } = canvas;

    /// <summary>A filled box; several colours follow each other from top to bottom.</summary>
    public void Box(SKRect box, float radius, params ReadOnlySpan<SKColor> colours)
    {
        using var paint = Paint(box, colours);
        Canvas.DrawRoundRect(box, radius, radius, paint);
    }

    /// <summary>A line along the inner side of a box.</summary>
    public void Ring(SKRect box, float radius, float width, params ReadOnlySpan<SKColor> colours)
    {
        using var paint = Paint(box, colours);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        box.Inflate(-width / 2, -width / 2);
        Canvas.DrawRoundRect(box, radius - width / 2, radius - width / 2, paint);
    }

    /// <summary>The outline that everything has that can be pressed; a little heavier below.</summary>
    public void Ink(SKRect box, float radius, float width = 5, float below = 1)
    {
        box.Inflate(width, width);
        box.Bottom += below;
        Box(box, radius + width, Palette.Ink);
    }

    public void Shadow(SKRect box, float radius, float drop, float strength = 0.3f, float softness = 7)
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, softness);
        using var paint = new SKPaint { IsAntialias = true, Color = Palette.Ink.Fade(strength), MaskFilter = blur };
        box.Offset(0, drop);
        Canvas.DrawRoundRect(box, radius, radius, paint);
    }

    public void Shape(SKPath shape, params ReadOnlySpan<SKColor> colours)
    {
        using var paint = Paint(shape.Bounds, colours);
        Canvas.DrawPath(shape, paint);
    }

    /// <summary>Light that is strongest in the middle and ends at the radius.</summary>
    public void Light(float x, float y, float radius, params ReadOnlySpan<SKColor> colours)
    {
        using var shader = SKShader.CreateRadialGradient(new SKPoint(x, y), radius, colours.ToArray(),
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        Canvas.DrawPaint(paint);
    }

    /// <summary>Beams around a point that fade outwards.</summary>
    public void Rays(float x, float y, float radius, SKColor colour, int count = 12, float turn = 6)
    {
        using var shader = SKShader.CreateRadialGradient(
            new SKPoint(x, y), radius,
            [colour, colour.WithAlpha((byte)(colour.Alpha * 0.55f)), colour.WithAlpha(0)], [0, 0.45f, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        using var beams = new SKPathBuilder();
        for (int i = 0; i < count; i++)
        {
            float start = i * 360f / count + turn;
            beams.MoveTo(x, y);
            beams.ArcTo(SKRect.Create(x - radius, y - radius, 2 * radius, 2 * radius), start, 180f / count, false);
            beams.Close();
        }
        using var shape = beams.Detach();
        Canvas.DrawPath(shape, paint);
    }

    /// <summary>What is drawn here ends at the box.</summary>
    public void Inside(SKRect box, float radius, Action draw)
    {
        Canvas.Save();
        using var shape = new SKRoundRect(box, radius);
        Canvas.ClipRoundRect(shape, SKClipOperation.Intersect, antialias: true);
        draw();
        Canvas.Restore();
    }

    static SKPaint Paint(SKRect box, ReadOnlySpan<SKColor> colours)
    {
        if (colours.Length == 1)
            return new SKPaint { IsAntialias = true, Color = colours[0] };
        using var shader = SKShader.CreateLinearGradient(
            new SKPoint(0, box.Top), new SKPoint(0, box.Bottom), colours.ToArray(), SKShaderTileMode.Clamp);
        return new SKPaint { IsAntialias = true, Shader = shader };
    }
}
