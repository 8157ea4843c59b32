using System.Numerics;
using Brast;
using Host;

namespace Marrowfel.UI;

/// <summary>
/// Something that a monster dropped and that flies to where it belongs. It follows the battle's speed, so a pause holds
/// it in the air.
/// </summary>
public abstract class DropGizmo : MonoBase
{
    SceneManager? sceneManager;
    IUnRegister? timeEvent;
    Action completedCall = static () => { };

    /// <summary>The flight; null when it has landed.</summary>
    protected Sequence? tween { get; private set; }

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    /// <summary>Begins a new flight, to which the kinds add their ways.</summary>
    protected Sequence Play(Action arrived)
    {
        sceneManager ??= ThisScope.Need<SceneManager>();
        tween?.Kill();
        timeEvent?.UnRegister();
        completedCall = arrived;
        Node.Scale = Vector2.One;
        tween = Tweens.Sequence();
        tween.Then(Hide);
        timeEvent = sceneManager.TimeScale.RegisterWithInitValue(TimeScaleChanged);
        return tween;
    }

    protected virtual void TimeScaleChanged(float value)
    {
        if (tween != null)
            tween.Speed = value;
    }

    void Hide()
    {
        timeEvent?.UnRegister();
        timeEvent = null;
        tween = null;
        completedCall();
    }
}
