using Host;
using SkiaSharp;

namespace Art;

/// <summary>
/// The alphabets that texts are set with. Titles have an outline and are made in three sizes, so that every text is
/// shown close to the size at which its letters were drawn.
/// </summary>
public sealed class Faces(Sheet sheet)
{
    readonly Alphabet small = Outlined(sheet, "small", 28, 0.18f);
    readonly Alphabet middle = Outlined(sheet, "middle", 46, 0.165f);
    readonly Alphabet large = Outlined(sheet, "large", 60, 0.16f);

    /// <summary>Plain letters for texts on light ground.</summary>
    public Alphabet Text { get; } = Plain(sheet, "text", 25);

    /// <summary>Letters with an outline, or bold ones where the label has none.</summary>
    public Alphabet Title(float capHeight) => capHeight <= 30 ? small : capHeight <= 50 ? middle : large;

    internal static Alphabet Outlined(Sheet sheet, string name, float capHeight, float outline)
    {
        var face = new Alphabet(capHeight, capHeight * Lettering.Space);
        foreach (char letter in Letters.All)
        {
            var ink = sheet.Add($"letter/{name}/{letter} ink", Room(capHeight), canvas =>
            {
                using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
                Lettering.Write(canvas, letter, capHeight, Lettering.Bold, outline, paint);
                canvas.Translate(0, capHeight * Lettering.InkDrop);
                Lettering.Write(canvas, letter, capHeight, Lettering.Bold, outline, paint);
            });
            var fill = sheet.Add($"letter/{name}/{letter}", Room(capHeight), canvas =>
            {
                using var paint = new SKPaint { IsAntialias = true, Shader = Lettering.Light(-100, 0, SKColors.White) };
                Lettering.Write(canvas, letter, capHeight, Lettering.Bold, 0, paint);
            });
            face.Add(letter, new Glyph(fill, ink, Lettering.Advance(letter, capHeight)));
        }
        return face;
    }

    static Alphabet Plain(Sheet sheet, string name, float capHeight)
    {
        var face = new Alphabet(capHeight, capHeight * Lettering.Space) { Weight = SKFontStyleWeight.SemiBold };
        foreach (char letter in Letters.All)
        {
            var fill = sheet.Add($"letter/{name}/{letter}", Room(capHeight), canvas =>
            {
                using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
                Lettering.Write(canvas, letter, capHeight, Lettering.Medium, 0, paint);
            });
            face.Add(letter, new Glyph(fill, null, Lettering.Advance(letter, capHeight, Lettering.Medium)));
        }
        return face;
    }

    /// <summary>Where any letter fits with its accent and outline; the sheet trims what stays empty.</summary>
    static SKRect Room(float capHeight) =>
        new(-capHeight * 0.4f, -capHeight * 1.8f, capHeight * 1.8f, capHeight * 0.8f);
}
