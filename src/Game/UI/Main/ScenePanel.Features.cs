using System.Globalization;
using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

// The buttons at both sides. They appear when the player has come far enough, and carry a mark when there is something
// to gain.
partial class ScenePanel
{
    const int BatteryItem = 18;
    const int ChapterOfStarter = 3;

    /// <summary>Gifts and offers, what runs out soon beside them, and the player's progress.</summary>
    public Node leftBtnCon = null!;
    public Node offers = null!;
    public Node rightBtnCon = null!;

    public SideButton rewardsBtn = null!;
    public SideButton lotteryBtn = null!;
    public SideButton shopBtn = null!;
    public SideButton firstBuyBtn = null!;
    public SideButton taskBut = null!;
    public SideButton offlineBtn = null!;
    public SideButton batteryBtn = null!;
    public SideButton BuffBut = null!;
    public SideButton[] promotionBtns = [];

    /// <summary>More attack, coins and health: shown while the boost runs.</summary>
    public Node[] buffImg = [];

    /// <summary>The battery that drives the turrets.</summary>
    public Puppet dianchiSkel = null!;

    /// <summary>A balloon with a prize.</summary>
    public IButton flyAdBut = null!;
    public Puppet skeleton = null!;

    ProfitManager profitManager = null!;
    StoreManager storeManager = null!;
    FortManager fortManager = null!;
    BagManager bagManager = null!;
    TaskManager taskManager = null!;
    AdBuffManager adBuffManager = null!;
    float offlineTimmer;

    /// <summary>The offers that can still be bought, in the order in which they came.</summary>
    IEnumerable<PromotionData> Offers =>
        storeManager.StoreSaveData.PromotionPair.Values
            .Where(offer => offer is { Buyed: false, Timeout: false, MarkDT: not null });

    void BindFeatures()
    {
        profitManager = ThisScope.Need<ProfitManager>();
        storeManager = ThisScope.Need<StoreManager>();
        fortManager = ThisScope.Need<FortManager>();
        bagManager = ThisScope.Need<BagManager>();
        taskManager = ThisScope.Need<TaskManager>();
        adBuffManager = ThisScope.Need<AdBuffManager>();

        Bind<AwardesExecutor>(rewardsBtn, "benefit", AwardesPanelType.signin);
        Bind<RolelLotteryExecutor>(lotteryBtn, "recruitment");
        Bind<DailyStoreExecutor>(shopBtn, "daily_store");
        Bind<FirstBuyExecutor>(firstBuyBtn);
        Bind<TaskExecutor>(taskBut, "task");
        Bind<OfflineExecutor>(offlineBtn, "offline_reward");
        Bind<BatteryExecutor>(batteryBtn, "battery");
        Bind<AdBuffExecutor>(BuffBut);
        for (int i = 0; i < promotionBtns.Length; i++)
        {
            int place = i;
            promotionBtns[i].Opens(ThisScope.Need<PromotionExecutor>(), () => OpenOffer(place));
        }
        flyAdBut.onClick.AddListener(OpenPrize);
    }

    /// <param name="report">The name of the button in reports.</param>
    void Bind<T>(SideButton button, string? report = null, params object?[] args) where T : UIExecutor
    {
        var panel = ThisScope.Need<T>();
        button.Opens(panel, () =>
        {
            if (report != null)
                eventManager.ReportClick(report);
            panel.Show(args);
        });
    }

    void NameFeatures()
    {
        rewardsBtn.Text.Text = I18n.GetText("Store_title_welfare");
        lotteryBtn.Text.Text = I18n.GetText("Main_btn_enlist");
        shopBtn.Text.Text = I18n.GetText("Store_title_daily");
        firstBuyBtn.Text.Text = I18n.GetText("Main_btn_firsttop");
        taskBut.Text.Text = I18n.GetText("Main_btn_mission");
        offlineBtn.Text.Text = I18n.GetText("Place_title_rewards");
        BuffBut.Text.Text = I18n.GetText("Main_title_buff");
        ShowBatteryTime();
    }

    /// <summary>All that depends on the player's progress and on what waits to be claimed.</summary>
    void RefreshFeatures()
    {
        int stage = sceneManager.Level.Value;
        rewardsBtn.Show(stage >= sceneManager.fuli);
        lotteryBtn.Show(stage >= sceneManager.zhaomu);
        shopBtn.Show(stage >= sceneManager.daystore);
        firstBuyBtn.Show(IsStarterOffered());
        taskBut.Show(stage >= sceneManager.OpenTask);
        offlineBtn.Show(profitManager.OfflineSaveData.Unlock);
        batteryBtn.Show(stage >= sceneManager.dianchi);
        BuffBut.Show(true);
        if (batteryBtn.Node.Active && !fortManager.fortSaveData.InitOpen)
            IntroduceBatteries();

        rewardsBtn.Mark.Active = profitManager.CanSignIn() || storeManager.NumberCycleRed()
            || storeManager.PrivilegeRed() || storeManager.WheelRed();
        lotteryBtn.Mark.Active = profitManager.KeyProperty.Value >= 1 || storeManager.StoreSaveData.FreeLottery;
        shopBtn.Mark.Active = storeManager.StoreSaveData.OpenDay;
        int tasks = taskManager.TaskNumber();
        taskBut.Mark.Active = tasks > 0;
        taskBut.Number.Text = tasks.ToString(CultureInfo.InvariantCulture);
        ShowBattery();
        ShowBoosts();
        ShowOffers();
    }

