using SkiaSharp;

namespace Art;

/// <summary>Small things that many effects throw about, drawn around the origin.</summary>
static class Bits
{
    static readonly Look Soft = new() { Depth = 9, Rim = 5, BackLight = 0 };

    /// <summary>A part of a cloud.</summary>
    public static void Puff(Pen pen, SKColor colour) => pen.Disc(0, 0, 26, colour, Soft);

    public static void Star(Pen pen, SKColor colour) =>
        pen.Compose(() => pen.Star(0, 0, 19, 9, colour, Look.Small));

    public static void Spark(Pen pen, SKColor colour)
    {
        pen.Glow(0, 0, 24, colour, 0.3f);
        using var spark = Shapes.Star(0, 0, 24, 7, 4);
        pen.Mark(spark, colour);
        using var core = Shapes.Star(0, 0, 15, 4.5f, 4);
        pen.Mark(core, SKColors.White);
    }

    public static void Bone(Pen pen) => pen.Compose(() =>
    {
        using var bone = Shapes.Limb(-16, 0, 16, 0, 5.5f, 5.5f)
            .Join(Shapes.Oval(-19, -6, 7.5f, 7.5f)).Join(Shapes.Oval(-19, 6, 7.5f, 7.5f))
            .Join(Shapes.Oval(19, -6, 7.5f, 7.5f)).Join(Shapes.Oval(19, 6, 7.5f, 7.5f));
        pen.Draw(bone, Palette.OffWhite, Look.Small);
    });

    public static void Plus(Pen pen, SKColor colour)
    {
        pen.Glow(0, 0, 34, colour, 0.5f);
        pen.Compose(() => pen.Thick("M-13 0L13 0M0 -13L0 13", 13, colour, Look.Small));
    }

    public static void Arrow(Pen pen, SKColor colour)
    {
        pen.Glow(0, 0, 44, colour, 0.45f);
        pen.Compose(() => pen.SoftSvg("M0 -26L26 2L12 2L12 24L-12 24L-12 2L-26 2Z", 4, colour, Look.Small));
    }

    /// <summary>An upright skull with a surprised look.</summary>
    public static void Skull(Pen pen) => pen.Compose(() =>
    {
        using var skull = Shapes.Oval(0, -8, 37, 33).Join(Shapes.Box(-21, 10, 42, 28, 8));
        pen.Draw(skull, Palette.OffWhite);
        pen.Oval(-15, -5, 10, 12, Palette.Ink, Look.Mark);
        pen.Oval(15, -5, 10, 12, Palette.Ink, Look.Mark);
        pen.SoftSvg("M0 8L-4 14L4 14Z", 1.5f, Palette.Ink, Look.Mark);
        pen.Line("M-7 26L-7 36M7 26L7 36", 4, Palette.Ink);
    });

    /// <summary>A beam that stands on the ground and fades upwards.</summary>
    public static void Beam(Pen pen, SKColor colour)
    {
        using var shader = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(0, -240), [colour.Fade(0.7f), colour.Fade(0.35f), colour.Fade(0)],
            SKShaderTileMode.Clamp);
        foreach (var (half, softness) in new[] { (60, 12f), (26, 7f) })
        {
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, softness);
            using var paint = new SKPaint { IsAntialias = true, Shader = shader, MaskFilter = blur };
            using var box = Shapes.Box(-half, -240, half * 2, 246, 8);
            pen.Canvas.DrawPath(box, paint);
        }
    }

    /// <summary>A thin ring of light.</summary>
    public static void Ring(Pen pen, SKColor colour, float radius, float width)
    {
        using var outer = Shapes.Oval(0, 0, radius, radius);
        using var inner = Shapes.Oval(width * 0.2f, width * 0.2f, radius - width, radius - width);
        using var ring = outer.Without(inner);
        pen.Mark(ring, Tone.Mix(colour, SKColors.White, 0.5f));
    }
}
