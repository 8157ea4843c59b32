using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The welfare hub. Subjects: "" the first week, "claim" a day of it is being claimed, "signed" its fourth day is claimed,
/// "last" its last day waits, "month" the thirty days; "wheel" with prizes left, "spin" while the light runs, "won" all are won; "cards" with one
/// bought; "packs" with one sold; "vip" at the
/// second rank, "rank" one that isn't reached.
/// </summary>
public sealed class WelfareScreenPage : GamePage
{
    public override string[] States => ["signed", "last", "month", "wheel", "won", "cards", "packs", "vip", "rank"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        var balances = game.Need<ProfitManager>();
        balances.ProfitSaveData.SignInDay = Subject switch
        {
            "last" => 6,
            "month" => 16,
            _ => 3,
        };
        if (Subject == "signed")
            balances.ProfitSaveData.SignInDT = DateTime.Today;
        if (Subject is "wheel" or "won")
            game.Need<StoreManager>().StoreSaveData.PrizeWheelGotList.AddRange(Enumerable.Range(0, Subject == "won" ? 8 : 2));
        if (Subject == "packs")
            game.Need<StoreManager>().Reward("shop_daily_3", Purchase: false);
        if (Subject is "vip" or "rank")
        {
            game.Need<StoreManager>().StoreSaveData.BillAmount = 6.49f;
            game.Need<StoreManager>().UpdateVip();
        }
        if (Subject == "cards")
        {
            game.Need<StoreManager>().GetWeekly(PrivilegeType.Week);
            game.Need<StoreManager>().GetPrivilege(PrivilegeType.Week);
        }
        game.Need<AwardesExecutor>().Show(Subject switch
        {
            "packs" => AwardesPanelType.giftPack,
            "vip" or "rank" => AwardesPanelType.vip,
            "cards" => AwardesPanelType.privitege,
            "wheel" or "spin" or "won" => AwardesPanelType.prizeWheel,
            _ => AwardesPanelType.signin,
        });
        if (Subject == "rank")
            stage.Canvas(2).All<SubVipPanle>().Single().rightBtn.onClick.Invoke();
        if (Subject == "claim")
        {
            stage.Play(0.6f);
            stage.Canvas(2).All<SubSigninPanle>().Single().okBtn.onClick.Invoke();
            stage.Play(0.6f);
            game.Need<RewardExecutor>().Escape();
        }
        if (Subject == "spin")
            stage.Canvas(2).All<PrizeWheelPanel>().Single().okBtn.onClick.Invoke();
    }
}
