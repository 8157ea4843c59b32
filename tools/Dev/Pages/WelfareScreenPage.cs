using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>
/// The welfare hub. Subjects: "" the first week, "claim" a day of it is being claimed, "signed" its fourth day is
/// claimed, "last" its last day waits, "month" the thirty days; "free" the wheel's first spin, "wheel" with prizes
/// left, "spin" while the light runs, "won" all are won; "cards" with one bought, "owned" all are; "packs" with some
/// sold, "weekly" and "monthly" ones; "vip" at the second rank, "rank" one that isn't reached, "stranger" without any,
/// "patron" at the highest.
/// </summary>
public sealed class WelfareScreenPage : GamePage
{
    public override string[] States =>
    [
        "claim", "signed", "last", "month", "free", "wheel", "spin", "won", "cards", "owned", "packs", "weekly",
        "monthly", "vip", "rank", "stranger", "patron",
    ];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        var store = game.Need<StoreManager>();
        var balances = game.Need<ProfitManager>();
        balances.ProfitSaveData.SignInDay = Subject switch
        {
            "last" => 6,
            "signed" => 4,
            "month" => 16,
            _ => 3,
        };
        if (Subject == "signed")
            balances.ProfitSaveData.SignInDT = TimeSystem.GetLoacalTime().Date;
        if (Subject is "wheel" or "won")
            store.StoreSaveData.PrizeWheelGotList.AddRange(Enumerable.Range(0, Subject == "won" ? 8 : 2));
        if (Subject is "packs" or "weekly" or "monthly")
            SellPacks(store);
        if (Subject is "vip" or "rank" or "patron")
            Rank(store);
        if (Subject is "cards" or "owned")
            GiveCards(store);
        game.Need<AwardesExecutor>().Show(Subject switch
        {
            "packs" or "weekly" or "monthly" => AwardesPanelType.giftPack,
            "vip" or "rank" or "stranger" or "patron" => AwardesPanelType.vip,
            "cards" or "owned" => AwardesPanelType.privitege,
            "free" or "wheel" or "spin" or "won" => AwardesPanelType.prizeWheel,
            _ => AwardesPanelType.signin,
        });
        int period = Subject == "weekly" ? 1 : 2;
        if (Subject is "weekly" or "monthly")
            stage.Canvas(2).All<SubGiftPackPanle>().Single().Periods[period].Button.onClick.Invoke();
        if (Subject == "owned")
            stage.Canvas(2).All<SubPrivitegePanle>().Single().Cards[3].tipsBtn.onClick.Invoke();
        if (Subject == "rank")
            LookAtNextRank(stage.Canvas(2).All<SubVipPanle>().Single());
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

    /// <summary>Past it and back, and tries to buy its pack.</summary>
    static void LookAtNextRank(SubVipPanle page)
    {
        page.rightBtn.onClick.Invoke();
        page.rightBtn.onClick.Invoke();
        page.liftBtn.onClick.Invoke();
        page.Price.Button.onClick.Invoke();
    }

    /// <summary>One is sold out, others can be had again.</summary>
    static void SellPacks(StoreManager store)
    {
        string[] packs = ["shop_daily_2", "shop_daily_3", "shop_week_1", "shop_week_3", "shop_month_2"];
        foreach (string pack in packs)
            store.Reward(pack, Purchase: false);
    }

    void Rank(StoreManager store)
    {
        store.StoreSaveData.BillAmount = Subject == "patron" ? 400 : 6.49f;
        store.UpdateVip();
        if (Subject == "patron")
            store.BuyVipPack(store.StoreSaveData.vip);
    }

    void GiveCards(StoreManager store)
    {
        store.GetWeekly(PrivilegeType.Week);
        store.GetPrivilege(PrivilegeType.Week);
        if (Subject == "cards")
            return;
        store.GetWeekly(PrivilegeType.Month);
        store.GetWeekly(PrivilegeType.Permanent);
        store.GetPrivilege(PrivilegeType.Free);
        store.StoreSaveData.Privilege[PrivilegeType.Month].dateTimeEx = TimeSystem.GetLoacalTime().Date.AddDays(-10);
    }
}
