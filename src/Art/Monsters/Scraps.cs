using SkiaSharp;

namespace Art;

/// <summary>Small things that fly when monsters strike, or stay when they fall.</summary>
static class Scraps
{
    /// <summary>Two drops; nobody counts them in flight.</summary>
    public static void Drops(Pen pen, SKColor colour)
    {
        pen.Smooth("0,-20! 10,-2 0,12 -10,-2", colour, Crests.Shiny);
        pen.At(22, 14, 30, () => pen.Smooth("0,-16! 8,-2 0,8 -8,-2", colour, Crests.Shiny));
    }

    public static void Bubble(Pen pen, SKColor colour)
    {
        pen.Disc(0, 0, 14, Tone.Mix(colour, SKColors.White, 0.5f), Crests.Shiny);
        pen.Disc(-4, -5, 4, SKColors.White, Look.Mark);
    }

    public static void Needles(Pen pen)
    {
        foreach (int side in new[] { -1, 0, 1 })
            pen.At(side == 0 ? -14 : 0, side * 22, side * -7, () =>
                pen.Smooth("-34,0! 8,-6! 14,0! 8,6!", Palette.OffWhite, Look.Small));
    }

    /// <summary>A small flower that stands on its own stalk.</summary>
    public static void Flower(Pen pen, SKColor colour, float size = 1) => pen.At(0, 0, 0, () =>
    {
        pen.Thick("M0 0Q6-22 0-44", 7, Tone.Hex("#5CBF4A"), Look.Small);
        pen.Smooth("2,-14! 12,-32 34,-30! 24,-12", Tone.Hex("#5CBF4A"), Look.Small);
        pen.At(0, -48, 0, () => GrownCrests.Blossom(pen, colour, colour), 0.8f);
    }, size);

    public static void Feather(Pen pen, SKColor colour)
    {
        pen.Smooth("-34,4! -14,-13 16,-12 34,-4! 16,10 -12,11", colour, Look.Small);
        pen.Line("M-36 4L22 -2", 3.5f, Tone.Shade(colour, 1));
    }
}
