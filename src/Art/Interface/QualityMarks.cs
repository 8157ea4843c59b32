using SkiaSharp;

namespace Art;

/// <summary>
/// Makes the outline of a cell say its quality, for those who see no colours: plain, a clip, two tips, four tips, a crown.
/// </summary>
static class QualityMarks
{
    const int Good = 1;
    const int Superior = 2;
    const int Epic = 3;
    const int Red = 5;

    /// <summary>Stand out behind the cell.</summary>
    public static void Draw(Pen pen, int quality, SKColor colour, float side) => pen.Compose(() =>
    {
        var light = Tone.Lit(colour, 1.2f);
        if (quality == Good)
            pen.Box(side / 2 - 20, -9, 40, 24, 8, light, Look.Small);
        for (int corner = 0; corner < 4; corner++)
            if (quality == Epic || quality == Superior && corner < 2)
                pen.At(side / 2, side / 2, corner * 90, () => pen.At(-side / 2, -side / 2, 0, () =>
                    pen.Smooth("-6,-6! 13,-4 32,2! 2,32! -4,13", light, Look.Small)));
        if (quality == Red)
            pen.At(side / 2, 0, 0, () => pen.Smooth("-40,12! -46,-10! -23,-1! 0,-13! 23,-1! 46,-10! 40,12!",
                Palette.Gold, Look.Small));
    });

    /// <summary>Light from within, for the two highest.</summary>
    public static void DrawRays(Pen pen, int quality, float side)
    {
        if (quality is not (Epic or Red))
            return;
        using var field = Shapes.Box(side * 0.07f, side * 0.07f, side * 0.86f, side * 0.83f, side * 0.12f);
        pen.Inside(field, () =>
        {
            for (int i = 0; i < 8; i++)
                pen.At(side / 2, side / 2, i * 45 + 22, () =>
                    pen.Svg("M0 0L-15-100H15Z", SKColors.White.Fade(0.13f), Look.Mark));
        });
    }
}
