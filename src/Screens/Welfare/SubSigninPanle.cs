using System.Numerics;
using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A gift for every day: seven for new players, then thirty, and these over and over.</summary>
public sealed partial class SubSigninPanle : WelfarePage
{
    const float HopTime = 0.4f;

    /// <summary>The day that is stamped when the player has seen its gift, which covers the page.</summary>
    int? fresh;

    public required Label daySavenText { get; init; }
    public required UIRole Speaker { get; init; }

    /// <summary>The two calendars with their days.</summary>
    public required Node dayTrs { get; init; }
    public required SignInDay[] Week { get; init; }

    /// <summary>Waits on the last step.</summary>
    public required Node Chest { get; init; }

    /// <summary>The first of the team, on the last step that was claimed.</summary>
    public required UIRole Climber { get; init; }
    public required Node thirtyTrs { get; init; }
    public required SignInDay[] Month { get; init; }
    public required Label thirtyValueTitleText { get; init; }

    public required IButton okBtn { get; init; }
    public required Label btnText { get; init; }
    public required Node okMark { get; init; }

    public override string Title => ProfitManager.DayOrThirty() ? "Store_title_seven" : "Store_title_dailyreward";

    public override bool IsMarked => ProfitManager.CanSignIn();

    public override void Refresh()
    {
        bool isNew = ProfitManager.DayOrThirty();
        bool canSignIn = ProfitManager.CanSignIn();
        dayTrs.Active = isNew;
        thirtyTrs.Active = !isNew;
        daySavenText.Text = I18n.GetText(isNew ? "Store_des_moregift" : "Store_text_tips");
        Speaker.ShowLeader();
        if (isNew)
            ShowClimber();
        ShowDays(isNew ? Week : Month, canSignIn);
        thirtyValueTitleText.Text = I18n.GetFormattedText("Store_text_signday", ProfitManager.SignInCount);
        btnText.Text = I18n.GetText(canSignIn ? "Store_btn_sign" : "Store_btn_signed");
        okBtn.Paint(canSignIn ? ButtonColour.Green : ButtonColour.Grey);
        okMark.Active = canSignIn;
    }

    protected override void Created()
    {
        base.Created();
        okBtn.onClick.AddListener(GetAwared);
    }

    protected override void Update(float dt)
    {
        if (fresh is not { } day || ThisScope.Need<RewardExecutor>().IsShown)
            return;
        fresh = null;
        (dayTrs.Active ? Week : Month)[day].Stamp();
        ThisScope.Need<AudioManager>().PlayFxOnce(AudioManager.Se_point);
        Tweens.Sequence().Insert(HopTime / 2, Climber.Node.AnchorTo(Reached, HopTime).Ease(Ease.OutBack))
            .For(Climber.Node);
    }

    /// <summary>On the last step that was claimed, beside the next prize.</summary>
    Vector2 Reached => new(StepX(ProfitManager.SignInCount - 1) - 16, StepTop(ProfitManager.SignInCount - 1));

    void ShowClimber()
    {
        Chest.Active = ProfitManager.SignInCount < ProfitManager.FirstDays;
        Climber.ShowLeader();
        if (fresh == null)
            Climber.Node.Anchored = Reached;
    }

    void ShowDays(SignInDay[] days, bool canSignIn)
    {
        var calendar = ProfitManager.SignInCalendar;
        int claimed = ProfitManager.SignInCount;
        for (int i = 0; i < days.Length; i++)
        {
            var row = calendar[i];
            var prizes = AssetsManager.Look(row.EGoodsType, row.Reward, row.Number);
            days[i].Show(i + 1, prizes, isClaimed: i < claimed, isToday: canSignIn && i == claimed);
        }
    }

    void GetAwared()
    {
        fresh = ProfitManager.SignInCount;
        if (!ProfitManager.SignIn())
            fresh = null;
    }
}
