namespace Marrowfel.UI;

/// <summary>Fades its target and all below.</summary>
public sealed class QzUiAlphaAnimator() : QzAnimator(1)
{
    public float InitAlpha { get; set; } = 1;
    public float TargetAlpha { get; set; } = 1;

    /// <summary>The opacity at rest.</summary>
    public float StaticAlpha { get; set; } = 1;

    /// <summary>Else each frame takes it a part of the way that is left.</summary>
    public bool UseInitAlpha { get; set; } = true;

    public bool Animate(float initialAlpha, float targetAlpha)
    {
        if (!MakeWay())
            return false;
        InitAlpha = initialAlpha;
        TargetAlpha = targetAlpha;
        return Play();
    }

    public override void ResetToStaticState() => Target.Alpha = StaticAlpha;

    protected override void Interpolate(ReadOnlySpan<float> args) =>
        Target.Alpha = float.Lerp(UseInitAlpha ? InitAlpha : Target.Alpha, TargetAlpha, args[0]);
}
