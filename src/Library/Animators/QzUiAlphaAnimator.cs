namespace Marrowfel.UI;

/// <summary>Fades its target and all below.</summary>
public sealed class QzUiAlphaAnimator() : QzAnimator(1)
{
    public float InitAlpha = 1;
    public float TargetAlpha = 1;

    /// <summary>The opacity at rest.</summary>
    public float StaticAlpha = 1;

    /// <summary>Else it begins there only once, and each frame takes it a part of the way that is left.</summary>
    public bool UseInitAlpha = true;

    bool bStart;

    public bool Animate(float initialAlpha, float targetAlpha) =>
        Play(ref InitAlpha, ref TargetAlpha, initialAlpha, targetAlpha);

    public override void ResetToStaticState() => Target.Alpha = StaticAlpha;

    public override void CopyTo(QzAnimator target)
    {
        base.CopyTo(target);
        if (target is not QzUiAlphaAnimator other)
            return;
        other.InitAlpha = InitAlpha;
        other.TargetAlpha = TargetAlpha;
    }

    protected override void Interpolate(ReadOnlySpan<float> args)
    {
        float from = UseInitAlpha || !bStart ? InitAlpha : Target.Alpha;
        bStart = true;
        Target.Alpha = float.Lerp(from, TargetAlpha, args[0]);
    }
}
