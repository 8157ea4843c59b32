using System.Numerics;

namespace Qz.Lanthorn.UI.Util;

/// <summary>The same for two coordinates.</summary>
public static class Vector2X
{
    /// <param name="t">From 0 to 1, one for each coordinate.</param>
    public static Vector2 Lerp(Vector2 from, Vector2 to, ReadOnlySpan<float> t) =>
        from + (to - from) * Vector2.Clamp(new Vector2(t), Vector2.Zero, Vector2.One);
}
