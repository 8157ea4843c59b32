using SkiaSharp;

namespace Host;

/// <summary>
/// What images and figures can look like besides their colour, each for itself: flash, grey, dissolve, blending.
/// </summary>
public abstract class SpriteGraphic : Graphic
{
    public SKBlendMode Blend { get; set; } = SKBlendMode.SrcOver;

    /// <summary>From 0 to 1, all white: a hit.</summary>
    public float Flash { get; set; }

    /// <summary>Without colours: not owned, sold out, not chosen.</summary>
    public bool IsGrey { get; set; }

    /// <summary>From 0 to 1, gone: eaten away from ragged holes, as one picture.</summary>
    public float Dissolve { get; set; }

    /// <summary>Whether parts lie upon each other, so that a plain opacity would let them shine through.</summary>
    private protected virtual bool Overlaps => false;

    /// <summary>All that is painted, in the node's units.</summary>
    private protected abstract Area Extent { get; }

    public sealed override void Paint(Painter painter)
    {
        float alpha = Node.WorldAlpha;
        if (Overlaps)
            alpha *= Colour.Alpha / 255f;
        if (alpha <= 0 || Dissolve >= 1)
            return;
        bool isLayered = Dissolve > 0 || alpha < 1 && Overlaps;
        var extent = isLayered ? Extent : default;
        if (isLayered)
            painter.PushLayer(Node, extent, alpha, Blend);
        painter.Filter = Filters.Find(Flash, IsGrey);
        if (isLayered)
            Draw(painter, 1, SKBlendMode.SrcOver);
        else
            Draw(painter, alpha, Blend);
        painter.Filter = null;
        if (Dissolve > 0)
            Ragged.Eat(painter.Own(Node), extent, Dissolve);
        if (isLayered)
            painter.PopFade();
    }

    private protected abstract void Draw(Painter painter, float alpha, SKBlendMode blend);
}
