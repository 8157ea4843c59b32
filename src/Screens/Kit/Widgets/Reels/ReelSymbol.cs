using System.Numerics;
using Art;
using Host;

namespace Marrowfel.UI;

/// <summary>A cell of a reel. Its owner sets the picture; the reel bends it and blurs it.</summary>
public sealed class ReelSymbol : Component
{
    Sprite? symbol;

    /// <summary>What turns away with the reel.</summary>
    public required Node Center { get; init; }

    public required Image Detail { get; init; }

    /// <summary>The same at speed.</summary>
    public required Image Streak { get; init; }

    /// <param name="blur">From 0, sharp, to 1.</param>
    internal void Look(float blur, bool isVertical)
    {
        if (Detail.Sprite != symbol)
        {
            symbol = Detail.Sprite;
            Streak.Sprite = Interface.Streak(symbol, isVertical);
        }
        if (Streak.Sprite == null)
            blur = 0;
        // One comes before the other goes, so that the paper never shines through.
        Streak.Node.Alpha = MathF.Min(1, 2 * blur);
        Detail.Node.Alpha = MathF.Min(1, 2 - 2 * blur);
    }

    /// <param name="along">The place on the reel before the middle of its opening.</param>
    internal void Bend(float along, float radius, int axis)
    {
        var (sin, cos) = MathF.SinCos(Math.Clamp(along / radius, -MathF.PI / 2, MathF.PI / 2));
        var place = Vector2.Zero;
        place[axis] = radius * sin - along;
        var scale = Vector2.One;
        scale[axis] = cos;
        Center.Anchored = place;
        Center.Scale = scale;
    }
}
