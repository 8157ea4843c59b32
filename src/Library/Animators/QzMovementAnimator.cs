using System.Numerics;
using Qz.Lanthorn.UI.Util;

namespace Marrowfel.UI;

/// <summary>Moves from place to place, each coordinate on a curve of its own.</summary>
public sealed class QzMovementAnimator() : QzAnimator(3)
{
    public Vector3 InitialPosition;
    public Vector3 TargetPosition;

    /// <summary>Where it rests.</summary>
    public Vector3 StaticPosition;

    /// <summary>Places are those of the world, not under the parent.</summary>
    public bool UseWorldSpacePosition;

    /// <summary>Changes the depth too.</summary>
    public bool IncludeZ = true;

    public bool Animate(Vector3 initial, Vector3 target) =>
        Play(ref InitialPosition, ref TargetPosition, initial, target);

    /// <summary>From where it is now.</summary>
    public bool MoveTo(Vector3 target) =>
        Animate(UseWorldSpacePosition ? Target.WorldPosition : Target.Position, target);

    public override void ResetToStaticState() => Place(StaticPosition);

    public override void CopyTo(QzAnimator target)
    {
        base.CopyTo(target);
        if (target is not QzMovementAnimator other)
            return;
        other.InitialPosition = InitialPosition;
        other.TargetPosition = TargetPosition;
        other.StaticPosition = StaticPosition;
        other.UseWorldSpacePosition = UseWorldSpacePosition;
        other.IncludeZ = IncludeZ;
    }

    protected override void Interpolate(ReadOnlySpan<float> args) =>
        Place(Vector3X.Lerp(InitialPosition, TargetPosition, args));

    void Place(Vector3 position)
    {
        if (UseWorldSpacePosition)
            Target.SetPosition(position, IncludeZ);
        else
            Target.SetLocalPosition(position, IncludeZ);
    }
}
