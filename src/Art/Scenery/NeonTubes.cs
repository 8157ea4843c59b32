using SkiaSharp;

namespace Art;

/// <summary>Glass tubes that glow: a soft light around a bright line with a white core.</summary>
static class NeonTubes
{
    public static readonly SKColor Pink = Tone.Hex("#FF6BD6");
    public static readonly SKColor Cyan = Tone.Hex("#5FE3FF");
    public static readonly SKColor Yellow = Tone.Hex("#FFD24A");
    public static readonly SKColor Green = Tone.Hex("#7CFFB2");
    public static readonly SKColor Orange = Tone.Hex("#FF8A5A");
    public static readonly SKColor[] Colours = [Pink, Cyan, Yellow, Green, Orange];

    public static void Tube(this Pen pen, PathText line, SKColor colour, float width = 5)
    {
        using var path = Shapes.Svg(line);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, width * 1.6f);
        using var glow = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width * 3,
            StrokeJoin = SKStrokeJoin.Round,
            Color = colour.Fade(0.55f),
            MaskFilter = blur,
        };
        pen.Canvas.DrawPath(path, glow);
        pen.Line(path, width, colour);
        pen.Line(path, width * 0.4f, Tone.Mix(colour, SKColors.White, 0.8f));
    }
}
