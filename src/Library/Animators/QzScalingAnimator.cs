using System.Numerics;
using Qz.Lanthorn.UI.Util;

namespace Marrowfel.UI;

/// <summary>Grows and shrinks: badges that pop up and close again.</summary>
public sealed class QzScalingAnimator() : QzAnimator(2)
{
    public Vector2 InitialScale = Vector2.One;
    public Vector2 TargetScale = Vector2.One;

    /// <summary>The size at rest.</summary>
    public Vector2 StaticScale = Vector2.One;

    public bool Animate(Vector2 initial, Vector2 target) =>
        Play(ref InitialScale, ref TargetScale, initial, target);

    /// <summary>From the size that it has now.</summary>
    public bool ScaleTo(Vector2 target) => Animate(Target.Scale, target);

    public override void ResetToStaticState() => Target.Scale = StaticScale;

    public override void CopyTo(QzAnimator target)
    {
        base.CopyTo(target);
        if (target is not QzScalingAnimator other)
            return;
        other.InitialScale = InitialScale;
        other.TargetScale = TargetScale;
    }

    protected override void Interpolate(ReadOnlySpan<float> args) =>
        Target.Scale = Vector2X.Lerp(InitialScale, TargetScale, args);
}
