using Brast;
using Marrowfel.UI;

namespace Marrowfel;

/// <summary>Grants goods, and sells them: for money, diamonds and keys, and for sponsor breaks.</summary>
public sealed partial class StoreManager : AbstractSystem, IUpdate
{
    /// <summary>Stands for no key, where a grant isn't reported.</summary>
    public const string NullString = "";

    const string SavePath = "StoreSaveDataPath";

    StorageSystem storageSystem = null!;
    AssetsManager assetsManager = null!;
    SceneManager sceneManager = null!;
    RoleDataManager roleDataManager = null!;
    FortManager fortManager = null!;
    ProfitManager profitManager = null!;
    BagManager bagManager = null!;
    TaskManager taskManager = null!;
    AdBuffManager adBuffManager = null!;
    PrizeWheelManager prizeWheelManager = null!;
    EventManager eventManager = null!;
    SDKManager sdkManager = null!;

    SceneExecutor sceneExecutor = null!;
    GuideExecutor guideExecutor = null!;
    RewardExecutor rewardExecutor = null!;
    RoleRewardExecutor roleRewardExecutor = null!;
    TipsExecutor tipsExecutor = null!;
    BoxExecutor boxExecutor = null!;
    AwardesExecutor awardesExecutor = null!;
    PromotionExecutor promotionExecutor = null!;
    FirstBuyExecutor firstBuyExecutor = null!;
    DiamondStoreExecutor diamondStoreExecutor = null!;

    public StoreSaveData StoreSaveData { get; private set; } = new();

    protected override void OnInit()
    {
        FindManagers();
        FindPanels();
        StoreSaveData = storageSystem.ReadData<StoreSaveData>(SavePath) ?? new();
        Shop = new PracticeShop(ThisScope.Need<PracticePurse>());
        GetWeekly(PrivilegeType.Free);
        ThisScope.Need<DayWatch>().Look += CheckDaily;
    }

    public void Ready()
    {
        MendRecord();
        CheckDaily();
        InitOrvanePurchase();
        videoTimer = IncentiveVideoTimeCold;
    }

    public void SaveData() => storageSystem.CommitData(SavePath, StoreSaveData);

    void IUpdate.Update(float deltaTime) => LookForVideo(deltaTime);

    void FindManagers()
    {
        storageSystem = ThisScope.Need<StorageSystem>();
        assetsManager = ThisScope.Need<AssetsManager>();
        sceneManager = ThisScope.Need<SceneManager>();
        roleDataManager = ThisScope.Need<RoleDataManager>();
        fortManager = ThisScope.Need<FortManager>();
        profitManager = ThisScope.Need<ProfitManager>();
        bagManager = ThisScope.Need<BagManager>();
        taskManager = ThisScope.Need<TaskManager>();
        adBuffManager = ThisScope.Need<AdBuffManager>();
        prizeWheelManager = ThisScope.Need<PrizeWheelManager>();
        eventManager = ThisScope.Need<EventManager>();
        sdkManager = ThisScope.Need<SDKManager>();
    }

    void FindPanels()
    {
        sceneExecutor = ThisScope.Need<SceneExecutor>();
        guideExecutor = ThisScope.Need<GuideExecutor>();
        rewardExecutor = ThisScope.Need<RewardExecutor>();
        roleRewardExecutor = ThisScope.Need<RoleRewardExecutor>();
        tipsExecutor = ThisScope.Need<TipsExecutor>();
        boxExecutor = ThisScope.Need<BoxExecutor>();
        awardesExecutor = ThisScope.Need<AwardesExecutor>();
        promotionExecutor = ThisScope.Need<PromotionExecutor>();
        firstBuyExecutor = ThisScope.Need<FirstBuyExecutor>();
        diamondStoreExecutor = ThisScope.Need<DiamondStoreExecutor>();
    }
}
