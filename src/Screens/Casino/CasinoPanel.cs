using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>
/// The slot machine below the battle, with the team above it. The game talks to it by the messages of
/// <see cref="CasinoExecutor"/>.
/// </summary>
public sealed partial class CasinoPanel : UIPanel
{
    /// <summary>Everything, and the cover that lies over a machine that isn't unlocked yet.</summary>
    public Node casinoBoard = null!;
    public Node Mask = null!;
    public IButton maskBtn = null!;

    readonly Listeners listeners = new();
    AssetsManager assetsManager = null!;
    CasinoManager casinoManager = null!;
    ProfitManager profitManager = null!;
    TutorialManager tutorialManager = null!;
    SceneManager sceneManager = null!;
    AudioManager audioManager = null!;

    protected override void OnInit()
    {
        assetsManager = ThisScope.Need<AssetsManager>();
        casinoManager = ThisScope.Need<CasinoManager>();
        profitManager = ThisScope.Need<ProfitManager>();
        tutorialManager = ThisScope.Need<TutorialManager>();
        sceneManager = ThisScope.Need<SceneManager>();
        audioManager = ThisScope.Need<AudioManager>();
        reelSound = App.Current.Speaker.AddSource();
        casinoNormal.Init();
        casinoVip.Init();
        SwitchTo(casinoManager.ResumeLegend());
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        listeners.Clear();
        listeners.Add(casinoManager.CasinoPlaying.Register(_ => ShowControls()));
        listeners.Add(casinoManager.CasinoAuto.Register(_ => ShowControls()));
        listeners.Add(casinoManager.CasinoPause.Register(_ => SetSpeed()));
        listeners.Add(casinoManager.CasinoSpeed.Register(_ => SetSpeed()));
        listeners.Add(casinoManager.CasinoVipSpeed.Register(_ => SetSpeed()));
        listeners.Add(profitManager.ApProperty.RegisterWithInitValue(ApChanged));
        listeners.Add(profitManager.DiamondProperty.Register(_ => ShowControls()));
        listeners.Add(profitManager.PointProperty.RegisterWithInitValue(ShowPoints));
        listeners.Add(profitManager.BadgeProperty.Register(_ => FillPoints()));
        listeners.Add(profitManager.CoinProperty.RegisterWithInitValue(_ => ShowTeam()));
        listeners.Add(casinoManager.IsInSight.Register(_ => MuteReels()));
        listeners.Add(ThisScope.Need<UserManager>().SoundFxFlag.RegisterWithInitValue(_ => MuteReels()));
        listeners.Add(ThisScope.Need<DungeonManager>().DungeonType.RegisterWithInitValue(DungeonTypeChanged));
        ShowLock();
        ShowFormationMark();
        if (tutorialManager.TutorialSaveData.BattleStart)
            ThisScope.Need<ResourceExecutor>().Show();
    }

    public override void Invoke(int msgID, object?[] args)
    {
        switch (msgID)
        {
            case CasinoExecutor.Msg_RefreshUnlock:
            case CasinoExecutor.MSG_UpdateCasinoUnLock:
                ShowLock();
                ShowTeam();
                ShowControls();
                break;
            case CasinoExecutor.Msg_TutArrangeRedMark:
                ShowFormationMark();
                break;
            case CasinoExecutor.Msg_RefreshPetRoleLevel:
                ShowTeam();
                break;
        }
    }

    public override object? InvokeReturn(int msgID, object?[] args) => msgID switch
    {
        CasinoExecutor.Msg_GetCasinoBtnRect => casinoBtn.Node,
        CasinoExecutor.Msg_GetApBg => apbg,
        _ => null,
    };

    protected override void UpdateText()
    {
        base.UpdateText();
        arrangeText.Text = I18n.GetText("Main_title_play");
        autoText.Text = I18n.GetText("Main_des_automatic");
        closeText.Text = I18n.GetText("Main_btn_back");
        ShowControls();
        ShowTeam();
    }

    protected override void OnStart()
    {
        BindControls();
        BindTeam();
        maskBtn.onClick.AddListener(() => ThisScope.Need<TipsExecutor>().Show(
            Locks.Describe(ThisScope, assetsManager.StageOf(TutorialManager.CasinoUnlockID))));
        legendBanner.Puppet.Complete += _ => legendBanner.Node.Active = false;
    }

    protected override void OnUpdate()
    {
        UpdateLegendTime();
        UpdateHand();
        ShowDanger();
    }

    protected override void OnHide()
    {
        base.OnHide();
        listeners.Clear();
    }

    protected override void Destroyed() => App.Current.Speaker.Remove(reelSound);

    /// <summary>The page of a dungeon covers the machine: nobody would see what was painted.</summary>
    void DungeonTypeChanged(EDungeonType type) => casinoBoard.Alpha = type == EDungeonType.Normal ? 1 : 0;

    void ShowLock() => Mask.Active = !tutorialManager.TutorialSaveData.CasinoUnlock;
}
