using Brast;
using Marrowfel.UI;

namespace Marrowfel;

/// <summary>Knows the heroes: their records, growth, attributes and power, the formation and the red marks.</summary>
public sealed partial class RoleDataManager : AbstractModel
{
    StorageSystem storageSystem = null!;
    AssetsManager assetsManager = null!;
    SceneManager sceneManager = null!;
    ProfitManager profitManager = null!;
    DungeonManager dungeonManager = null!;
    StoreManager storeManager = null!;
    AdBuffManager adBuffManager = null!;
    FortManager fortManager = null!;
    EventManager eventManager = null!;
    SceneExecutor sceneExecutor = null!;
    PowerBoostExecutor powerBoostExecutor = null!;

    protected override void OnInit()
    {
        storageSystem = ThisScope.Need<StorageSystem>();
        assetsManager = ThisScope.Need<AssetsManager>();
        sceneManager = ThisScope.Need<SceneManager>();
        profitManager = ThisScope.Need<ProfitManager>();
        dungeonManager = ThisScope.Need<DungeonManager>();
        storeManager = ThisScope.Need<StoreManager>();
        adBuffManager = ThisScope.Need<AdBuffManager>();
        fortManager = ThisScope.Need<FortManager>();
        eventManager = ThisScope.Need<EventManager>();
        sceneExecutor = ThisScope.Need<SceneExecutor>();
        powerBoostExecutor = ThisScope.Need<PowerBoostExecutor>();
        RoleFormationSaveData = storageSystem.ReadData<RoleFormationSaveData>(FormationPath) ?? new();
    }

    public void Ready()
    {
        MaxLevel = FindMaxLevel();
        DropUnknown();
        MendSeats();
        LoadPets();
        foreach (string id in sceneManager.SceneSaveData.RoleExist)
            ReLoadRoleAttribute(id);
        FollowBalances();
        UpdateMarks();
    }
}
