using Brast.UI;
using Host;
using Marrowfel;
using Marrowfel.UI;
using OrvaneSDK.Internationalization;

namespace Brast;

/// <summary>The scope of the game itself. The order of registration is the order in which things start.</summary>
public sealed class MFLifetimeScope(ILifeScope parent) : LifetimeScope(parent)
{
    /// <summary>The scope to which the components of the game's scene belong.</summary>
    public static readonly Type LifetimeType = typeof(MFLifetimeScope);

    public override string Name => "MFCore";

    protected override void Configure()
    {
        RegisterManagers();
        RegisterExecutors();
        RegisterBuildCallback(() => this.Need<AssetsManager>().LoadAsset(GetReady));
    }

    /// <summary>Whoever can't start may have a record to blame.</summary>
    protected override void Begin(Action part)
    {
        App.Current.Single<RecordTrial>().Begin(part.Target!.GetType().Name);
        part();
    }

    /// <summary>The managers still stand while the player gets what was on its way.</summary>
    protected override void Disposeable(bool disposing)
    {
        Get<PendingGrants>()?.PayAll();
        base.Disposeable(disposing);
    }

    /// <summary>
    /// Everything has loaded: readies the managers, opens the main screen and starts the first battle.
    /// </summary>
    void GetReady()
    {
        Begin(this.Need<AssetsManager>().Ready);
        Begin(this.Need<OnlineParamManager>().Ready);
        Begin(this.Need<PrefabPoolManager>().Preload);
        Begin(this.Need<AudioManager>().Ready);
        Begin(this.Need<FortManager>().Ready);
        Begin(this.Need<RoleDataManager>().Ready);
        Begin(this.Need<MainTaskManager>().Ready);
        this.Need<CasinoExecutor>().Show();
        this.Need<SceneExecutor>().Show();
        this.Need<GuideExecutor>().Show();
        Begin(this.Need<SceneManager>().Ready);
        Begin(this.Need<PracticePurse>().Fill);
        Begin(this.Need<StoreManager>().Ready);
        Begin(this.Need<DuplicatesManager>().Ready);
        Begin(this.Need<TaskManager>().Ready);
        Begin(this.Need<BagManager>().Ready);
        Begin(this.Need<AdBuffManager>().Ready);
        Begin(this.Need<PendingGrants>().Ready);
        Begin(this.Need<SceneManager>().SceneCreate);
        Begin(this.Need<SceneManager>().CheckBattleStartAdditions);
        Begin(this.Need<DayWatch>().Ready);
        this.Need<StorageSystem>().IsHeld = false;
        this.Need<StorageSystem>().WriteFailed += WarnOfLoss;
        if (VersionExtend.MovedAside is { } oldSaves)
            TellOf("Setting_text_oldsaves", oldSaves);
        else if (this.Need<StorageSystem>().HasLost)
            TellOf("Save_text_lost", FileUtils.SaveFolder);
    }

    /// <summary>Nobody should have to wonder where their progress is.</summary>
    void TellOf(string text, string folder) =>
        this.Need<SellConfirmExecutor>().Tell(() => I18n.GetFormattedText(text, folder));

    void WarnOfLoss() => this.Need<TipsExecutor>().Tell("Save_text_failed");

    void RegisterManagers()
    {
        Register(new StorageSystem { IsHeld = true }).As<ISystem, IFixedUpdate>();
        Register(new ResSubSystem(string.Format(UIHelper.AddressLabel, Name))).As<ISystem>();
        Register(new AssetsManager()).As<ISystem>();
        Register(new CasinoManager()).As<ISystem>();
        Register(new SceneManager()).As<ISystem, ITick>();
        Register(new RoleDataManager()).As<IModel, ILateUpdate>();
        Register(new ProfitManager()).As<IModel, IUpdate>();
        Register(new PrefabPoolManager()).As<IUtility, ITick>();
        Register(new CameraCtrl()).As<IUtility>();
        Register(new AudioManager()).As<ISystem>();
        Register(new PracticePurse()).As<ISystem>();
        Register(new StoreManager()).As<ISystem, IUpdate>();
        Register(new PendingGrants()).As<ISystem>();
        Register(new SDKManager()).As<ISystem>();
        Register(new UserManager()).As<IModel>();
        Register(new TutorialManager()).As<ISystem>();
        Register(new EventManager()).As<ISystem, IUpdate>();
        Register(new DungeonManager()).As<ISystem, ITick>();
        Register(new DuplicatesManager()).As<ISystem>();
        Register(new MainTaskManager()).As<ISystem>();
        Register(new TaskManager()).As<ISystem>();
        Register(new OnlineParamManager()).As<ISystem>();
        Register(new FortManager()).As<ISystem, IUpdate>();
        Register(new BagManager()).As<ISystem>();
        Register(new AdBuffManager()).As<ISystem, IUpdate>();
        Register(new DailyStoreManager()).As<ISystem>();
        Register(new PrizeWheelManager()).As<ISystem>();
        Register(new CoinTradeManager()).As<ISystem>();
        Register(new DayWatch()).As<ISystem, IUpdate>();
    }

