using SkiaSharp;
using static Art.Icon;

namespace Art;

/// <summary>
/// What the player is given for a cleared chapter. Every second badge is of a nobler metal, the one after it has
/// wings.
/// </summary>
static class StageBadges
{
    const int Count = 10;

    static readonly (SKColor Metal, SKColor Field)[] Metals =
    [
        (Tone.Hex("#D98A4E"), Tone.Hex("#7A4B9E")),
        (Tone.Hex("#C3CEE8"), Tone.Hex("#3E7BE0")),
        (Palette.Gold, Tone.Hex("#E2334F")),
        (Tone.Hex("#8CF0E4"), Tone.Hex("#6A3FA8")),
        (Tone.Hex("#FF9ADF"), Tone.Hex("#3B2A9E")),
    ];

    public static readonly Icon[] All =
    [
        .. from i in Enumerable.Range(0, Count)
           select new Icon($"badge {i + 1}", pen => Draw(pen, i / 2, i % 2 == 1)) { ShownAt = 260 },
    ];

    static void Draw(Pen pen, int rank, bool hasWings)
    {
        var (metal, field) = Metals[rank];
        pen.Compose(
            () => Behind(pen, metal, field, hasWings),
            () => pen.Smooth("0,-66! 30,-52 62,-48! 62,14 38,52 0,76! -38,52 -62,14 -62,-48! -30,-52", metal, Shiny),
            () => pen.Smooth("0,-44! 22,-34 44,-31! 44,10 28,36 0,54! -28,36 -44,10 -44,-31! -22,-34",
                field, Look.Small),
            () => pen.Star(0, 0, 34, 16, Tone.Hex("#FFF1B0"), Look.Small));
        Crest(pen, rank);
        pen.Glint(-46, -44, 15);
        pen.Glint(44, 30, 10);
    }

    static void Behind(Pen pen, SKColor metal, SKColor field, bool hasWings)
    {
        pen.Svg("M-40 30L-70 88L-42 80L-28 98L-6 50Z", Tone.Mix(field, SKColors.White, 0.2f), Look.Small);
        pen.Svg("M40 30L70 88L42 80L28 98L6 50Z", Tone.Mix(field, SKColors.White, 0.2f), Look.Small);
        if (!hasWings)
            return;
        using var right = Shapes.Limb(40, -26, 92, -62, 14, 10)
            .Join(Shapes.Limb(40, -10, 94, -36, 14, 9))
            .Join(Shapes.Limb(40, 6, 84, -10, 13, 8));
        using var left = right.Scaled(-1, 1);
        pen.Draw(right, Tone.Mix(metal, SKColors.White, 0.6f), Look.Small);
        pen.Draw(left, Tone.Mix(metal, SKColors.White, 0.6f), Look.Small);
    }

    /// <summary>A small stone on top, from gold on a crown.</summary>
    static void Crest(Pen pen, int rank)
    {
        if (rank >= 2)
            Within(pen, Features.Crown, 0, -72, 0.34f);
        else
            pen.Compose(() => pen.Disc(0, -66, 12, Tone.Hex("#5FE3FF"), Look.Metal));
    }
}
