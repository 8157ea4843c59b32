using SkiaSharp;

namespace Art;

/// <summary>Dark, blurred things along the lower edge, nearer than the fight and never higher than a foot.</summary>
static class Fronts
{
    public static void Bushes(Strip strip) => Blurred(strip, (pen, x, size) =>
    {
        var leaf = strip.Land.Leaf;
        pen.Puff(x, Scenery.Bottom + 10, size, size * 0.5f, 11, Tone.Shade(leaf, strip.Next(0.9f, 1.1f)), Look.Mark);
        pen.Tuft(x + size, Scenery.Bottom + 4, size * 0.7f, Tone.Shade(leaf, 0.9f), 5);
    });

    public static void Rocks(Strip strip) => Blurred(strip, (pen, x, size) =>
    {
        var rock = Tone.Shade(strip.Land.Near, strip.Next(0.9f, 1.2f));
        pen.At(x, Scenery.Bottom + 8, 0, () =>
            pen.Smooth("-100,0! -84,-30! -40,-52 20,-58! 66,-34 100,0!", rock, Look.Mark), size / 100);
        pen.Tuft(x + size, Scenery.Bottom + 4, size * 0.6f, Tone.Shade(strip.Land.Leaf, 0.9f), 5);
    });

    public static void Drifts(Strip strip) => Blurred(strip, (pen, x, size) =>
    {
        pen.Oval(x, Scenery.Bottom + 16, size * 1.2f, size * 0.54f, Tone.Hex("#9DB6E6"), Look.Mark);
        pen.Oval(x - 8, Scenery.Bottom + 22, size * 1.1f, size * 0.5f, Tone.Hex("#C2D5F6"), Look.Mark);
    });

    public static void Scrap(Strip strip) => Blurred(strip, (pen, x, size) =>
    {
        var iron = Tone.Shade(strip.Land.Leaf, strip.Next(0.8f, 1.2f));
        pen.Box(x - size, Scenery.Bottom - 34, size * 1.1f, 60, 12, iron, Look.Mark);
        pen.Disc(x + size * 0.6f, Scenery.Bottom + 2, size * 0.44f, Tone.Shade(iron, 0.4f), Look.Mark);
        pen.Disc(x + size * 0.6f, Scenery.Bottom + 2, size * 0.2f, iron, Look.Mark);
    });

    static void Blurred(Strip strip, Action<Pen, float, float> draw)
    {
        const int count = 8;
        using var blur = SKImageFilter.CreateBlur(3, 3);
        using var paint = new SKPaint { ImageFilter = blur };
        strip.Canvas.SaveLayer(paint);
        strip.Put(pen =>
        {
            for (int i = 0; i < count; i++)
                draw(pen, i * Strip.Width / count + strip.Next(-40, 40), strip.Next(70, 110));
        });
        strip.Canvas.Restore();
    }
}
