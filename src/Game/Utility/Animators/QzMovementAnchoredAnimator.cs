using System.Numerics;
using Qz.Lanthorn.UI.Util;

namespace Marrowfel.UI;

/// <summary>Moves a rectangle beside its anchors, so that it fits every size of the window.</summary>
public sealed class QzMovementAnchoredAnimator() : QzAnimator(2)
{
    public Vector2 InitialPosition { get; set; }
    public Vector2 TargetPosition { get; set; }

    /// <summary>Where it rests.</summary>
    public Vector2 StaticPosition { get; set; }

    public bool Animate(Vector2 initial, Vector2 target)
    {
        if (!MakeWay())
            return false;
        InitialPosition = initial;
        TargetPosition = target;
        return Play();
    }

    /// <summary>From where it is now.</summary>
    public bool MoveTo(float x, float y) => Animate(Target.Anchored, new Vector2(x, y));

    public override void ResetToStaticState() => Target.Anchored = StaticPosition;

    protected override void Interpolate(ReadOnlySpan<float> args) =>
        Target.Anchored = Vector2X.Lerp(InitialPosition, TargetPosition, args);
}
