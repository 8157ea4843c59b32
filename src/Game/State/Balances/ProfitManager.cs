using Brast;
using Marrowfel.UI;

namespace Marrowfel;

/// <summary>
/// Keeps the player's balances, the income while away and the sign-in. Everybody reads and changes a balance through
/// its property; whatever follows from a change (the save, the bag, the resource bar) has happened when the setter
/// returns.
/// </summary>
public sealed partial class ProfitManager : AbstractModel, IUpdate
{
    /// <summary>A full badge meter, which is a legend point, and a full meter of legend points.</summary>
    public const int BadgeMax = 60;
    public const int PointMax = 6;

    /// <summary>Six points take 180 spins: ten minutes.</summary>
    const int BadgeOfSpin = 2;

    /// <summary>Seconds for which the legend reels stay open.</summary>
    public const int CasinoVipTimmer = 120;

    /// <summary>The slot award by which the store prices its coins.</summary>
    public const string StoreEquipCoinAwardID = "320013";

    const string SavePath = "ProfitSaveDataPath";

    StorageSystem storageSystem = null!;
    AssetsManager assetsManager = null!;
    SceneManager sceneManager = null!;
    StoreManager storeManager = null!;
    BagManager bagManager = null!;
    EventManager eventManager = null!;
    SceneExecutor sceneExecutor = null!;
    GuideExecutor guideExecutor = null!;
    ResourceExecutor resourceExecutor = null!;
    AwardesExecutor awardesExecutor = null!;

    public ProfitSaveData ProfitSaveData { get; private set; } = new();

    protected override void OnInit()
    {
        storageSystem = ThisScope.Need<StorageSystem>();
        assetsManager = ThisScope.Need<AssetsManager>();
        sceneManager = ThisScope.Need<SceneManager>();
        storeManager = ThisScope.Need<StoreManager>();
        bagManager = ThisScope.Need<BagManager>();
        eventManager = ThisScope.Need<EventManager>();
        sceneExecutor = ThisScope.Need<SceneExecutor>();
        guideExecutor = ThisScope.Need<GuideExecutor>();
        resourceExecutor = ThisScope.Need<ResourceExecutor>();
        awardesExecutor = ThisScope.Need<AwardesExecutor>();
        ProfitSaveData = storageSystem.ReadData<ProfitSaveData>(SavePath) ?? new();
        ProfitSaveData.SignInDay = ProfitSaveData.SignInDay.Within(0, FirstDays + MonthDays, "the day of the calendar");
        LoadBalances();
        RedMarkSaveData = storageSystem.ReadData<RedMarkSaveData>(RedMarkPath) ?? new();
        ReadOffline();
        CheckDaily();
        ThisScope.Need<DayWatch>().Look += CheckDaily;
    }

    public void SaveData() => storageSystem.CommitData(SavePath, ProfitSaveData);

    /// <summary>Takes one full meter away.</summary>
    public void ResetBadge() => BadgeProperty.Value -= BadgeMax;

    /// <summary>Each spin of the machine brings the legend mode nearer, whatever its stake.</summary>
    public void CountSpin()
    {
        BadgeProperty.Value += BadgeOfSpin;
        if (BadgeProperty.Value < BadgeMax)
            return;
        ResetBadge();
        PointProperty.Value++;
    }

    /// <summary>Takes one full meter away.</summary>
    public void ResetPoint() => PointProperty.Value -= PointMax;

    void IUpdate.Update(float deltaTime)
    {
        RollBalances(deltaTime);
        RecoverStamina();
    }
}
