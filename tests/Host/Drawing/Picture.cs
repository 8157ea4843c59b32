using System.Numerics;
using Host;
using SkiaSharp;

namespace Tests.Host;

/// <summary>A small stage whose canvas units are pixels, painted by the processor.</summary>
sealed class Picture : IDisposable
{
    readonly SKBitmap bitmap = new(new SKImageInfo(1080, 1920, SKColorType.Rgba8888, SKAlphaType.Premul));

    public Picture()
    {
        Stage.Failed += (e, _) => throw e;
        Stage.Resize(bitmap.Width, bitmap.Height);
    }

    public Stage Stage { get; } = new();

    public Node Ground => Stage.Canvas(0);

    public Node Box(float x, float y, float width, float height) =>
        new Node { Anchored = new Vector2(x, y), SizeDelta = new Vector2(width, height) }.Under(Ground);

    public Picture Paint()
    {
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Black);
        Stage.Paint(canvas);
        return this;
    }

    /// <summary>The colour at a point in canvas units from the middle.</summary>
    public SKColor At(float x, float y) => bitmap.GetPixel((int)(540 + x), (int)(960 - y));

    public void Dispose() => bitmap.Dispose();
}
