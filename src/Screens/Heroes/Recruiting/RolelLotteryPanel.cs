using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>The golden gate: heroes are drawn for keys, once a day for nothing and once for a sponsor break.</summary>
public sealed partial class RolelLotteryPanel : UIPanel
{
    /// <summary>Each tenth draw of a row is a better one.</summary>
    const int BetterDraw = 10;

    public Label titleText = null!;
    public Label ontText = null!;
    public Label oneValueText = null!;
    public Label tenText = null!;
    public Label tenValueText = null!;
    public Label tenTipsText = null!;
    public Label TimeText = null!;
    public Label adBtnText = null!;
    public Image oneKey = null!;
    public IButton closeBtn = null!;
    public IButton oneBut = null!;
    public IButton tenBut = null!;
    public IButton tipsBtn = null!;
    public IButton adBtn = null!;
    public Node oneMark = null!;
    public Node tenMark = null!;

    /// <summary>Who may step out of the gate, the rarest in the middle.</summary>
    public UIRole[] heroes = [];

    ProfitManager profitManager = null!;
    StoreManager storeManager = null!;
    AssetsManager assetsManager = null!;
    TutorialManager tutorialManager = null!;
    Recruitment recruitment = null!;
    IUnRegister? keys;
    float timer;

    protected override void OnInit()
    {
        profitManager = ThisScope.Need<ProfitManager>();
        storeManager = ThisScope.Need<StoreManager>();
        assetsManager = ThisScope.Need<AssetsManager>();
        tutorialManager = ThisScope.Need<TutorialManager>();
        recruitment = new Recruitment(ThisScope);
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        ThisScope.Need<ResourceExecutor>().ShowCurrency(EDropItemType.Key);
        keys?.UnRegister();
        keys = profitManager.KeyProperty.Register(_ => Refresh());
        ShowHeroes();
        ShowTime();
        // The player is back from the hero whom the lesson brought: another draw would cost a key.
        bool hasDrawn = !storeManager.StoreSaveData.FreeLottery;
        if (tutorialManager.Recruit)
            tutorialManager.TutorialNext(ETutMode.Recruit, (hasDrawn ? closeBtn : oneBut).Node);
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Role_title_enlist");
        ontText.Text = I18n.GetText("Store_des_singledraw");
        tenText.Text = I18n.GetText("Store_des_tendraw");
        adBtnText.Text = I18n.GetText("Main_btn_free");
        tenTipsText.Text = I18n.GetFormattedText("Role_text_summontips", $"<color=#EAFF7F>{BetterDraw}</color>");
        Refresh();
    }

    protected override void OnStart()
    {
        CloseOn(closeBtn);
        tipsBtn.onClick.AddListener(() => ThisScope.Need<RolelLotteryInfoExecutor>().Show());
        adBtn.onClick.AddListener(DrawForVideo);
        oneBut.onClick.AddListener(() => TenLottery(Typeofdraw.Singledraw));
        tenBut.onClick.AddListener(() => TenLottery(Typeofdraw.tenDraws));
    }

    protected override void OnUpdate()
    {
        timer += DeltaTime;
        if (timer >= 1)
            ShowTime();
    }

    protected override void OnQuitBefore()
    {
        keys?.UnRegister();
        ThisScope.Need<GuideExecutor>().Invoke(GuideExecutor.MSG_ShowResource, []);
        ThisScope.Need<SceneExecutor>().Invoke(SceneExecutor.MSG_LotteryRedMask, []);
        ThisScope.Need<RoleDataManager>().ResetAllPackMark();
        tutorialManager.CloseTutorial(ETutMode.Recruit);
    }

    void Refresh()
    {
        bool isFree = storeManager.StoreSaveData.FreeLottery;
        bool canTen = profitManager.KeyProperty.Value >= Price(Typeofdraw.tenDraws);
        oneValueText.Text = isFree ? I18n.GetText("Main_btn_free") : $"x{Price(Typeofdraw.Singledraw)}";
        tenValueText.Text = $"x{Price(Typeofdraw.tenDraws)}";
        oneKey.Node.Active = !isFree;
        oneMark.Active = isFree;
        tenMark.Active = canTen && !isFree;
        oneBut.Paint(isFree ? ButtonColour.Green : ButtonColour.Blue);
        tenBut.Paint(tenMark.Active ? ButtonColour.Green : ButtonColour.Blue);
        adBtn.Node.Active = storeManager.StoreSaveData.AdLottery;
    }

    /// <summary>Until the free draws come back. They do so at once when the time is over.</summary>
    void ShowTime()
    {
        timer = 0;
        storeManager.CheckDaily();
        Refresh();
        var now = TimeSystem.GetLoacalTime();
        DateTime day = storeManager.StoreSaveData.DailyDT ?? now.Date;
        TimeText.Text =
            I18n.GetFormattedText("Role_des_newdraws", Written.Duration((int)(day.AddDays(1) - now).TotalSeconds));
    }

    /// <summary>Others each time, and rather those that the player doesn't know.</summary>
    void ShowHeroes()
    {
        var owned = ThisScope.Need<SceneManager>().SceneSaveData.RoleUnlock;
        RoleData[] guests =
        [
            .. assetsManager.RoleDatas
                .OrderBy(hero => owned.Contains(hero.ID))
                .ThenByDescending(hero => hero.hero_quality == ERoleQuality.Red)
                .ThenBy(_ => App.Current.Random.Next())
                .Take(heroes.Length),
        ];
        for (int i = 0; i < guests.Length; i++)
        {
            heroes[i].Init(guests[i].ID, assetsManager);
            heroes[i].RefreshDisplay();
        }
    }
}
