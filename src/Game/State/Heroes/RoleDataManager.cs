using Brast;
using Host;
using Marrowfel.UI;

namespace Marrowfel;

/// <summary>
/// Knows the heroes: their records, growth, attributes and power, the formation and the red marks. Screens change a
/// hero's record themselves and then call <see cref="SaveRoleData"/>.
/// </summary>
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
        LoadPets();
        foreach (string id in sceneManager.SceneSaveData.RoleExist)
            ReLoadRoleAttribute(id);
        FollowBalances();
        UpdateMarks();
    }

    /// <summary>
    /// Another version of the game may have had heroes and pets that this one lacks. Their own records stay in storage.
    /// </summary>
    void DropUnknown()
    {
        var scene = sceneManager.SceneSaveData;
        var map = RoleFormationSaveData.FormationMap;
        List<string> unknown =
        [
            .. scene.RoleExist.Concat(scene.RoleUnlock).Concat(scene.CanRoleUnlock).Concat(map.Keys)
                .Where(id => id != SceneManager.NullRoleID && !assetsManager.RoleDataPair.ContainsKey(id)),
            .. scene.PetUnlock.Append(scene.PetExist)
                .Where(id => id != "" && !assetsManager.PetDataPair.ContainsKey(id)),
        ];
        if (unknown.Count == 0)
            return;
        Log.Warning($"The saved game names heroes that the game doesn't have: {string.Join(", ", unknown.Distinct())}");
        scene.RoleUnlock.RemoveAll(unknown.Contains);
        scene.CanRoleUnlock.RemoveAll(unknown.Contains);
        scene.PetUnlock.RemoveAll(unknown.Contains);
        for (int seat = 0; seat < scene.RoleExist.Count; seat++)
            if (unknown.Contains(scene.RoleExist[seat]))
                scene.RoleExist[seat] = SceneManager.NullRoleID;
        if (unknown.Contains(scene.PetExist))
            scene.PetExist = "";
        foreach (string id in unknown)
        {
            scene.RoleHp.Remove(id);
            map.Remove(id);
        }
        sceneManager.SaveData();
        SaveRoleFormation();
    }
}
