using SkiaSharp;

namespace Art;

/// <summary>
/// Says the quality of a cell or a frame by its corners, for those who see no colours: plain, a clip on top, two
/// fittings, four, four with knobs. Nothing stands out further than the outline, so that neighbours keep clear of it.
/// </summary>
static class QualityMarks
{
    const int Good = 1;
    const int Superior = 2;
    const int Epic = 3;
    const int Red = 5;

    static readonly SKColor Silver = Tone.Hex("#E6ECFF");
    static readonly SKColor Knob = Tone.Hex("#FFDF6B");
    static readonly Look Knobs = new() { Depth = 4, Rim = 2, Gloss = 0.9f };

    /// <summary>On the edge of a square.</summary>
    public static void Draw(SKCanvas canvas, int quality, SKColor colour, float side)
    {
        var pen = new Pen(canvas) { OuterInk = 5, InnerInk = 3 };
        if (quality == Good)
            pen.Compose(() => pen.Box(side / 2 - 21, -2, 42, 15, 6, Tone.Lit(colour, 1.7f), Look.Small));
        int fittings = quality switch { Superior => 2, Epic or Red => 4, _ => 0 };
        var metal = quality == Superior ? Silver : Palette.Gold;
        for (int i = 0; i < fittings; i++)
            Corner(i, () => pen.Svg("M0 30V12Q0 0 12 0H30Q27 10 15 15Q10 27 0 30Z", metal, Look.Small));
        for (int i = 0; i < 2 && quality == Red; i++)
            Corner(i, () => pen.Disc(10, 10, 13, Knob, Knobs));

        // From the upper left clockwise.
        void Corner(int number, Action draw) => pen.Compose(() =>
            pen.At(side / 2, side / 2, number * 90, () => pen.At(-side / 2, -side / 2, 0, draw)));
    }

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
