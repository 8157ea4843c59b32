using SkiaSharp;
using static Art.Icon;

namespace Art;

/// <summary>Chain saws and disc saws.</summary>
static class Saws
{
    static readonly SKColor Grip = Tone.Hex("#5B4468");

    public static void Draw(Pen pen, Tier tier) => pen.At(0, 0, -28, () => pen.Compose(
        () => Cutter(pen, tier),
        () => Body(pen, tier)));

    static void Cutter(Pen pen, Tier tier)
    {
        switch (tier.Form)
        {
            case 0:
                Bar(pen, tier, 96, 6);
                break;
            case 1:
                Bar(pen, tier, 112, 7);
                pen.Limb(-10, 30, 62, 30, 7, 5, tier.Second, Look.Small);
                break;
            case 2:
                Disc(pen, tier, 48, 0, 46, 10);
                break;
            case 3:
                Disc(pen, tier, 46, 0, 54, 12);
                pen.Smooth("-6,-44! 30,-66 74,-60! 60,-40 20,-34! ", tier.Second, Look.Small);
                break;
            default:
                Disc(pen, tier, 62, -26, 36, 9);
                Disc(pen, tier, 50, 30, 40, 9);
                break;
        }
    }

    static void Bar(Pen pen, Tier tier, float length, int teeth)
    {
        var blade = Shapes.Box(-20, -26, length + 16, 46, 22);
        for (int i = 0; i < teeth; i++)
        {
            using var upper = Shapes.Svg("M-9 4L0-16L9 4Z").Moved(-3 + i * 17, -26);
            using var lower = Shapes.Svg("M-9-4L0 16L9-4Z").Moved(-3 + i * 17, 20);
            blade = blade.Join(upper).Join(lower);
        }
        pen.Draw(blade, Blade, Shiny);
        blade.Dispose();
        pen.Box(0, -10, length - 22, 13, 6, tier.HasLight ? tier.Light : Palette.Steel, Look.Mark);
    }

    static void Disc(Pen pen, Tier tier, float x, float y, float radius, int teeth)
    {
        using var teethShape = Shapes.Star(x, y, radius + 12, radius - 3, teeth).Grown(2);
        pen.Draw(teethShape, Blade, Shiny);
        if (tier.HasLight)
            pen.Disc(x, y, radius * 0.74f, tier.Light, Look.Mark);
        pen.Disc(x, y, radius * 0.6f, Tone.Shade(Blade, 0.35f), Look.Mark);
        for (int i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3 + 0.5f);
            pen.Disc(x + cos * radius * 0.38f, y + sin * radius * 0.38f, radius * 0.12f,
                Tone.Shade(Blade, 1.2f), Look.Mark);
        }
        pen.Disc(x, y, radius * 0.2f, Palette.Gold, Look.Small);
    }

    static void Body(Pen pen, Tier tier)
    {
        using var handle = Shapes.Box(-96, -50, 62, 96, 24).Without(Shapes.Box(-79, -30, 30, 54, 12));
        pen.Draw(handle, Grip, Look.Small);
        pen.Smooth("-60,-38! -10,-44 10,-30! 12,28 -14,42! -60,38!", tier.Main, Large);
        if (tier.HasBand)
            pen.Box(-2, -40, 13, 76, 6, Palette.Gold, Look.Small);
        if (tier.HasCrest)
            pen.Smooth("-58,-38! -40,-62! -28,-44 -12,-62! -4,-40!", tier.Second, Look.Small);
        pen.Disc(-28, 0, 16, tier.HasLight ? tier.Light : tier.Second, Look.Small);
    }
}
