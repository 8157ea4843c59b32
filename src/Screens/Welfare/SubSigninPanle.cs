using System.Numerics;
using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A gift for every day: seven for new players, then thirty, and these over and over.</summary>
public sealed partial class SubSigninPanle : WelfarePage
{
    const float HopTime = 0.35f;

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
            Climb();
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

    /// <summary>He hops up when a day is claimed.</summary>
    void Climb()
    {
        int step = ProfitManager.SignInCount - 1;
        Chest.Active = step < FirstDays - 1;
        var place = new Vector2(StepX(step) - 16, StepTop(step));
        bool isNew = Climber.RoleID == "";
        Climber.ShowLeader();
        if (isNew)
            Climber.Node.Anchored = place;
        else
            Climber.Node.AnchorTo(place, HopTime).Ease(Ease.OutBack);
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
        var days = ProfitManager.DayOrThirty() ? Week : Month;
        int today = ProfitManager.SignInCount;
        if (!ProfitManager.SignIn())
            return;
        days[today].Stamp();
        ThisScope.Need<AudioManager>().PlayFxOnce(AudioManager.Se_point, sceneFlag: false, volume: 1);
    }
}
