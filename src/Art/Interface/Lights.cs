using Host;
using SkiaSharp;

namespace Art;

/// <summary>Plain grounds and lights, white so that any colour can be given to them.</summary>
static class Lights
{
    public static void AddTo(Sheet sheet)
    {
        AddFades(sheet);
        sheet.Add("light", new SKRect(-128, -128, 128, 128), canvas =>
            new Brush(canvas).Light(0, 0, 128, SKColors.White, SKColors.White.Fade(0.35f), SKColors.White.Fade(0)),
            density: 0.5f);
        sheet.Add("rays", new SKRect(-256, -256, 256, 256), canvas =>
            new Brush(canvas).Rays(0, 0, 256, SKColors.White, 16), density: 1.5f);
    }

    public static void AddFades(Sheet sheet)
    {
        sheet.Add("fade/down", SKRect.Create(8, 128), canvas => Fade(canvas, 1, 0), border: 2);
        sheet.Add("fade/up", SKRect.Create(8, 128), canvas => Fade(canvas, 0, 1), border: 2);
    }

    static void Fade(SKCanvas canvas, float top, float bottom) =>
        new Brush(canvas).Box(SKRect.Create(8, 128), 0, SKColors.White.Fade(top), SKColors.White.Fade(bottom));
}
