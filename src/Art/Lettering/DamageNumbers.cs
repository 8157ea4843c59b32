using Host;
using SkiaSharp;

namespace Art;

/// <summary>
/// The four styles of damage numbers, in the order in which the battle counts them: critical and normal hits of the
/// player's side, then of monsters. Each has twelve glyphs, the digits, the mark of a critical hit and that of a miss.
/// Glyph N is the letter '0' + N. The fills are white, so that a label's colour tints them; outlines keep their own.
/// </summary>
static class DamageNumbers
{
    const float CapHeight = 56;
    const int CriticalMark = 10;
    const int MissMark = 11;

    sealed record Style(string Name, float Outline, SKColor Inner, float Rim);

    static readonly Style[] Styles =
    [
        new("player critical", 0.24f, Tone.Hex("#C0304E"), 0.12f),
        new("player", 0.17f, Palette.Ink, 0),
        new("monster critical", 0.24f, Tone.Hex("#7A3FD0"), 0.12f),
        new("monster", 0.17f, Tone.Hex("#5A1030"), 0),
    ];

    public static Alphabet[] Make(Sheet sheet) => [.. Styles.Select(style => Make(sheet, style))];

    static Alphabet Make(Sheet sheet, Style style)
    {
        var face = new Alphabet(CapHeight, CapHeight * Lettering.Space);
        for (int glyph = 0; glyph <= MissMark; glyph++)
        {
            int number = glyph;
            using var shape = Shape(number, out float advance);
            var room = shape.Bounds;
            room.Inflate(CapHeight * 0.4f, CapHeight * 0.4f);
            string name = $"damage/{style.Name}/{number}";
            face.Add((char)('0' + number), new Glyph(
                sheet.Add(name, room, canvas => Fill(canvas, number)),
                sheet.Add($"{name} ink", room, canvas => Ink(canvas, number, style)),
                advance));
        }
        return face;
    }

    static SKPath Shape(int glyph, out float advance)
    {
        if (glyph == MissMark)
            return Lettering.Shape("MISS", CapHeight, out advance);
        if (glyph < CriticalMark)
            return Lettering.Shape($"{glyph}", CapHeight, out advance);
        advance = 1.3f * CapHeight;
        using var burst = Shapes.Star(advance / 2, -CapHeight / 2, 0.62f * CapHeight, 0.28f * CapHeight, 8);
        return burst.Grown(2);
    }

    static void Fill(SKCanvas canvas, int glyph)
    {
        using var shape = Shape(glyph, out _);
        using var paint = new SKPaint { IsAntialias = true, Shader = Lettering.Light(-CapHeight, 0, SKColors.White) };
        canvas.DrawPath(shape, paint);
    }

    static void Ink(SKCanvas canvas, int glyph, Style style)
    {
        var brush = new Brush(canvas);
        using var shape = Shape(glyph, out _);
        using var outer = shape.Grown(style.Outline * CapHeight);
        using var lower = outer.Moved(0, Lettering.InkDrop * CapHeight);
        brush.Shape(lower, Palette.Ink);
        brush.Shape(outer, style.Rim > 0 ? Palette.Ink : style.Inner);
        if (style.Rim <= 0)
            return;
        using var inner = shape.Grown((style.Outline - style.Rim) * CapHeight);
        brush.Shape(inner, style.Inner);
    }
}
