using SkiaSharp;

namespace Art;

/// <summary>Towers of a town that never sleeps.</summary>
static class City
{
    static readonly SKColor Window = Tone.Hex("#FFE08A");

    public static void Far(Strip strip)
    {
        float x = 0;
        while (x < Strip.Width)
        {
            float width = MathF.Min(strip.Next(56, 120), Strip.Width - x + 10);
            House(strip, x, width, strip.Next(120, 340), Tone.Shade(strip.Land.Far, strip.Next(0, 0.25f)), 0.4f);
            x += width - 2;
        }
    }

    public static void Near(Strip strip)
    {
        var colour = strip.Land.Near;
        (float X, float Width, float Height)[] houses =
        [
            (20, 120, 250), (150, 90, 170), (250, 130, 300), (390, 100, 140), (500, 90, 90),
            (1130, 90, 120), (1230, 130, 260), (1370, 150, 190),
        ];
        foreach (var house in houses)
            House(strip, house.X, house.Width, house.Height, Tone.Shade(colour, strip.Next(0, 0.2f)), 0.85f);
        strip.Put(FerrisWheel.Draw);
        strip.Shine(pen =>
        {
            Sign(pen, 45, 590, NeonTubes.Cyan);
            Sign(pen, 1330, 590, NeonTubes.Pink);
            Arrow(pen, 290, 560, NeonTubes.Yellow);
        });
    }

    static void House(Strip strip, float x, float width, float height, SKColor colour, float light)
    {
        const float foot = 860;
        float top = 800 - height;
        int roof = (int)strip.Next(0, 3.9f);
        var look = new Look { Depth = 14, Rim = 4, BackLight = 0, Shadow = Tone.Shade(colour, 0.4f) };
        strip.Put(pen =>
        {
            if (roof == 0)
                pen.Line($"M{x + width * 0.3f} {top}v-44m0 12h12", 4, colour);
            if (roof == 1)
                pen.Box(x + width * 0.2f, top - 18, width * 0.5f, 24, 3, colour, look);
            if (roof == 2)
                pen.Svg($"M{x + 4} {top + 2}L{x + width / 2} {top - 30}L{x + width - 4} {top + 2}Z", colour, look);
            pen.Box(x, top, width, foot - top, 4, colour, look);
        });
        var lit = new List<SKPoint>();
        for (float row = top + 18; row < 770; row += 24)
            for (float column = x + 12; column < x + width - 14; column += 20)
                if (strip.Next(0, 1) < 0.4f)
                    lit.Add(new SKPoint(column, row));
        strip.Shine(pen =>
        {
            foreach (var at in lit)
                pen.Box(at.X, at.Y, 9, 12, 1.5f, Window.Fade(light), Look.Mark);
        });
    }

    static void Sign(Pen pen, float x, float y, SKColor colour)
    {
        pen.Box(x, y, 44, 130, 8, Tone.Hex("#2A1B52"), Look.Mark);
        pen.Tube($"M{x + 6} {y + 6}h32v118h-32z", colour);
        for (int i = 0; i < 3; i++)
            pen.Tube($"M{x + 14} {y + 26 + i * 38}l8-9l8 9l-8 9z", NeonTubes.Colours[i + 1]);
    }

    static void Arrow(Pen pen, float x, float y, SKColor colour) =>
        pen.Tube($"M{x} {y}h44v-14l26 26l-26 26v-14h-44z", colour);
}
