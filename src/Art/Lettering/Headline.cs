using Host;
using SkiaSharp;

namespace Art;

/// <summary>
/// A few words that fill the screen: golden letters in rings of wine red, cream and ink. Each word is a picture of its
/// own, so that they can come one after another.
/// </summary>
/// <param name="Sheet">With the words as its sprites, in their order.</param>
/// <param name="Places">The middle of each word, from the middle of the line.</param>
public sealed record Headline(Sheet Sheet, float[] Places)
{
    const float CapHeight = 130;

    /// <summary>Between two words; their rings touch.</summary>
    const float Gap = 66;

    public static Headline Make(string text)
    {
        // Only the game's own letters are sure to run from left to right. Their "GAIN !" has a gap that doesn't break.
        string[] words = Lettering.CanWrite(text) ? text.Split(' ', StringSplitOptions.RemoveEmptyEntries) : [text];
        var sheet = new Sheet("headline");
        var places = new float[words.Length];
        float end = 0;
        for (int i = 0; i < words.Length; i++)
        {
            string word = words[i];
            using var shape = Lettering.Shape(word, CapHeight, out _);
            var box = shape.TightBounds;
            places[i] = end + box.Width / 2;
            end += box.Width + Gap;
            sheet.Add($"{i} {word}", Around(box), canvas => Draw(canvas, word));
        }
        float middle = (end - Gap) / 2;
        return new(sheet, [.. places.Select(place => place - middle)]);
    }

    /// <summary>As high above the middle of a capital letter as below, so that all words stand on one line.</summary>
    static SKRect Around(SKRect word)
    {
        const float Rings = 60;
        float high = Rings + MathF.Max(-CapHeight / 2 - word.Top, word.Bottom + CapHeight / 2);
        float wide = Rings + word.Width / 2;
        return new SKRect(-wide, -high, wide, high);
    }

    static void Draw(SKCanvas canvas, string text)
    {
        using var line = Lettering.Shape(text, CapHeight, out _);
        using var letters = line.Moved(-line.TightBounds.MidX, CapHeight / 2);
        Ring(canvas, letters, 43, 12, Palette.Ink);
        Ring(canvas, letters, 43, 0, Palette.Ink);
        Ring(canvas, letters, 33, 0, Palette.OffWhite);
        Ring(canvas, letters, 25, 3, Tone.Hex("#E23F5C"));
        Ring(canvas, letters, 22, 0, Tone.Hex("#8E1230"));
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0, -CapHeight / 2), new SKPoint(0, CapHeight / 2),
            [Tone.Hex("#FFF6B0"), Tone.Hex("#FFE05A"), Tone.Hex("#FFB52E"), Tone.Hex("#FF8A1E")],
            [0, 0.48f, 0.52f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPath(letters, paint);
    }

    static void Ring(SKCanvas canvas, SKPath letters, float width, float drop, SKColor colour)
    {
        using var grown = letters.Grown(width);
        using var placed = grown.Moved(0, drop);
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawPath(placed, paint);
    }
}
