using Host;
using SkiaSharp;

namespace Art;

/// <summary>Light on the slot machine.</summary>
public static class SlotEffects
{
    const float ReelWidth = 292;
    const float ReelHeight = 236;

    /// <summary>Highlights by their number in the machine's list; the others are not used.</summary>
    static readonly Dictionary<int, SKColor> Colours = new()
    {
        [0] = Tone.Hex("#FFF1C2"),
        [1] = Tone.Hex("#FFD24A"),
        [2] = Tone.Hex("#FF9A2E"),
        [7] = Tone.Hex("#5FE3FF"),
        [8] = Tone.Hex("#9BE05A"),
    };

    public static IEnumerable<int> Highlights => Colours.Keys;

    /// <summary>A frame of light around a winning symbol, or around all three: clip "texiao".</summary>
    public static Figure MakeHighlight(int number)
    {
        const float end = 0.8f;
        var colour = Colours[number];
        bool isWide = number is 2 or 7 or 8;
        float width = isWide ? ReelWidth * 3 + 40 : ReelWidth;
        var effect = new EffectBuilder($"SlotHighlight {number}", 0.9f)
            .Picture("frame", width / 2 + 30, pen => Frame(pen, width, ReelHeight, colour))
            .Picture("spark", 40, pen => Bits.Spark(pen, colour), 10)
            .Skin("default");
        var flights = new List<Flight> { new("frame", 0, end, Pulse) };
        for (int i = 0; i < 10; i++)
        {
            float x = (i % 5 - 2) * width / 4.6f;
            float y = (i < 5 ? -1 : 1) * ReelHeight / 2;
            flights.Add(new Flight($"spark {i}", i % 4 * 0.07f, i % 4 * 0.07f + 0.5f, Ways.Pop(x, y, 1.3f)));
        }
        return effect.Clip("texiao", end, [.. flights]).Build();
    }

    /// <summary>Coins that rain into the machine when a spin begins: clip "green".</summary>
    public static Figure MakeCoinDrop()
    {
        var effect = new EffectBuilder("SlotCoins", 0.5f)
            .Picture("coin", 112, pen => Icons.Draw(pen, "one coin"), 6)
            .Skin("default");
        var flights = new List<Flight>();
        for (int i = 0; i < 6; i++)
        {
            float x = (i * 5 % 6 - 2.5f) * 34;
            flights.Add(new Flight($"coin {i}", i * 0.05f, i * 0.05f + 0.34f, share =>
                new Shift(
                    x * (1 - share * 0.6f), -190 + 190 * share * share, share * 220, 0.34f,
                    0.34f * (1 - share * 0.4f))));
        }
        return effect.Clip("green", 0.65f, [.. flights]).Build();
    }

    /// <summary>How many spins were made at once: clips "x10" and "X5".</summary>
    public static Figure MakeRate()
    {
        const float end = 1.2f;
        var effect = new EffectBuilder("SlotRate", 1)
            .Picture("burst", 150, pen => pen.Compose(() => pen.Star(0, 0, 130, 96, Tone.Hex("#E23F5C"), null, 12)))
            .Picture("x10", 130, pen => Lettering.Draw(pen.Canvas, "x10", 0, 0, 74, Palette.Sun, Palette.Ink))
            .Picture("X5", 130, pen => Lettering.Draw(pen.Canvas, "x5", 0, 0, 74, Palette.Sun, Palette.Ink))
            .Skin("default");
        foreach (string rate in new[] { "x10", "X5" })
            effect.Clip(
                rate, end,
                new Flight("burst", 0, end, share => Ways.Pop(0, 0, 1, share * 60)(share)),
                new Flight(rate, 0.05f, end, share => Ways.Pop(0, 0, 1 + 0.06f * MathF.Sin(share * 24), -8)(share)));
        return effect.Build();
    }

    static Shift Pulse(float share)
    {
        float size = 1 + 0.03f * MathF.Sin(share * 19);
        return share > 0.85f ? new Shift(0, 0, 0, size, (1 - share) / 0.15f) : new Shift(0, 0, 0, size, size);
    }

    static void Frame(Pen pen, float width, float height, SKColor colour)
    {
        using var frame = Shapes.Box(-width / 2, -height / 2, width, height, 26);
        Stroke(pen, frame, 26, colour.Fade(0.55f), softness: 12);
        Stroke(pen, frame, 12, colour);
        Stroke(pen, frame, 4, SKColors.White);
    }

    static void Stroke(Pen pen, SKPath line, float width, SKColor colour, float softness = 0)
    {
        using var blur = softness > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, softness) : null;
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            Color = colour,
            MaskFilter = blur,
        };
        pen.Canvas.DrawPath(line, paint);
    }
}
