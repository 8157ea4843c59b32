namespace Marrowfel.UI;

/// <summary>Turns, in degrees.</summary>
public sealed class QzEulerRotationAnimator() : QzAnimator(1)
{
    public float InitialRotation_Angle;
    public float TargetRotation_Angle;

    /// <summary>The angle at rest.</summary>
    public float StaticRotation_Angle;

    public bool Animate(float initial, float target) =>
        Play(ref InitialRotation_Angle, ref TargetRotation_Angle, initial, target);

    /// <summary>From the angle that it has now.</summary>
    public bool RotateTo(float target) => Animate(Target.Angle, target);

    public override void ResetToStaticState() => Target.Angle = StaticRotation_Angle;

    public override void CopyTo(QzAnimator target)
    {
        base.CopyTo(target);
        if (target is not QzEulerRotationAnimator other)
            return;
        other.InitialRotation_Angle = InitialRotation_Angle;
        other.TargetRotation_Angle = TargetRotation_Angle;
        other.StaticRotation_Angle = StaticRotation_Angle;
    }

    protected override void Interpolate(ReadOnlySpan<float> args) =>
        Target.Angle = float.Lerp(InitialRotation_Angle, TargetRotation_Angle, Math.Clamp(args[0], 0, 1));
}
