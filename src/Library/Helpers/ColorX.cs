using SkiaSharp;

namespace Qz.Lanthorn.UI.Util;

/// <summary>Colours between two others.</summary>
public static class ColorX
{
    /// <param name="t">From 0 to 1, for red, green, blue and opacity.</param>
    public static SKColor Lerp(SKColor from, SKColor to, ReadOnlySpan<float> t) => new(
        Lerp(from.Red, to.Red, t[0]),
        Lerp(from.Green, to.Green, t[1]),
        Lerp(from.Blue, to.Blue, t[2]),
        Lerp(from.Alpha, to.Alpha, t[3]));

    static byte Lerp(byte from, byte to, float t) => (byte)MathF.Round(from + (to - from) * Math.Clamp(t, 0, 1));
}
