using Host;
using Qz.Lanthorn.UI.Util;

namespace Marrowfel.UI;

/// <summary>
/// A small movement of a layout's part that a panel starts and stops. After a delay, each channel follows its curve:
/// once, again and again, or to and fro.
/// </summary>
public abstract partial class QzAnimator(int channels) : Component
{
    /// <summary>Seconds that count as no time.</summary>
    const float Moment = 1e-6f;

    readonly float[] args = new float[channels];
    EState state;

    /// <summary>How far the current state has gone, from 0 to 1.</summary>
    float interpolationArg;

    /// <summary>What it changes; its own node if nothing else is set.</summary>
    public Node Target { get => field ?? Node; set; } = null!;

    public EBlendingMode BlendingMode = EBlendingMode.SWITCH_TO_LATTER;
    public ELoopMode LoopMode = ELoopMode.ONCE;

    /// <summary>Seconds before the first round.</summary>
    public float AnimationDelay;

    /// <summary>Seconds of a round.</summary>
    public float AnimationLength = 0.5f;

    /// <summary>Seconds between two rounds.</summary>
    public float LoopInterval;

    /// <summary>A frame that took longer counts only so many seconds, so that nobody misses the movement.</summary>
    public float maxDeltaTime = 0.1f;

    /// <summary>Begins as soon as it is seen.</summary>
    public bool AutoPlay;

    /// <summary>For each channel its way from 0, the first pose, to 1, the last.</summary>
    public Func<float, float>[] curves { get; } = [.. Enumerable.Repeat(Ease.Linear, channels)];

    /// <summary>One curve for all channels.</summary>
    public Func<float, float> Curve
    {
        get => curves[0];
        set => Array.Fill(curves, value);
    }

    /// <summary>Told the animator, its old state and its new one.</summary>
    public Action<QzAnimator, EState, EState>? OnStateChanged;

    /// <summary>Called by the next <see cref="Finish"/> only.</summary>
    public Action<QzAnimator>? DisposableOnFinish;

    public EState State
    {
        get => state;
        set
        {
            if (state == value)
                return;
            var old = state;
            state = value;
            OnStateChanged?.Invoke(this, old, value);
        }
    }

    public bool IsPlaying() => state != EState.STOP;

    /// <summary>Takes the first pose and begins. False when it is still at it and must not be disturbed.</summary>
    public bool Play()
    {
        if (!MakeWay())
            return false;
        interpolationArg = 0;
        OnPlay();
        Pose(0);
        State = EState.DELAY;
        return true;
    }

    /// <summary>Stops where it is.</summary>
    public void Stop()
    {
        Halt();
        OnStop();
    }

    /// <summary>Takes the last pose and stops.</summary>
    public void Finish()
    {
        Pose(1);
        Halt();
        OnStop();
        var finished = DisposableOnFinish;
        DisposableOnFinish = null;
        finished?.Invoke(this);
    }

    /// <summary>Takes the first pose and stops.</summary>
    public void ResetToInitialState()
    {
        Pose(0);
        Halt();
    }

    /// <summary>Takes the pose of rest, if it has one.</summary>
    public virtual void ResetToStaticState()
    {
    }

    /// <summary>Lets all channels follow the curve of one.</summary>
    public void DupCurve(int index) => Curve = curves[index];

    /// <summary>Makes another animator of its kind move the same thing in the same way.</summary>
    public virtual void CopyTo(QzAnimator target)
    {
        if (!Assert.AssertNotNull(target) || !Assert.AssertEquals(target.curves.Length, curves.Length))
            return;
        target.Target = Target;
        target.BlendingMode = BlendingMode;
        target.LoopMode = LoopMode;
        target.AnimationDelay = AnimationDelay;
        target.AnimationLength = AnimationLength;
        target.LoopInterval = LoopInterval;
        target.maxDeltaTime = maxDeltaTime;
        target.AutoPlay = AutoPlay;
        curves.CopyTo(target.curves, 0);
    }

    /// <summary>The same between two other poses.</summary>
    protected bool Play<T>(ref T initialPose, ref T targetPose, T initial, T target)
    {
        if (!MakeWay())
            return false;
        initialPose = initial;
        targetPose = target;
        return Play();
    }

    /// <summary>Ends what is still running, if that is allowed.</summary>
    bool MakeWay()
    {
        if (!IsPlaying())
            return true;
        if (BlendingMode == EBlendingMode.THROW_EXCEPTION)
            return Assert.Fail("Previous animation is not finished");
        if (BlendingMode == EBlendingMode.IGNORE_LATTER)
            return false;
        Finish();
        return true;
    }

    protected virtual void OnPlay()
    {
    }

    /// <summary>A round begins, after the delay or the interval.</summary>
    protected virtual void OnStartPlay()
    {
    }

    protected virtual void OnStop()
    {
    }

    /// <summary>Shows the values of all channels.</summary>
    protected abstract void Interpolate(ReadOnlySpan<float> args);

    protected override void Start()
    {
        if (AutoPlay)
            Play();
    }

    protected override void Update(float dt)
    {
        if (IsPlaying() && AnimationLength > Moment && dt > 0)
            Step(MathF.Min(dt, maxDeltaTime));
    }

    protected override void Destroyed()
    {
        OnStateChanged = null;
        DisposableOnFinish = null;
    }

    void Halt()
    {
        interpolationArg = 0;
        State = EState.STOP;
    }

    void Pose(float time)
    {
        for (int i = 0; i < args.Length; i++)
            args[i] = curves[i](time);
        Interpolate(args);
    }

    void Step(float dt)
    {
        switch (state)
        {
            case EState.DELAY:
                Wait(dt, AnimationDelay);
                break;
            case EState.INTERVAL:
                Wait(dt, LoopInterval);
                break;
            case EState.PLAY:
                interpolationArg += dt / AnimationLength;
                if (interpolationArg < 1)
                    Pose(interpolationArg);
                else
                    EndRound();
                break;
            case EState.PINGPONG:
                interpolationArg -= dt / AnimationLength;
                if (interpolationArg > 0)
                    Pose(interpolationArg);
                else
                    Rest(0);
                break;
        }
    }

    void Wait(float dt, float seconds)
    {
        interpolationArg += dt / seconds;
        if (interpolationArg <= 1)
            return;
        interpolationArg = 0;
        OnStartPlay();
        State = EState.PLAY;
    }

    void EndRound()
    {
        switch (LoopMode)
        {
            case ELoopMode.ONCE:
                Finish();
                break;
            case ELoopMode.LOOP:
                Rest(1);
                break;
            case ELoopMode.PINGPONG:
                interpolationArg = MathF.Max(0, 2 - interpolationArg);
                Pose(interpolationArg);
                State = EState.PINGPONG;
                break;
        }
    }

    void Rest(float pose)
    {
        interpolationArg = 0;
        Pose(pose);
        State = EState.INTERVAL;
    }
}
