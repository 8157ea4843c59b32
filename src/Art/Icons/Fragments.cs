using SkiaSharp;
using static Art.Icon;

namespace Art;

/// <summary>Puzzle pieces of heroes that are not known yet. The pieces of known heroes show their faces.</summary>
static class Fragments
{
    static readonly SKColor Violet = Palette.Quality[3];
    static readonly SKColor Orange = Palette.Quality[4];
    static readonly SKColor Red = Palette.Quality[5];

    /// <summary>Recruiting brings these as it brings heroes.</summary>
    const float OnCards = 200;

    public static readonly Icon[] All =
    [
        new("fragment", pen => Piece(pen, Violet)),
        new("random violet fragment", pen => Random(pen, Violet)),
        new("random orange fragment", pen => Random(pen, Orange)),
        new("random red fragment", pen => Random(pen, Red)),
        new("any orange fragment", pen => Any(pen, Orange)) { ShownAt = OnCards },
        new("any red fragment", pen => Any(pen, Red)) { ShownAt = OnCards },
    ];

    public static void Piece(Pen pen, SKColor colour) => pen.Compose(() =>
    {
        using var body = Shapes.Box(-58, -44, 104, 104, 14)
            .Join(Shapes.Oval(-6, -56, 24, 24)).Join(Shapes.Oval(58, 8, 24, 24));
        using var piece = body.Without(Shapes.Oval(-6, 64, 21, 21)).Without(Shapes.Oval(-62, 8, 20, 20));
        pen.Draw(piece, colour, Large);
    });

    /// <summary>Chance decides whose it is.</summary>
    static void Random(Pen pen, SKColor colour)
    {
        Piece(pen, colour);
        Lettering.Draw(pen.Canvas, "?", -4, 4, 62, SKColors.White, Buttons.TextInk(colour));
    }

    /// <summary>The player decides whose it is.</summary>
    static void Any(Pen pen, SKColor colour)
    {
        Piece(pen, colour);
        pen.Compose(() => pen.Star(-5, 6, 40, 19, Palette.Gold, Look.Small));
        pen.Glint(52, -44, 20);
    }
}
