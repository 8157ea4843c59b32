using System.Numerics;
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
        Fill(face, Lettering.Bold, letter =>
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
            return (fill, ink);
        });
        return face;
    }

    static Alphabet Plain(Sheet sheet, string name, float capHeight)
    {
        var face = new Alphabet(capHeight, capHeight * Lettering.Space) { Weight = SKFontStyleWeight.SemiBold };
        Fill(face, Lettering.Medium, letter =>
        {
            var fill = sheet.Add($"letter/{name}/{letter}", Room(capHeight), canvas =>
            {
                using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
                Lettering.Write(canvas, letter, capHeight, Lettering.Medium, 0, paint);
            });
            return (fill, null);
        });
        return face;
    }

    /// <summary>Letters with tones share their pictures: there are as many of them as of all others together.</summary>
    static void Fill(Alphabet face, float weight, Func<char, (Sprite Fill, Sprite? Ink)> draw)
    {
        foreach (char letter in Letters.All)
        {
            var (fill, ink) = draw(letter);
            face.Add(letter, new Glyph(fill, ink, Lettering.Advance(letter, face.MadeFor, weight)));
        }
        var tones = Letters.Tones.ToDictionary(tone => tone, draw);
        foreach (char letter in Letters.Toned)
        {
            var (body, tone, place) = Letters.Split(letter);
            var mark = new Mark(tones[tone].Fill, tones[tone].Ink, new Vector2(place.X, -place.Y) * face.MadeFor / 100);
            face.Find(body, out var glyph);
            face.Add(letter, glyph with { Mark = mark });
        }
    }

    /// <summary>Where any letter fits with its accent and outline; the sheet trims what stays empty.</summary>
    static SKRect Room(float capHeight) =>
        new(-capHeight * 0.4f, -capHeight * 1.8f, capHeight * 1.8f, capHeight * 0.8f);
}
