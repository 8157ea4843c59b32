using Art;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

/// <summary>Coloured light from behind for somebody large on the upper part of the screen.</summary>
public sealed class Backdrop : Component
{
    public required Image Ground { get; init; }
    public required Image Light { get; init; }

    public void Paint(SKColor colour)
    {
        Ground.Colour = Tone.Mix(colour, Palette.Deep, 0.45f);
        Light.Colour = Tone.Mix(colour, SKColors.White, 0.5f).WithAlpha(230);
    }
}
