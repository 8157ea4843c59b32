using System.Numerics;

namespace Marrowfel.UI;

/// <summary>Moves straight from wherever it is; the curve may shoot over the goal.</summary>
public sealed class QzTargetMovementAnimator() : QzAnimator(1)
{
    Vector3 initPosition;

    public Vector3 targetPosition;

    protected override void OnPlay() => initPosition = Target.Position;

    public override void CopyTo(QzAnimator target)
    {
        base.CopyTo(target);
        if (target is not QzTargetMovementAnimator other)
            return;
        other.targetPosition = targetPosition;
    }

    protected override void Interpolate(ReadOnlySpan<float> args) =>
        Target.Position = initPosition + (targetPosition - initPosition) * args[0];
}
