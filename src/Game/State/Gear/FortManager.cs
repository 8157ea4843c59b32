using Brast;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

/// <summary>
/// Keeps the base: its level and breakthroughs, the turrets and their batteries. The base level caps the levels of
/// heroes and equipment. <see cref="LevelRise"/> and <see cref="LimitBreak"/> take what growth costs.
/// </summary>
public sealed partial class FortManager : AbstractSystem, IUpdate
{
    const string SavePath = "FortSaveDataPath";

    StorageSystem storageSystem = null!;
    AssetsManager assetsManager = null!;
    SceneManager sceneManager = null!;
    ProfitManager profitManager = null!;
    DungeonManager dungeonManager = null!;
    TutorialManager tutorialManager = null!;
    BagManager bagManager = null!;
    EventManager eventManager = null!;
    SceneExecutor sceneExecutor = null!;
    GuideExecutor guideExecutor = null!;
    RoleExecutor roleExecutor = null!;
    BatteryExecutor batteryExecutor = null!;
    UserDetailExecutor userDetailExecutor = null!;

    public FortSaveData fortSaveData { get; private set; } = null!;

    /// <summary>The selected turret.</summary>
    public FortData attribute => assetsManager.FortDatas[fortSaveData.fortID];

    /// <summary>The current base level; one past the end of the table counts as the last.</summary>
    public FortLevel fortLevel =>
        assetsManager.fortLenels[Math.Min(fortSaveData.fortForLevel, assetsManager.fortLenels.Count) - 1];

    protected override void OnInit()
    {
        storageSystem = ThisScope.Need<StorageSystem>();
        assetsManager = ThisScope.Need<AssetsManager>();
        sceneManager = ThisScope.Need<SceneManager>();
        profitManager = ThisScope.Need<ProfitManager>();
        dungeonManager = ThisScope.Need<DungeonManager>();
        tutorialManager = ThisScope.Need<TutorialManager>();
        bagManager = ThisScope.Need<BagManager>();
        eventManager = ThisScope.Need<EventManager>();
        sceneExecutor = ThisScope.Need<SceneExecutor>();
        guideExecutor = ThisScope.Need<GuideExecutor>();
        roleExecutor = ThisScope.Need<RoleExecutor>();
        batteryExecutor = ThisScope.Need<BatteryExecutor>();
        userDetailExecutor = ThisScope.Need<UserDetailExecutor>();
        fortSaveData = storageSystem.ReadData<FortSaveData>(SavePath) ?? new();
        TimeSystem.SetQuitListion(OnQuit);
    }

    public void Ready()
    {
        UpdateRecord();
        ResumeBattery();
        SaveData();
    }

    public void SaveData() => storageSystem.CommitData(SavePath, fortSaveData);

    void IUpdate.Update(float deltaTime)
    {
        if (leftFort == null || rigthFort == null)
            return;
        if (sceneManager.SceneState.Value == ESceneState.Fighting)
            Fight(leftFort, rigthFort, deltaTime);
        CountDown(deltaTime);
    }

    /// <summary>Gives a new player the first turret and battery, and follows tables that have changed.</summary>
    void UpdateRecord()
    {
        var (turrets, batteries) = (fortSaveData.fortIDs, fortSaveData.batteryIDs);
        turrets.DropUnknown(assetsManager.FortDatas.ContainsKey, "turrets");
        batteries.DropUnknown(assetsManager.BatteryTypes.ContainsKey, "batteries");
        if (turrets.Count == 0)
            turrets.Add(assetsManager.FortDatas.GetAt(0).Key);
        if (batteries.Count == 0)
            batteries.Add(assetsManager.BatteryTypeList[0].ID);
        if (!assetsManager.FortDatas.ContainsKey(fortSaveData.fortID))
            fortSaveData.fortID = turrets[0];
        fortSaveData.fortForLevel =
            fortSaveData.fortForLevel.Within(1, assetsManager.fortLenels.Count, "the turret's level");
        UpdateBreakThroughs();
    }
}