    void RegisterExecutors()
    {
        Register(new CasinoExecutor()).As<IExecutor>();
        Register(new PacksackExecutor()).As<IExecutor>();
        Register(new EquipExecutor()).As<IExecutor>();
        Register(new RoleDetailExecutor()).As<IExecutor>();
        Register(new SceneExecutor()).As<IExecutor>();
        Register(new LoseExecutor()).As<IExecutor>();
        Register(new RewardExecutor()).As<IExecutor>();
        Register(new DuplicatesRewardExecutor()).As<IExecutor>();
        Register(new CasinoCloseExecutor()).As<IExecutor>();
        Register(new PetExecutor()).As<IExecutor>();
        Register(new TipsExecutor()).As<IExecutor>();
        Register(new PetUnlockExecutor()).As<IExecutor>();
        Register(new SettingExecutor()).As<IExecutor>();
        Register(new BatteryAdExecutor()).As<IExecutor>();
        Register(new UserGiftExecutor()).As<IExecutor>();
        Register(new BatteryExecutor()).As<IExecutor>();
        Register(new ResourceExecutor()).As<IExecutor>();
        Register(new BoxExecutor()).As<IExecutor>();
        Register(new FlyAdExecutor()).As<IExecutor>();
        Register(new SellResultBatteryExecutor()).As<IExecutor>();
        Register(new LanguageExecutor()).As<IExecutor>();
        Register(new RemoveAdExecutor()).As<IExecutor>();
        Register(new RateExecutor()).As<IExecutor>();
        Register(new SellResultExecutor()).As<IExecutor>();
        Register(new ProfitAdExecutor()).As<IExecutor>();
        Register(new QuestionnaireExecutor()).As<IExecutor>();
        Register(new CasinoRewardExecutor()).As<IExecutor>();
        Register(new TutorialExecutor()).As<IExecutor>();
        Register(new ArrangingExecutor()).As<IExecutor>();
        Register(new RolelLotteryExecutor()).As<IExecutor>();
        Register(new RoleRewardExecutor()).As<IExecutor>();
        Register(new UpStarExecutor()).As<IExecutor>();
        Register(new UpStarOKExecutor()).As<IExecutor>();
        Register(new FirstBuyExecutor()).As<IExecutor>();
        Register(new PromotionExecutor()).As<IExecutor>();
        Register(new WeeklyExecutor()).As<IExecutor>();
        Register(new ChallengeExecutor()).As<IExecutor>();
        Register(new RoleInfoExecutor()).As<IExecutor>();
        Register(new SellConfirm2Executor()).As<IExecutor>();
        Register(new SellConfirmExecutor()).As<IExecutor>();
        Register(new RoleSellConfirmExecutor()).As<IExecutor>();
        Register(new DuplicatesExecutor()).As<IExecutor>();
        Register(new AwardShowExecutor()).As<IExecutor>();
        Register(new DuplicatesTypeExecutor()).As<IExecutor>();
        Register(new DuplisatesTipsExecutor()).As<IExecutor>();
        Register(new DuplicatesintensifyShowExecutor()).As<IExecutor>();
        Register(new DuplicatesintensifyExecutor()).As<IExecutor>();
        Register(new TaskExecutor()).As<IExecutor>();
        Register(new WeaponProbabilityExecutor()).As<IExecutor>();
        Register(new RoleExecutor()).As<IExecutor>();
        Register(new RoleTipsExecutor()).As<IExecutor>();
        Register(new GuideExecutor()).As<IExecutor>();
        Register(new PassExecutor()).As<IExecutor>();
        Register(new RoundWorldExecutor()).As<IExecutor>();
        Register(new GainRoleExecutor()).As<IExecutor>();
        Register(new OfflineExecutor()).As<IExecutor>();
        Register(new OfflineImmediatelyExecutor()).As<IExecutor>();
        Register(new LimitBreakExecutor()).As<IExecutor>();
        Register(new TowerExecutor()).As<IExecutor>();
        Register(new AwardesExecutor()).As<IExecutor>();
        Register(new DuplicatesBattleExecutor()).As<IExecutor>();
        Register(new DuplicatesCasinoRewardExecutor()).As<IExecutor>();
        Register(new OpeningAnimationExecutor()).As<IExecutor>();
        Register(new BatterySelectionExecutor()).As<IExecutor>();
        Register(new UserDetailExecutor()).As<IExecutor>();
        Register(new BoxInfoExecutor()).As<IExecutor>();
        Register(new RolelLotteryInfoExecutor()).As<IExecutor>();
        Register(new PowerBoostExecutor()).As<IExecutor>();
        Register(new DailyStoreExecutor()).As<IExecutor>();
        Register(new SpecialsExecutor()).As<IExecutor>();
        Register(new DiamondStoreExecutor()).As<IExecutor>();
        Register(new SealRewardExecutor()).As<IExecutor>();
        Register(new RoleExchangeExecutor()).As<IExecutor>();
        Register(new AdBuffExecutor()).As<IExecutor>();
    }
}
