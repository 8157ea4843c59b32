using Host;
using SkiaSharp;

namespace Art;

/// <summary>A few words that fill the screen: golden letters in rings of wine red, cream and ink.</summary>
public static class Headline
{
    const float CapHeight = 130;

    /// <summary>Whether the game's own face has all letters of the text.</summary>
    public static bool CanWrite(string text) => text.All(letter => letter == ' ' || Letters.Find(letter, out _));

    /// <summary>A sheet with the text alone, as its only sprite.</summary>
    public static Sheet Make(string text)
    {
        const float Room = 60;
        using var shape = Lettering.Shape(text, CapHeight, out _);
        var box = shape.TightBounds;
        box.Offset(-box.MidX, -box.MidY);
        box.Inflate(Room, Room);
        var sheet = new Sheet("headline");
        sheet.Add(text, box, canvas => Draw(canvas, text));
        return sheet;
    }

    static void Draw(SKCanvas canvas, string text)
    {
        using var line = Lettering.Shape(text, CapHeight, out _);
        using var letters = line.Moved(-line.TightBounds.MidX, -line.TightBounds.MidY);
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
