namespace Marrowfel.UI;

/// <summary>Moves its target away from the viewer or nearer, in whole steps.</summary>
public sealed class QzPanelDepthAnimator() : QzAnimator(1)
{
    public float InitDepth = 1;
    public float TargetDepth = 1;

    /// <summary>The depth at rest.</summary>
    public float StaticDepth = 1;

    public override void ResetToStaticState() => Target.Depth = MathF.Round(StaticDepth);

    protected override void Interpolate(ReadOnlySpan<float> args) =>
        Target.Depth = MathF.Round(float.Lerp(InitDepth, TargetDepth, args[0]));
}
