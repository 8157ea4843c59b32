using System.Numerics;
using Host;
using Qz.Lanthorn.UI.Util;

namespace Marrowfel.UI;

/// <summary>Changes the size of a picture in whole units.</summary>
public sealed class QzWidgetDimenAnimator() : QzAnimator(2)
{
    public Vector2 InitDimension;
    public Vector2 TargetDimension = Vector2.One;

    /// <summary>The size at rest, for all pictures below too.</summary>
    public Vector2 StaticDimension = Vector2.One;

    public override void ResetToStaticState()
    {
        foreach (var image in Target.All<Image>(hidden: false))
            image.Node.SizeDelta = Vector2.Truncate(StaticDimension);
    }

    protected override void Interpolate(ReadOnlySpan<float> args)
    {
        if (Target.Graphic is Image)
            Target.SizeDelta = Vector2.Truncate(Vector2X.Lerp(InitDimension, TargetDimension, args));
        else
            Log.Error("Not found UIWidget.");
    }
}
