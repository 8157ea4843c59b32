using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Screens.Tests;

/// <summary>A player who looks at the welfare hub every day, and presses everything twice.</summary>
public sealed class WelfareTests : PlayedGame
{
    const int Days = 70;

    ProfitManager Balances => Get<ProfitManager>();
    StoreManager Store => Get<StoreManager>();
    AwardesPanel Hub => (AwardesPanel)Get<AwardesExecutor>().GetPanel()!;

    [Fact]
    public void Each_day_brings_the_next_gift_of_the_calendar_once()
    {
        var rows = Get<AssetsManager>().SignInConfigs;
        var gifts = rows.Concat(rows.Skip(7)).Concat(rows.Skip(7)).ToArray();
        Open(AwardesPanelType.signin);
        for (int day = 0; day < Days; day++)
        {
            Assert.Equal(gifts[day].Reward, SignIn());
            Assert.Null(SignIn());
            if (day % 10 == 6)
                TurnClockBack();
            if (day % 10 == 8)
                Travel(day % 20 == 8 ? null : "Pacific/Honolulu");
            GoOn(day);
        }
    }

    [Fact]
    public void The_wheel_pays_each_prize_once_however_its_run_ends()
    {
        var wheel = Get<PrizeWheelManager>().Wheel;
        Open(AwardesPanelType.prizeWheel);
        Store.StoreSaveData.RemoveAdvertising = true;
        Action[] endings =
        [
            () => Play(12), () => Hub.keys[0].Button.onClick.Invoke(), () => Get<AwardesExecutor>().Hide(false, true),
            Restart,
            () => Kill(
                "StoreSaveDataPath", "ProfitSaveDataPath", "BagSaveDataPath", "PendingGrantsSaveDataPath",
                TutorialManager.SavePath),
        ];
        for (int spin = 0; spin < wheel.Item_id.Length; spin++)
        {
            Open(AwardesPanelType.prizeWheel);
            var cells = Hub.Node.All<PrizeWheelPanel>().Single().Ring.Cells;
            Assert.Equal(
                Store.StoreSaveData.PrizeWheelGotList.Order(),
                Enumerable.Range(0, cells.Length).Where(place => cells[place].Claimed.Active));
            var before = Owned(wheel);
            Spin();
            Spin();
            Assert.Equal(spin + 1, Store.StoreSaveData.PrizeWheelGotList.Count);
            int place = Store.StoreSaveData.PrizeWheelGotList[^1];
            endings[spin % endings.Length]();
            Play(0.1f);
            before[place] += wheel.Number[place];
            Assert.Equal(before, Owned(wheel));
        }
        Open(AwardesPanelType.prizeWheel);
        Spin();
        Assert.Equal(Enumerable.Range(0, 8), Store.StoreSaveData.PrizeWheelGotList.Order());
        Clock.Time = Clock.Time.AddDays(1);
        Play(6);
        Assert.Equal(8, Get<PrizeWheelManager>().PrizesLeft);
    }

    [Fact]
    public void Cards_and_packs_pay_once_and_only_whom_they_are_for()
    {
        var free = Get<AssetsManager>().CycleBuyForGoodIDPair["shop_daily_1"];
        Balances.DiamondProperty.Value = new BigNum(80);
        Assert.False(Store.ClaimCard(PrivilegeType.Week));
        Assert.False(Store.BuyVipPack(1));
        Assert.Equal(80, Balances.DiamondProperty.Value.ToInt());
        Store.StoreSaveData.vip = 1;
        Assert.True(Store.BuyVipPack(1));
        Assert.Equal(0, Balances.DiamondProperty.Value.ToInt());
        Assert.True(Store.ClaimCard(PrivilegeType.Free));
        Assert.True(Store.TakeGiftPack(free));
        int diamonds = Balances.DiamondProperty.Value.ToInt();
        Assert.Equal(20 + 10, diamonds);
        Assert.False(Store.ClaimCard(PrivilegeType.Free) || Store.TakeGiftPack(free) || Store.BuyVipPack(1));
        Assert.Equal(diamonds, Balances.DiamondProperty.Value.ToInt());
    }

