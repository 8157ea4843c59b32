namespace Marrowfel.UI;

/// <summary>Turns, in degrees.</summary>
public sealed class QzEulerRotationAnimator() : QzAnimator(1)
{
    public float InitialRotation_Angle { get; set; }
    public float TargetRotation_Angle { get; set; }

    /// <summary>The angle at rest.</summary>
    public float StaticRotation_Angle { get; set; }

    public bool Animate(float initial, float target)
    {
        if (!MakeWay())
            return false;
        InitialRotation_Angle = initial;
        TargetRotation_Angle = target;
        return Play();
    }

    /// <summary>From the angle that it has now.</summary>
    public bool RotateTo(float target) => Animate(Target.Angle, target);

    public override void ResetToStaticState() => Target.Angle = StaticRotation_Angle;

    protected override void Interpolate(ReadOnlySpan<float> args) =>
        Target.Angle = float.Lerp(InitialRotation_Angle, TargetRotation_Angle, Math.Clamp(args[0], 0, 1));
}
