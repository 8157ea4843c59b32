using Art;

namespace Marrowfel;

// How a boss comes, and how it shows that it is nearly beaten. Figures without clips for that do as everybody does.
partial class MonsterHero
{
    /// <summary>After so many blows it needs a breath.</summary>
    const int Tiring = 3;

    /// <summary>Below this part of its health it doesn't recover any more.</summary>
    const float Weakness = 0.2f;

    int blows;
    int lastSigh;
    bool isHidden;

    /// <summary>It comes in the first moment of its entrance: a ball, a heap of bones, a harmless machine.</summary>
    public bool HasEntrance => Animation.GetAnimDuration(AnimationCtrlBase.Param_Enter) > 0;

    bool IsTired => blows > 0 && blows % Tiring == 0;
    bool IsNearlyBeaten => HP.Value > 0 && HP.Value < HPMax * Weakness;

    /// <summary>Hides in the first moment of its entrance until <see cref="Enter"/>.</summary>
    public void Hide()
    {
        isHidden = true;
        Idle();
    }

    /// <summary>Shows who it is.</summary>
    public void Enter(Action? then)
    {
        isHidden = false;
        AudioManager.PlayBoss(attribute.Skin + Sounds.Enter);
        Animation.PlayAnimation(AnimationCtrlBase.Param_Enter, () =>
        {
            Idle();
            then?.Invoke();
        }, false, 1);
    }

    protected override void Idle()
    {
        if (isHidden)
            Animation.Hold(AnimationCtrlBase.Param_Enter);
        else if ((IsTired || IsNearlyBeaten) && Animation.GetAnimDuration(AnimationCtrlBase.Param_Weak) > 0)
            Tire();
        else
            base.Idle();
    }

    /// <summary>It is heard once for each time that it needs a breath.</summary>
    void Tire()
    {
        PlayLoop(AnimationCtrlBase.Param_Weak);
        if (!IsTired || blows == lastSigh)
            return;
        lastSigh = blows;
        AudioManager.PlayBoss(attribute.Skin + Sounds.Weak);
    }
}