    bool IsStarterOffered() =>
        storeManager.StoreSaveData.firstBuyNumber < assetsManager.firstBuys.Count
        && (tutorialManager.TutorialSaveData.OnFirstBuy == 2 || sceneManager.Chapter.Value > ChapterOfStarter);

    /// <summary>The first one is a present.</summary>
    void IntroduceBatteries()
    {
        fortManager.fortSaveData.InitOpen = true;
        fortManager.SaveData();
        bagManager.UpdateBagData(BatteryItem, 1);
        ThisScope.Need<BatteryExecutor>().Show();
    }

    void ShowBattery()
    {
        batteryBtn.Mark.Active = bagManager.BatteryRed() && fortManager.fortSaveData.batteryID == -1;
        bool isRunning = fortManager.OnFortSecond > 0;
        dianchiSkel.Node.Active = isRunning;
        string battery = fortManager.fortSaveData.batteryID.ToString(CultureInfo.InvariantCulture);
        if (isRunning && dianchiSkel.Playing != battery)
            dianchiSkel.Play(battery);
    }

    void ShowBatteryTime() => batteryBtn.Text.Text = fortManager.OnFortSecond > 0
        ? SetDrawTimeText(fortManager.OnFortSecond)
        : I18n.GetText("Main_btn_battrey");

    void ShowBoosts()
    {
        buffImg[0].Active = adBuffManager.activeAtkBuff;
        buffImg[1].Active = adBuffManager.activeCoinBuff;
        buffImg[2].Active = adBuffManager.activeHpBuff;
        BuffBut.Mark.Active = !buffImg.Any(sign => sign.Active);
    }

    /// <summary>Every second: what runs down or runs out.</summary>
    void UpdateFeatures()
    {
        offlineTimmer += DeltaTime;
        if (offlineTimmer < 1)
            return;
        offlineTimmer = 0;
        offlineBtn.Show(profitManager.OfflineSaveData.Unlock);
        ShowBatteryTime();
        EndOffers();
        ShowOffers();
    }

    void EndOffers()
    {
        bool hasEnded = false;
        foreach (var offer in Offers)
            if (TimeLeft(offer) <= TimeSpan.Zero)
                hasEnded = offer.Timeout = true;
        if (hasEnded)
            storeManager.SaveData();
    }

    void ShowOffers()
    {
        int count = 0;
        foreach (var offer in Offers.Take(promotionBtns.Length))
        {
            var button = promotionBtns[count++];
            button.Show(true);
            button.Text.Text = TimeLeft(offer).ToString(@"hh\:mm\:ss");
        }
        foreach (var button in promotionBtns.AsSpan(count))
            button.Show(false);
    }

    static TimeSpan TimeLeft(PromotionData offer) =>
        offer.MarkDT!.DateTime.AddSeconds(offer.Time) - App.Current.Clock.Now;

    void OpenOffer(int place)
    {
        if (Offers.ElementAtOrDefault(place) is { } offer)
            ThisScope.Need<PromotionExecutor>().Show(assetsManager.PromotionConfigPair[offer.Id]);
    }

    void ShowPrize()
    {
        if (ThisScope.Need<FlyAdExecutor>() is UnbuiltExecutor)
            return;
        var prize = assetsManager.FlyItems.Find(item => item.Id == sceneManager.adId)!;
        flyAdBut.Node.Active = true;
        skeleton.Play(prize.EGoodsType[0] switch
        {
            EGoodsType.Diamond => "1",
            EGoodsType.Dust => "3",
            EGoodsType.Coin => "4",
            _ => "2",
        });
    }

    void OpenPrize()
    {
        ThisScope.Need<FlyAdExecutor>().Show(sceneManager.adId);
        sceneManager.ClearAd();
    }

    /// <summary>Such as 2h5m0s; of days the seconds are left out.</summary>
    internal static string SetDrawTimeText(int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        if (time.Days > 0)
            return $"{time.Days}d{time.Hours}h{time.Minutes}m";
        if (time.Hours > 0)
            return $"{time.Hours}h{time.Minutes}m{time.Seconds}s";
        if (time.Minutes > 0)
            return $"{time.Minutes}m{time.Seconds}s";
        return time.Seconds > 0 ? $"{time.Seconds}s" : "";
    }
}