    [Fact]
    public void The_diamond_store_doesnt_lead_to_the_hub_before_its_time()
    {
        HoldBattle();
        Get<DiamondStoreExecutor>().Show();
        Play(1);
        var shop = (DiamondStorePanel)Get<DiamondStoreExecutor>().GetPanel()!;
        var stage = Get<SceneManager>().Level;
        stage.Value = Get<AssetsManager>().OpeningOf(Feature.Rewards) - 1;
        shop.VIPBtn.onClick.Invoke();
        Assert.Null(Get<AwardesExecutor>().GetPanel());
        stage.Value++;
        shop.VIPBtn.onClick.Invoke();
        Assert.True(Hub.Node.Active);
    }

    [Fact]
    public void The_way_from_the_hub_through_the_diamond_store_leads_back_to_it_once()
    {
        Get<SceneManager>().Level.Value = Get<AssetsManager>().OpeningOf(Feature.Rewards);
        Open(AwardesPanelType.signin);
        Get<DiamondStoreExecutor>().Show();
        Play(1);
        ((DiamondStorePanel)Get<DiamondStoreExecutor>().GetPanel()!).VIPBtn.onClick.Invoke();
        Play(1);
        Assert.True(Hub.Node.All<SubVipPanle>().Single().Node.Shown);
        Hub.closeBtn.onClick.Invoke();
        Play(1);
        Assert.False(Get<AwardesExecutor>().IsShown);
    }

    /// <summary>What the player has of each prize.</summary>
    int[] Owned(PrizeWheelConfig wheel) => [.. wheel.Item_id.Select((item, i) => wheel.EGoodsType[i] switch
    {
        EGoodsType.Ap => Balances.ApProperty.Value,
        EGoodsType.Diamond => Balances.DiamondProperty.Value.ToInt(),
        EGoodsType.Key => Balances.KeyProperty.Value,
        EGoodsType.Dust => Balances.DustProperty.Value.ToInt(),
        EGoodsType.Stone => Balances.StoneProperty.Value.ToInt(),
        _ => Get<BagManager>().GetBagItem(item).number,
    })];

    void Spin()
    {
        var page = Hub.Node.All<PrizeWheelPanel>().Single();
        (page.adBtn.Node.Active ? page.adBtn : page.okBtn).onClick.Invoke();
    }

    /// <summary>The hub stays open over midnight, or the game is started anew; now and then days are missed.</summary>
    void GoOn(int day)
    {
        Clock.Time = Clock.Time.AddDays(day % 9 == 0 ? 4 : 1);
        if (day % 6 == 0)
            Reopen();
        else
            Play(6);
        Assert.True(Hub.keys[0].Mark.Active);
    }

    /// <summary>A day that was paid comes again.</summary>
    void TurnClockBack()
    {
        Clock.Time = Clock.Time.AddDays(-2);
        Reopen();
        Assert.Null(SignIn());
        Clock.Time = Clock.Time.AddDays(2);
        Reopen();
        Assert.Null(SignIn());
    }

    void Travel(string? zone)
    {
        Clock.Travel(zone);
        Play(6);
        Assert.Null(SignIn());
    }

    void Reopen()
    {
        Restart();
        Open(AwardesPanelType.signin);
    }

    void Open(AwardesPanelType page)
    {
        HoldBattle();
        // Whoever was away is shown his loot first.
        Get<OfflineExecutor>().Hide(destroy: false, hard: true);
        Get<AwardesExecutor>().Hide(destroy: false, hard: true);
        Get<AwardesExecutor>().Show(page);
        Play(1);
    }

    /// <summary>What the button brings; null when it brings nothing.</summary>
    int[]? SignIn()
    {
        int before = Balances.ProfitSaveData.SignInDay;
        Store.ClearPair();
        var page = Hub.Node.All<SubSigninPanle>().Single();
        page.okBtn.onClick.Invoke();
        int[] gift = [.. Store.rewardDatas.Select(entry => entry.id)];
        Assert.Equal(gift.Length > 0, Balances.ProfitSaveData.SignInDay != before);
        Assert.Equal(
            Balances.SignInCount, page.Node.All<SignInDay>(hidden: false).Count(day => day.Paw.Active));
        return gift.Length > 0 ? gift : null;
    }
}
