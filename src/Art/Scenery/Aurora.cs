using SkiaSharp;

namespace Art;

/// <summary>Curtains of light over the frozen land.</summary>
static class Aurora
{
    const float Step = 4;

    public static void Draw(Strip strip) => strip.Shine(pen =>
    {
        Curtain(pen, 400, 250, 0.4f, Tone.Hex("#5CFFB8"));
        Curtain(pen, 320, 190, 2.6f, Tone.Hex("#7CE0FF"));
        Curtain(pen, 470, 150, 4.4f, Tone.Hex("#B98CFF"));
    });

    /// <summary>Brightest at its lower edge, in folds that come and go.</summary>
    static void Curtain(Pen pen, float foot, float height, float phase, SKColor colour)
    {
        using var shader = SKShader.CreateLinearGradient(
            new SKPoint(0, -height), new SKPoint(0, 30),
            [colour.Fade(0), colour.Fade(0.13f), colour.Fade(0.4f), colour.Fade(0)], [0, 0.45f, 0.86f, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        for (float x = 0; x < Strip.Width; x += Step)
        {
            float fold = Strip.Wave(x, phase, 0, 0.4f, 0.35f) + Strip.Wave(x * 3, phase, 0.2f, 0, 0.16f);
            pen.Canvas.Save();
            pen.Canvas.Translate(x, foot + Strip.Wave(x, phase, 60, 30, 8));
            pen.Canvas.Scale(1, 1 + fold * 0.4f);
            paint.Color = SKColors.White.Fade(Math.Clamp(0.45f + fold, 0, 1));
            pen.Canvas.DrawRect(0, -height, Step, height + 30, paint);
            pen.Canvas.Restore();
        }
    }
}
