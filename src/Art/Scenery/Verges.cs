using SkiaSharp;

namespace Art;

/// <summary>What covers the ground beside the road; a little of it hangs over the road's edges.</summary>
static class Verges
{
    public static void Grass(Strip strip) => strip.Put(pen =>
    {
        var dark = Tone.Mix(strip.Land.Ground, strip.Land.Leaf, 0.75f);
        Tufts(pen, strip, dark, 1);
        SKColor[] petals = [SKColors.White, Tone.Hex("#FFE14A"), Tone.Hex("#FF9EC0")];
        for (int i = 0; i < 26; i++)
        {
            bool isNear = i % 3 == 0;
            float size = isNear ? 7 : 4.5f;
            float x = strip.Next(0, Strip.Width);
            float y = Beside(strip, isNear);
            pen.Line($"M{x} {y}v{size * 2.4f}", 2.5f, Tone.Shade(dark, 0.4f));
            for (int petal = 0; petal < 5; petal++)
            {
                var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 5);
                pen.Disc(x + cos * size * 0.62f, y + sin * size * 0.5f, size * 0.5f, petals[i % 3], Look.Mark);
            }
            pen.Disc(x, y, size * 0.4f, Palette.Gold, Look.Mark);
        }
    });

    public static void Sand(Strip strip) => strip.Put(pen =>
    {
        var dry = Tone.Mix(strip.Land.Ground, Tone.Hex("#A8623A"), 0.6f);
        var crack = Tone.Shade(strip.Land.Ground, 0.4f).Fade(0.6f);
        Tufts(pen, strip, dry, 0.4f);
        for (int i = 0; i < 22; i++)
        {
            float x = strip.Next(0, Strip.Width);
            float y = Beside(strip, i % 2 == 0);
            pen.Line($"M{x} {y}l14-4l10 5l16-6M{x + 24} {y + 1}l6 8", 3, crack);
        }
        Stones(pen, strip, Tone.Hex("#C98A64"), 16);
    });

    public static void Snow(Strip strip) => strip.Put(pen =>
    {
        var shade = Tone.Hex("#A9C4EC");
        for (int i = 0; i < 22; i++)
        {
            float x = strip.Next(0, Strip.Width);
            float y = Beside(strip, i % 2 == 0);
            float width = strip.Next(26, 80);
            pen.Oval(x, y, width, width * 0.16f, shade.Fade(0.5f), Look.Mark);
            pen.Oval(x - 4, y - 4, width * 0.92f, width * 0.13f, SKColors.White.Fade(0.6f), Look.Mark);
        }
        for (int i = 0; i < 18; i++)
            pen.Glint(strip.Next(0, Strip.Width), strip.Next(Grounds.Top + 12, 1110), strip.Next(4, 9), 0.9f);
        Stones(pen, strip, Tone.Hex("#9FB4DC"), 8);
    });

    /// <summary>Slabs of a pavement; marks of tyres and a painted edge on the road.</summary>
    public static void Kerb(Strip strip) => strip.Put(pen =>
    {
        var line = Tone.Shade(strip.Land.Ground, 0.8f).Fade(0.55f);
        var kerb = Tone.Mix(strip.Land.Ground, SKColors.White, 0.45f);
        for (float x = 0; x < Strip.Width; x += 64)
        {
            pen.Line($"M{x + 10} {Grounds.Top + 8}l-14 {Grounds.RoadTop - Grounds.Top - 6}", 3, line);
            pen.Line($"M{x + 32} {Grounds.RoadBottom + 14}l-30 100", 4, line);
        }
        pen.Line($"M-40 {Grounds.RoadBottom + 52}H{Strip.Width + 40}", 4, line);
        pen.Box(-20, Grounds.RoadTop - 8, Strip.Width + 40, 9, 0, kerb, Look.Mark);
        pen.Box(-20, Grounds.RoadBottom, Strip.Width + 40, 10, 0, kerb, Look.Mark);
        for (float x = 24; x < Strip.Width; x += 128)
            pen.Svg($"M{x} {Grounds.RoadTop + 20}h58l-5 7h-58z", SKColors.White.Fade(0.55f), Look.Mark);
    });

    /// <summary>A pier of boards, with ropes along its edges.</summary>
    public static void Planks(Strip strip) => strip.Put(pen =>
    {
        var wood = Tone.Hex("#E2B48A");
        var gap = Tone.Shade(strip.Land.Road, 0.5f).Fade(0.5f);
        for (float x = 0; x < Strip.Width; x += 96)
            pen.Line($"M{x + 30} {Grounds.RoadTop}L{x} {Grounds.RoadBottom}", 3, gap);
        foreach (float y in new[] { Grounds.RoadTop - 14, Grounds.RoadBottom - 4 })
        {
            pen.Box(-20, y, Strip.Width + 40, 20, 0, Tone.Shade(wood, 0.4f), Look.Mark);
            pen.Box(-20, y, Strip.Width + 40, 13, 0, wood, Look.Mark);
            for (float x = 48; x < Strip.Width; x += 96)
                pen.Disc(x, y + 6, 3, Tone.Shade(wood, 0.9f), Look.Mark);
        }
    });

    /// <summary>A height before or behind the road.</summary>
    static float Beside(Strip strip, bool isNear) => isNear
        ? strip.Next(Grounds.RoadBottom + 20, Scenery.Bottom - 30)
        : strip.Next(Grounds.Top + 16, Grounds.RoadTop - 4);

    static void Tufts(Pen pen, Strip strip, SKColor colour, float share)
    {
        for (int i = 0; i < 80 * share; i++)
            pen.Tuft(strip.Next(0, Strip.Width), strip.Next(Grounds.Top + 14, Grounds.RoadTop + 8), strip.Next(9, 18),
                Tone.Shade(colour, strip.Next(0, 0.2f)));
        for (int i = 0; i < 90 * share; i++)
            pen.Tuft(strip.Next(0, Strip.Width), strip.Next(Grounds.RoadBottom + 10, Scenery.Bottom),
                strip.Next(16, 30), Tone.Shade(colour, strip.Next(0.1f, 0.4f)));
    }

    static void Stones(Pen pen, Strip strip, SKColor colour, int count)
    {
        for (int i = 0; i < count; i++)
        {
            bool isNear = i % 2 == 0;
            float size = isNear ? strip.Next(9, 17) : strip.Next(5, 10);
            float x = strip.Next(0, Strip.Width);
            float y = Beside(strip, isNear);
            pen.Oval(x, y, size, size * 0.66f, Tone.Shade(colour, 0.5f), Look.Mark);
            pen.Oval(x - size * 0.16f, y - size * 0.16f, size * 0.78f, size * 0.44f, Tone.Lit(colour), Look.Mark);
        }
    }
}
