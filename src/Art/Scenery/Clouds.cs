using SkiaSharp;

namespace Art;

/// <summary>Heaps of soft lobes on a flat base, lit from the upper left. The sky shines through their shade.</summary>
static class Clouds
{
    const float Shade = 0.62f;
    const float AtNight = 0.5f;

    public static void Draw(Strip strip)
    {
        using var paint = new SKPaint { Color = SKColors.White.Fade(strip.Light.IsNight ? AtNight : 1) };
        strip.Canvas.SaveLayer(paint);
        strip.Put(pen =>
        {
            Cloud(pen, strip, 190, 250, 1.05f);
            Cloud(pen, strip, 560, 420, 0.62f);
            Cloud(pen, strip, 830, 190, 0.8f);
            Cloud(pen, strip, 1130, 370, 1.2f);
            Cloud(pen, strip, 1440, 480, 0.6f);
            Cloud(pen, strip, 1420, 170, 0.5f);
        });
        strip.Canvas.Restore();
    }

    static void Cloud(Pen pen, Strip strip, float x, float y, float size) => pen.At(x, y, 0, () =>
    {
        (float X, float Y, float Radius)[] lobes =
        [
            (-104, -8, 26), (-66, -24, 40 + strip.Next(-4, 6)), (-14, -46 + strip.Next(-6, 6), 56),
            (44, -28, 46 + strip.Next(-4, 8)), (92, -10, 30),
        ];
        using var shade = new SKPaint { Color = SKColors.White.Fade(Shade) };
        pen.Canvas.SaveLayer(shade);
        pen.Canvas.ClipRect(new SKRect(-200, -200, 200, 16));
        pen.Box(-132, -20, 256, 36, 18, SKColors.White, Look.Mark);
        foreach (var lobe in lobes)
            pen.Disc(lobe.X, lobe.Y, lobe.Radius, SKColors.White, Look.Mark);
        pen.Canvas.Restore();
        foreach (var lobe in lobes)
            pen.Disc(lobe.X - 5, lobe.Y - 7, lobe.Radius - 8, SKColors.White, Look.Mark);
        pen.Box(-116, -18, 214, 20, 10, SKColors.White, Look.Mark);
    }, size);
}
