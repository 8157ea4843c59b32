using Host;
using Qz.Lanthorn.UI.Util;
using SkiaSharp;

namespace Marrowfel.UI;

/// <summary>Tints pictures and texts.</summary>
public sealed class QzUiColorAnimator() : QzAnimator(4)
{
    readonly List<Graphic> graphics = [];

    /// <summary>Tints all that is seen below too.</summary>
    public bool IncludeChild = true;

    public SKColor InitialColor = SKColors.White;
    public SKColor TargetColor = SKColors.White;

    /// <summary>The colour at rest.</summary>
    public SKColor StaticColor = SKColors.White;

    public override void ResetToStaticState() => Tint(StaticColor);

    protected override void Interpolate(ReadOnlySpan<float> args) =>
        Tint(ColorX.Lerp(InitialColor, TargetColor, args));

    void Tint(SKColor colour)
    {
        graphics.Clear();
        if (IncludeChild)
            Target.All(hidden: false, into: graphics);
        else if (Target.Graphic is { } graphic)
            graphics.Add(graphic);
        foreach (var graphic in graphics)
            graphic.Colour = colour;
    }
}
