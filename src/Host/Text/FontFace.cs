using SkiaSharp;
using SkiaSharp.HarfBuzz;
using HarfBuzz = HarfBuzzSharp;

namespace Host;

/// <summary>An ordinary font, ready to shape text and to draw it. Lengths are in cap heights.</summary>
sealed class FontFace
{
    /// <summary>The font size at which glyphs are kept; whoever draws them scales.</summary>
    const float Size = 100;

    /// <summary>The height of a capital letter at that size.</summary>
    public const float CapHeight = 72.7f;

    readonly HarfBuzz.Font shaping;
    readonly float unit;

    public FontFace(SKTypeface typeface)
    {
        Drawing = new SKFont(typeface, Size)
        {
            Subpixel = true,
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
        };
        bool dense = Has('一');
        bool looped = Has('क');             // its small loops would close
        Thickening = looped || typeface.FontWeight >= (int)SKFontStyleWeight.ExtraBold
            ? 0
            : Size * (dense ? 0.02f : 0.06f);

        var file = typeface.OpenStream(out int index);      // the blob closes it
        using var blob = file.ToHarfBuzzBlob();
        using var face = new HarfBuzz.Face(blob, index) { Index = index, UnitsPerEm = typeface.UnitsPerEm };
        shaping = new HarfBuzz.Font(face);
        shaping.SetScale(typeface.UnitsPerEm, typeface.UnitsPerEm);
        shaping.SetFunctionsOpenType();
        unit = Size / CapHeight / typeface.UnitsPerEm;
    }

    public SKFont Drawing { get; }

    /// <summary>The width of a line around its letters that makes them as heavy as the game's own.</summary>
    public float Thickening { get; }

    public bool Has(int rune) => Drawing.ContainsGlyph(rune);

    /// <summary>Turns the buffer's letters into glyphs; the result is how long one of its units is.</summary>
    public float Shape(HarfBuzz.Buffer buffer)
    {
        shaping.Shape(buffer);
        return unit;
    }
}
