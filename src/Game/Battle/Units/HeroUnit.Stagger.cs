namespace Marrowfel;

// Hits add up until they knock a unit back: then it does nothing for the length of a clip and a moment more.
partial class HeroUnit
{
    /// <summary>Seconds that a unit needs after the clip of its knock-back.</summary>
    const float StaggerTime = 0.3f;

    bool damageTakening;
    bool delayed;
    float delayedtime;

    /// <summary>Pressure of the hits since the last knock-back.</summary>
    public int OnThreshold { get; set; }

    /// <summary>The clip of the knock-back.</summary>
    protected virtual string BackClip => AnimationCtrlBase.Param_Back;

    bool IsStaggered => damageTakening || delayed;

    /// <summary>Shows that it was hit, and is knocked back when it was too much. Whoever strikes stands firm.</summary>
    public virtual void OnHit()
    {
        if (!Alive)
            return;
        Animation.PlayAnimation(AnimationCtrlBase.Param_OnHit, null, false, 1);
        bool isSteady = OnThreshold < MaxThreshold && dynamic;
        if (attacking || isSteady || led != null || !Fighting)
            return;
        OnThreshold = 0;
        HeroState.Value = EHeroState.Back;
    }

    void DamageTaken()
    {
        if (moveTween != null)
            moveTween.Speed = 0;
        delayed = false;
        damageTakening = true;
        if (Animation.GetAnimDuration(BackClip) > 0)
            PlayOnce(BackClip, DamageTakenCompleted, 1);
        else
            DamageTakenCompleted();
    }

    void DamageTakenCompleted()
    {
        if (!damageTakening)
            return;
        damageTakening = false;
        delayed = true;
        delayedtime = 0;
    }

    /// <summary>Afterwards it goes on where it was held up.</summary>
    void StepStagger(float deltaTime)
    {
        if (!delayed)
            return;
        delayedtime += deltaTime;
        if (delayedtime < StaggerTime)
            return;
        delayed = false;
        if (moveTween != null)
            moveTween.Speed = SceneManager.TimeScale.Value;
        HeroState.Value = moving ? EHeroState.Walk : EHeroState.Idle;
    }
}
