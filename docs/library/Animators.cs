using System.Numerics;
using Host;
using Marrowfel.UI;

namespace Library.Examples;

/// <summary>Small movements of a layout's parts, alone and together.</summary>
public sealed class Animators
{
    const float Frame = 1 / 64f;

    readonly Stage stage = new();
    readonly Node badge;

    public Animators() => badge = new Node().Under(stage.Canvas(2));

    [Fact]
    public void A_badge_pops_up_and_fades_in()
    {
        badge.Add(new QzScalingAnimator { InitialScale = Vector2.Zero, AnimationLength = 0.25f });
        badge.Add(new QzUiAlphaAnimator { InitAlpha = 0, AnimationLength = 0.5f });
        bool isShown = false;
        badge.Add(new QzAnimatorTotalCommander()).PlayAll(() => isShown = true);
        Assert.Equal((0, 0), (badge.Scale.X, badge.Alpha));

        Wait(1);
        Assert.Equal((1, 1, true), (badge.Scale.X, badge.Alpha, isShown));
    }

    [Fact]
    public void A_bell_swings_until_it_is_stopped()
    {
        var swing = badge.Add(new QzScalingAnimator
        {
            TargetScale = new(2, 2),
            LoopMode = QzAnimator.ELoopMode.PINGPONG,
            Curve = Ease.Linear,
        });
        swing.Play();
        Wait(10);
        Assert.True(swing.IsPlaying());

        swing.ResetToInitialState();
        Assert.Equal((1, false), (badge.Scale.X, swing.IsPlaying()));
    }

    void Wait(float seconds)
    {
        for (float time = 0; time < seconds; time += Frame)
            stage.Step(Frame);
    }
}
