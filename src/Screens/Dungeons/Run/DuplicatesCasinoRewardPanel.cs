using Art;
using Brast;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>What a dungeon's reel has brought rises from it; then the reel is free again.</summary>
public sealed class DuplicatesCasinoRewardPanel : UIPanel
{
    /// <summary>Up to the place's name and not over it.</summary>
    const float Rise = 150;
    const float Time = 0.9f;

    public Node award = null!;
    public Label valueText = null!;
    public Image icon = null!;

    AwardShow? current;

    public static Node Template()
    {
        var root = Kit.Screen<DuplicatesCasinoRewardPanel>(out var panel);
        panel.award = root.Box(0, 0, 0, 0, "award");
        panel.icon = panel.award.Icon("diamond", -70, 0, 96);
        panel.valueText = panel.award.Title(70, 0, 260, 56, side: Side.Start);
        panel.valueText.Colour = Palette.Sun;
        return root;
    }

    public override void Show(object?[] args)
    {
        Finish();
        current = (AwardShow)args[0]!;
        base.Show(args);
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        if (current is not { Winnings.Shown: { } prize } show)
            return;
        ThisScope.Need<AudioManager>().PlayFxOnce(AudioManager.Se_diamond);
        icon.Sprite = ThisScope.Need<AssetsManager>().GetItemSprite((int)prize.Item);
        valueText.Text = $"+{prize.Amount}";
        award.WorldPosition = show.Reels[0].WorldPosition;
        award.Alpha = 1;
        award.MoveYTo(award.Y + Rise, Time).Ease(Ease.OutQuad);
        award.FadeTo(0, 0.25f).Delay(Time - 0.25f);
        Tweens.Wait(Time, () => Executor.Hide(false, true)).For(award);
    }

    protected override void OnHide()
    {
        base.OnHide();
        Finish();
    }

    /// <summary>Whoever waits for the award goes on, once.</summary>
    void Finish()
    {
        var show = current;
        current = null;
        show?.Completed();
    }
}
