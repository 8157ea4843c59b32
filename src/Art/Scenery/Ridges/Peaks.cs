using SkiaSharp;

namespace Art;

/// <summary>Sharp mountains with snow on their shoulders.</summary>
static class Peaks
{
    public static void Far(Strip strip)
    {
        var colour = strip.Land.Far;
        strip.Put(pen =>
        {
            Peak(pen, 110, 800, 300, 330, colour);
            Peak(pen, 1180, 800, 330, 350, colour);
            Peak(pen, 700, 800, 360, 390, colour);
            Peak(pen, 420, 800, 280, 260, Tone.Shade(colour, 0.08f));
            Peak(pen, 950, 800, 260, 240, Tone.Shade(colour, 0.08f));
            Peak(pen, 1430, 800, 280, 270, Tone.Shade(colour, 0.08f));
        });
    }

    public static void Near(Strip strip)
    {
        var colour = strip.Land.Near;
        strip.Put(pen =>
        {
            Peak(pen, 200, 830, 330, 230, colour);
            Peak(pen, 480, 830, 240, 160, Tone.Shade(colour, 0.1f));
            Peak(pen, 1400, 830, 300, 200, colour);
        });
        strip.Put(IceCastle.DrawPond);
        strip.Put(IceCastle.Draw);
        strip.Shine(IceCastle.Light);
        float Line(float x) => 756 + Strip.Wave(x, 1.4f, 12, 14, 4);
        using var snow = Strip.Below(Line, 900);
        strip.Brush.Shape(snow, SKColors.White, Tone.Hex("#CFE0FA"));
        strip.Put(pen =>
        {
            for (int i = 0; i < 44; i++)
            {
                float x = strip.Next(0, Strip.Width);
                Pine(pen, x, Line(x) + strip.Next(4, 24), strip.Next(0.7f, 1.3f));
            }
        });
    }

    /// <summary>Two faces, the left one in the light, below a ragged cap of snow.</summary>
    static void Peak(Pen pen, float x, float foot, float width, float height, SKColor colour) =>
        pen.At(x, foot, 0, () =>
        {
            pen.Canvas.Scale(width / 200, height / 100);
            pen.Svg("M-130 0L-62-46L-50-50L0-100L36-62L52-56L130 0Z", Tone.Lit(colour, 0.3f), Look.Mark);
            pen.Svg("M0-100L10-72L-8-50L16-30L-5 0H130L52-56L36-62Z", Tone.Shade(colour, 0.42f), Look.Mark);
            pen.Svg("M0-100L36-62L50-57L34-56L22-42L8-60L-8-44L-20-60L-36-40L-50-50Z", SKColors.White, Look.Mark);
            pen.Svg("M0-100L36-62L50-57L34-56L22-42L8-60L10-72Z", Tone.Hex("#C3D4F2"), Look.Mark);
        });

    static void Pine(Pen pen, float x, float y, float size) => pen.At(x, y, 0, () =>
    {
        var green = Tone.Hex("#4E7FA0");
        pen.Svg("M0-52L11-32H6L16-14H9L20 4H-20L-9-14H-16L-6-32H-11Z", green, Look.Mark);
        pen.Svg("M0-52L-11-32H-3L-16-14H-5L-20 4H-8Z", SKColors.White.Fade(0.5f), Look.Mark);
    }, size);
}
