using SkiaSharp;

namespace Art;

/// <summary>
/// One layer of a scene while it is drawn: a band that repeats without a seam. Places are units of a screen 1080 wide
/// and 1920 high. Colours are those of plain daylight; hour and distance come on top.
/// </summary>
public sealed class Strip(SKCanvas canvas, Scene scene, int seed)
{
    public const float Width = 1536;

    /// <summary>The picture goes on a little beyond its ends, so that nothing shines through where they meet.</summary>
    public const float Overlap = 4;

    const float Step = 6;
    readonly Random random = new(seed);
    readonly List<Action<Pen>> lights = [];

    public SKCanvas Canvas { get; } = canvas;
    public Brush Brush { get; } = new(canvas);
    public Land Land => scene.Land;
    public Daylight Light => scene.Light;

    public float Next(float from, float to) => from + random.NextSingle() * (to - from);

    /// <summary>Whole waves over the width, so both ends have the same height.</summary>
    public static float Wave(float x, float phase, float wide, float middle, float narrow)
    {
        float turn = x / Width * MathF.Tau;
        return wide * MathF.Sin(turn + phase) + middle * MathF.Sin(turn * 3 + phase * 2.1f)
            + narrow * MathF.Sin(turn * 7 + phase * 0.7f);
    }

    /// <summary>Everything below a line.</summary>
    public static SKPath Below(Func<float, float> line, float bottom = Scenery.Bottom)
    {
        using var shape = new SKPathBuilder();
        shape.MoveTo(-Step * 3, bottom);
        for (float x = -Step * 3; x <= Width + Step * 3; x += Step)
            shape.LineTo(x, line(x));
        shape.LineTo(Width + Step * 3, bottom);
        shape.Close();
        return shape.Detach();
    }

    /// <summary>The edge of a shape that a copy moved by x and y leaves free: lit slopes, shaded ones.</summary>
    public void Edge(SKPath shape, float x, float y, SKColor colour)
    {
        using var copy = shape.Moved(x, y);
        Canvas.Save();
        Canvas.ClipPath(shape, SKClipOperation.Intersect, antialias: true);
        Canvas.ClipPath(copy, SKClipOperation.Difference, antialias: true);
        Canvas.DrawColor(colour, SKBlendMode.SrcOver);
        Canvas.Restore();
    }

    public void Inside(SKPath shape, Action draw)
    {
        Canvas.Save();
        Canvas.ClipPath(shape, SKClipOperation.Intersect, antialias: true);
        draw();
        Canvas.Restore();
    }

    /// <summary>
    /// Things that stand somewhere between 0 and the width. What hangs over one end comes in again at the other.
    /// </summary>
    /// <param name="draw">Draws them all.</param>
    /// <param name="ink">Width of the outlines; things far away have none.</param>
    public void Put(Action<Pen> draw, float ink = 0)
    {
        using var recorder = new SKPictureRecorder();
        var page = recorder.BeginRecording(new SKRect(-Width, -Width, 2 * Width, 2 * Width));
        draw(new Pen(page) { InkColour = Land.Ink, OuterInk = ink, InnerInk = ink * 0.75f });
        using var picture = recorder.EndRecording();
        for (int copy = -1; copy <= 1; copy++)
            Canvas.DrawPicture(picture, copy * Width, 0);
    }

    /// <summary>
    /// Things that shine by themselves, whatever the hour: windows, lamps. They lie in front of all others of the
    /// layer, and are pale by day.
    /// </summary>
    public void Shine(Action<Pen> draw) => lights.Add(draw);

    public void PutLights()
    {
        if (lights.Count == 0)
            return;
        using var paint = new SKPaint { Color = SKColors.White.Fade(Light.LampLight) };
        Canvas.SaveLayer(paint);
        foreach (var draw in lights)
            Put(draw);
        Canvas.Restore();
    }
}
