using SkiaSharp;

namespace Art;

/// <summary>Derives every tone of a shape from its one base colour.</summary>
public static class Tone
{
    public static SKColor Hex(string code) => SKColor.Parse(code);

    public static SKColor Mix(SKColor from, SKColor to, float part) => new(
        (byte)(from.Red + (to.Red - from.Red) * part),
        (byte)(from.Green + (to.Green - from.Green) * part),
        (byte)(from.Blue + (to.Blue - from.Blue) * part),
        (byte)(from.Alpha + (to.Alpha - from.Alpha) * part));

    public static SKColor Fade(this SKColor colour, float opacity) => colour.WithAlpha((byte)(opacity * 255));

    /// <summary>The shadow of a colour: violet, never grey. A strength over 1 goes on towards the ink.</summary>
    public static SKColor Shade(SKColor colour, float strength = 1)
    {
        var shadow = new SKColor(
            (byte)(colour.Red * 0.66f), (byte)(colour.Green * 0.54f), (byte)(colour.Blue * 0.78f), colour.Alpha);
        return strength <= 1 ? Mix(colour, shadow, strength) : Mix(shadow, Palette.Ink, strength - 1);
    }

    /// <summary>The shadow on living skin.</summary>
    public static SKColor Blush(SKColor skin) =>
        new((byte)(skin.Red * 0.84f), (byte)(skin.Green * 0.63f), (byte)(skin.Blue * 0.68f), skin.Alpha);

    public static SKColor Lit(SKColor colour, float strength = 1) => Mix(colour, Palette.WarmLight, 0.42f * strength);
}
