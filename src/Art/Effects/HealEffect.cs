using Host;
using SkiaSharp;

namespace Art;

/// <summary>
/// Life that flows back: a ring that runs up the body. Clip "qian" is the half in front of the hero, "hou" the other.
/// The origin is on the ground.
/// </summary>
public static class HealEffect
{
    const float Length = 0.7f;
    const float Climb = 0.4f;

    public static Figure Make()
    {
        var green = Tone.Hex("#5FE36A");
        var effect = new EffectBuilder("TX_AddHp_skel")
            .Picture("back", 100, pen => Arc(pen, green, isFront: false))
            .Picture("front", 100, pen => Arc(pen, green, isFront: true))
            .Picture("plus", 50, pen => Bits.Plus(pen, green), 3)
            .Skin("default");
        effect.Clip(
            "qian", Length,
            new Flight("front", 0, Climb, Rise),
            new Flight("plus 0", 0.1f, 0.56f, Ways.Rise(-56, -50, 80, 0.66f, 6)),
            new Flight("plus 1", 0.18f, 0.64f, Ways.Rise(52, -72, 80, 0.66f, 6)),
            new Flight("plus 2", 0.26f, Length, Ways.Rise(-14, -118, 70, 0.66f, 6)));
        effect.Clip("hou", Length, new Flight("back", 0, Climb, Rise));
        return effect.Build();
    }

    /// <summary>From the feet to the top of the head, narrow at both ends.</summary>
    static Shift Rise(float share)
    {
        float size = 0.6f + 0.4f * MathF.Sin(share * MathF.PI);
        return new Shift(0, -8 - 150 * share, 0, size, size);
    }

    /// <summary>Half of a ring that is seen from a little above.</summary>
    static void Arc(Pen pen, SKColor colour, bool isFront)
    {
        using var half = Shapes.Box(-100, isFront ? 0 : -100, 200, 100, 0);
        pen.Inside(half, () =>
        {
            using var wide = Shapes.Oval(0, 0, 74, 22);
            using var glow = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7);
            using var light = new SKPaint
            {
                IsAntialias = true, IsStroke = true, StrokeWidth = 20, Color = colour.Fade(0.7f), MaskFilter = glow,
            };
            pen.Canvas.DrawPath(wide, light);
            pen.Line(wide, 11, colour);
            pen.Line(wide, 5, Tone.Mix(colour, SKColors.White, 0.75f));
        });
    }
}
