using SkiaSharp;
using static Art.Icon;

namespace Art;

/// <summary>Simple signs on buttons and cells.</summary>
static class Signs
{
    static readonly SKColor Good = Tone.Hex("#5FD84A");

    public static readonly Icon[] All =
    [
        new("check", pen => One(pen, "M-58 6L-16 48L62-46", 44, Good, Large)),
        new("plus", pen => One(pen, "M-54 0L54 0M0-54L0 54", 40)),
        new("minus", pen => One(pen, "M-54 0L54 0", 40)),
        new("cross", pen => One(pen, "M-44-44L44 44M44-44L-44 44", 38)),
        new("next", pen => One(pen, "M-22-56L34 0L-22 56", 42)),
        new("previous", pen => One(pen, "M22-56L-34 0L22 56", 42)),
        new("down", pen => One(pen, "M-56-22L0 34L56-22", 42)),
        new("up", pen => Arrow(pen, "M0-78L70 0L34 0L34 70L-34 70L-34 0L-70 0Z", Good)),
        new("back", pen => Arrow(pen, "M-76 0L2-68L2-32L70-32L70 32L2 32L2 68Z", Palette.OffWhite)),
        new("change", pen => Arrow(pen, "M-76-20L8-20L8-58L78 0L8 58L8 20L-76 20Z", Palette.Orange)),
        new("again", Again),
        new("paw", Paw),
        new("info", Info),
        new("question", pen => Letter(pen, "?")),
        new("pause", pen => One(pen, "M-30-46L-30 46M30-46L30 46", 38)),
        new("play", pen => Arrow(pen, "M-40-60L60 0L-40 60Z", Palette.OffWhite)),
    ];

    static void One(Pen pen, string line, float width, SKColor? colour = null, Look? look = null) =>
        pen.Compose(() => pen.Thick(line, width, colour ?? Palette.OffWhite, look ?? Look.Small));

    static void Arrow(Pen pen, string shape, SKColor colour) => pen.Compose(() => pen.SoftSvg(shape, 5, colour, Large));

    static void Again(Pen pen) => pen.Compose(() =>
    {
        using var arc = Shapes.Thick("M44-44C18-70-30-66-54-32C-78 6-58 56-10 66C30 72 62 46 66 10", 30);
        using var tip = Shapes.Svg("M22-16L76-12L66-70Z").Grown(4);
        using var all = arc.Join(tip);
        pen.Draw(all, Palette.OffWhite, Look.Small);
    });

    /// <summary>A round stamp, as a careful clerk with paws would press it.</summary>
    static void Paw(Pen pen)
    {
        var dye = Tone.Hex("#E23F66");
        pen.Compose(() => pen.Disc(0, 0, 88, Palette.OffWhite, Look.Small));
        using var ring = Shapes.Oval(0, 0, 80, 80).Without(Shapes.Oval(0, 0, 69, 69));
        pen.Mark(ring, dye);
        pen.At(0, 2, -14, () =>
        {
            pen.Smooth("0,-4 26,14 38,36 22,50 0,44 -22,50 -38,36 -26,14", dye, Look.Mark);
            foreach (int side in new[] { -1, 1 })
            {
                pen.Oval(side * 17, -32, 13, 18, dye, Look.Mark);
                pen.Oval(side * 44, -8, 12, 16, dye, Look.Mark);
            }
        });
    }

    static void Info(Pen pen) => pen.Compose(() =>
    {
        pen.Disc(0, -56, 18, Palette.OffWhite, Look.Small);
        pen.Box(-17, -22, 34, 92, 15, Palette.OffWhite, Look.Small);
    });

    static void Letter(Pen pen, string text) =>
        Lettering.Draw(pen.Canvas, text, 0, 0, 124, Palette.OffWhite, Palette.Ink, 0.08f);
}
