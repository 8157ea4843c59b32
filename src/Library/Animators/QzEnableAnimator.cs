namespace Marrowfel.UI;

/// <summary>Shows and hides: its target is active while the value has reached 1.</summary>
public sealed class QzEnableAnimator() : QzAnimator(1)
{
    public float initEnable;
    public float targetEnable;

    protected override void Interpolate(ReadOnlySpan<float> args) =>
        Target.Active = float.Lerp(initEnable, targetEnable, Math.Clamp(args[0], 0, 1)) >= 1;
}
