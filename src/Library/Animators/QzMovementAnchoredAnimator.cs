using System.Numerics;
using Qz.Lanthorn.UI.Util;

namespace Marrowfel.UI;

/// <summary>Moves a rectangle beside its anchors, so that it fits every size of the window.</summary>
public sealed class QzMovementAnchoredAnimator() : QzAnimator(2)
{
    public Vector2 InitialPosition;
    public Vector2 TargetPosition;

    /// <summary>Where it rests.</summary>
    public Vector2 StaticPosition;

    public bool Animate(Vector2 initial, Vector2 target) =>
        Play(ref InitialPosition, ref TargetPosition, initial, target);

    /// <summary>From where it is now.</summary>
    public bool MoveTo(float x, float y) => Animate(Target.Anchored, new Vector2(x, y));

    public override void ResetToStaticState() => Target.Anchored = StaticPosition;

    public override void CopyTo(QzAnimator target)
    {
        base.CopyTo(target);
        if (target is not QzMovementAnchoredAnimator other)
            return;
        other.InitialPosition = InitialPosition;
        other.TargetPosition = TargetPosition;
        other.StaticPosition = StaticPosition;
    }

    protected override void Interpolate(ReadOnlySpan<float> args) =>
        Target.Anchored = Vector2X.Lerp(InitialPosition, TargetPosition, args);
}
