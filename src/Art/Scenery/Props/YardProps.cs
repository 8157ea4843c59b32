using SkiaSharp;

namespace Art;

/// <summary>Lamps, containers and machines of the neon yard.</summary>
static class YardProps
{
    const float Foot = 822;
    static readonly SKColor Iron = Tone.Hex("#6F68A8");

    /// <summary>Where the lamps stand, and which way they look.</summary>
    static readonly (float X, float Side, bool IsPink)[] Lamps =
        [(60, 1, false), (500, -1, true), (930, 1, false), (1290, -1, true)];

    public static void Draw(Strip strip)
    {
        strip.Put(pen =>
        {
            foreach (var (x, side, _) in Lamps)
                Lamp(pen, x, side);
            Container(pen, 130, Tone.Hex("#E2553F"));
            Drum(pen, 350, Tone.Hex("#FFB02E"));
            Drum(pen, 396, Tone.Hex("#38B48B"));
            Vendor(pen, 640);
            Cone(pen, 730);
            Container(pen, 1010, Tone.Hex("#3E8BD8"));
            Drum(pen, 1226, Tone.Hex("#8F5BE8"));
            Cone(pen, 1380);
            Tyres(pen, 1450);
        }, ink: 4);
        strip.Shine(pen =>
        {
            foreach (var (x, side, isPink) in Lamps)
                Shine(pen, x + side * 40, isPink ? NeonTubes.Pink : NeonTubes.Cyan);
            pen.Box(618, 722, 34, 44, 4, Tone.Hex("#BFF4FF"), Look.Mark);
            pen.Line("M626 736h18M626 750h18", 6, NeonTubes.Pink);
            pen.Glow(640, 750, 110, NeonTubes.Cyan, 0.4f);
        });
    }

    static void Lamp(Pen pen, float x, float side) => pen.At(x, Foot, 0, () => pen.Compose(() =>
    {
        pen.Limb(0, 2, 0, -186, 8, 6, Iron, Look.Small);
        pen.Limb(0, -186, side * 36, -196, 6, 5, Iron, Look.Small);
    }, () => pen.Box(side * 40 - 24, -204, 48, 16, 7, Tone.Lit(Iron), Look.Small),
        () => pen.Box(-14, -14, 28, 20, 5, Iron, Look.Small)));

    static void Shine(Pen pen, float x, SKColor colour)
    {
        pen.Box(x - 19, Foot - 194, 38, 7, 3, Tone.Mix(colour, SKColors.White, 0.6f), Look.Mark);
        pen.Glow(x, Foot - 186, 120, colour, 0.5f);
        using var shader = SKShader.CreateLinearGradient(
            new SKPoint(0, Foot - 190), new SKPoint(0, Foot), [colour.Fade(0.34f), colour.Fade(0)],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        using var cone = Shapes.Svg($"M{x - 18} {Foot - 188}h36l50 190h-136z");
        pen.Canvas.DrawPath(cone, paint);
    }

    static void Container(Pen pen, float x, SKColor colour) => pen.At(x, Foot, 0, () =>
    {
        pen.Compose(() => pen.Box(0, -104, 188, 110, 6, colour));
        for (int i = 0; i < 9; i++)
            pen.Line($"M{18 + i * 19}-92V-10", 5, Tone.Shade(colour, 0.45f).Fade(0.7f));
        pen.Box(54, -72, 80, 34, 4, Palette.OffWhite, Look.Mark);
        pen.Line("M66-55h20M96-62l10 7l-10 7M112-62l10 7l-10 7", 6, Tone.Shade(colour, 0.6f));
    });

    static void Drum(Pen pen, float x, SKColor colour) => pen.At(x, Foot, 0, () =>
    {
        pen.Compose(() => pen.Box(-21, -58, 42, 64, 7, colour, Look.Metal));
        pen.Line("M-19-38h38M-19-16h38", 4, Tone.Shade(colour, 0.6f));
    });

    static void Vendor(Pen pen, float x) => pen.At(x, Foot, 0, () =>
    {
        pen.Compose(() => pen.Box(-32, -116, 66, 122, 8, Tone.Hex("#D84A8C")));
        pen.Box(18, -96, 9, 26, 3, Tone.Hex("#4A2A5E"), Look.Mark);
        pen.Box(-24, -40, 40, 16, 4, Tone.Hex("#4A2A5E"), Look.Mark);
    });

    static void Cone(Pen pen, float x) => pen.At(x, Foot, 0, () =>
    {
        pen.Compose(
            () => pen.Box(-22, -6, 44, 10, 3, Palette.Orange, Look.Small),
            () => pen.SoftSvg("M-13-6L-3-50H3L13-6Z", 2, Palette.Orange, Look.Small));
        pen.Svg("M-9-22L-6-36H6L9-22Z", SKColors.White, Look.Mark);
    });

    static void Tyres(Pen pen, float x) => pen.At(x, Foot, 0, () => pen.Compose(
        () => pen.Box(-32, -18, 64, 24, 11, Iron),
        () => pen.Box(-28, -40, 60, 24, 11, Tone.Shade(Iron, 0.3f)),
        () => pen.Box(-34, -62, 62, 24, 11, Iron)));
}
