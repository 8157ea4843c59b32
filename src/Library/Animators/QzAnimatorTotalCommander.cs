using Host;
using Qz.Lanthorn.UI.Util;

namespace Marrowfel.UI;

/// <summary>Plays all animators of its node and below together, and tells when the longest has played.</summary>
public sealed class QzAnimatorTotalCommander : Component
{
    QzAnimator? critical;
    Action? playFinishedCallback;

    public bool IsPlaying => Animators.Exists(animator => animator.IsPlaying());

    List<QzAnimator> Animators => Node.All<QzAnimator>();

    /// <summary>Takes their state handlers away and begins all of them anew.</summary>
    public void PlayAll(Action? callback)
    {
        SetCriticleAnimation(null);
        var animators = Animators;
        foreach (var animator in animators)
        {
            animator.OnStateChanged = null;
            animator.ResetToInitialState();
            animator.Play();
        }
        if (animators.Count == 0)
        {
            Log.Error("Cannot find criticle QzAnimator: " + Node.Name);
            return;
        }
        SetCriticleAnimation(animators.MaxBy(GetAnimationLength));
        playFinishedCallback = callback;
    }

    public void StopAll() => Animators.ForEach(animator => animator.Stop());

    public void ResetAll() => Animators.ForEach(animator => animator.ResetToInitialState());

    public void FinishAll() => Animators.ForEach(animator => animator.Finish());

    public void ResetStaticAll() => Animators.ForEach(animator => animator.ResetToStaticState());

    /// <summary>Seconds of the longest.</summary>
    public float GetAnimationLength() => Animators.Select(GetAnimationLength).DefaultIfEmpty().Max();

    /// <summary>Seconds with the delay and the pause between rounds.</summary>
    public static float GetAnimationLength(QzAnimator animator) => animator.AnimationDelay + animator.AnimationLength
        + (animator.LoopMode == QzAnimator.ELoopMode.ONCE ? 0 : animator.LoopInterval);

    /// <summary>The one whose first round is waited for.</summary>
    public void SetCriticleAnimation(QzAnimator? animator)
    {
        if (critical == animator)
            return;
        if (critical != null)
            critical.OnStateChanged = null;
        critical = animator;
        if (critical != null)
            critical.OnStateChanged = TellPlayed;
    }

    protected override void Rested() => SetCriticleAnimation(null);

    protected override void Destroyed()
    {
        SetCriticleAnimation(null);
        playFinishedCallback = null;
    }

    void TellPlayed(QzAnimator animator, QzAnimator.EState old, QzAnimator.EState now)
    {
        if (old != QzAnimator.EState.PLAY)
            return;
        SetCriticleAnimation(null);
        var callback = playFinishedCallback;
        playFinishedCallback = null;
        callback.InvokeSafely();
    }
}
