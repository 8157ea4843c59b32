using System.Numerics;
using SkiaSharp;

namespace Host;

/// <summary>
/// What stands on a line of text: a letter of the game's own, a glyph of an ordinary font, a picture, or a gap.
/// Lengths are in cap heights.
/// </summary>
struct TextPiece
{
    /// <summary>The place of its letter in the text without tags.</summary>
    public int Letter;

    public LineBreak Break;

    /// <summary>Odd for right to left.</summary>
    public int Level;

    public float Advance;

    /// <summary>From the start of its line; set when the lines are made.</summary>
    public float X;

    public SKColor Colour;

    /// <summary>A letter of the game's own, or a picture.</summary>
    public Sprite? Fill;

    /// <summary>The outline under it.</summary>
    public Sprite? Ink;

    /// <summary>The length of a unit of their art.</summary>
    public float Scale;

    public FontFace? Font;
    public ushort Glyph;
    public Vector2 Shift;
}
