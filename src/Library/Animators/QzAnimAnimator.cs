using Host;

namespace Marrowfel.UI;

/// <summary>How far a <see cref="QzAnimAnimator"/> is with a round.</summary>
public enum AnimState
{
    Delay,
    Playing,
    Interval,
    Stop,
}

/// <summary>Plays a figure's clip again and again, with a pause before and after; the channel is its speed.</summary>
public sealed class QzAnimAnimator() : QzAnimator(1)
{
    float animInterop;
    bool isDone;

    public string animationName = "";

    public Puppet? targetAnimation
    {
        get;
        set
        {
            field?.Complete -= Done;
            field = value;
            field?.Complete += Done;
        }
    }

    /// <summary>Seconds before the clip.</summary>
    public float animation_delayTime;

    /// <summary>Seconds after it.</summary>
    public float animation_intervalTime;

    public AnimState animState { get; private set; } = AnimState.Stop;

    public override void CopyTo(QzAnimator target)
    {
        base.CopyTo(target);
        if (target is not QzAnimAnimator other)
            return;
        other.animationName = animationName;
        other.targetAnimation = targetAnimation;
        other.animation_delayTime = animation_delayTime;
        other.animation_intervalTime = animation_intervalTime;
    }

    protected override void Interpolate(ReadOnlySpan<float> args)
    {
        if (targetAnimation?.Has(animationName) == true)
            targetAnimation.Speed = args[0];
    }

    protected override void OnPlay() => Enter(AnimState.Delay);

    protected override void OnStop()
    {
        animState = AnimState.Stop;
        if (targetAnimation != null)
            targetAnimation.Speed = 0;
    }

    protected override void Update(float dt)
    {
        base.Update(dt);
        animInterop += dt;
        if (animState == AnimState.Delay && animInterop > animation_delayTime)
        {
            Enter(AnimState.Playing);
            isDone = false;
            targetAnimation?.Play(animationName, loop: false);
        }
        else if (animState == AnimState.Playing && isDone)
            Enter(AnimState.Interval);
        else if (animState == AnimState.Interval && animInterop > animation_intervalTime)
            Enter(AnimState.Delay);
    }

    void Enter(AnimState state)
    {
        animInterop = 0;
        animState = state;
    }

    void Done(string clip) => isDone |= clip == animationName;
}
