using Brast;
using Utility;

namespace Marrowfel;

// The drone that flies with the team. Neither the turret nor breaks hold its levels back.
partial class RoleDataManager
{
    const string PetPath = "RolesSaveDataPath4_{0}";

    readonly Dictionary<string, RolePetSaveData> pets = [];

    /// <summary>The player owns the drone that flies along.</summary>
    public bool HasPet => sceneManager.SceneSaveData.PetUnlock.Contains(sceneManager.SceneSaveData.PetExist);

    public RolePetSaveData GetPetRoleData(string roleID) => pets[roleID];

    public void SavePetRoleData(string roleID)
    {
        if (pets.TryGetValue(roleID, out var pet))
            storageSystem.CommitData(string.Format(PetPath, roleID), pet);
    }

    /// <summary>It grows as heroes do, so that it stays worth its price.</summary>
    public float GetPetAtk(string id)
    {
        var row = assetsManager.PetDataPair[id];
        int level = pets[id].Level;
        return (row.Atk + row.Atk_gown_cf * level) * LevelRow(level).coefficient;
    }

    /// <summary>What it looks like: 1 plain, 2 with four rotors, 3 with a second gun, 4 with a scarf.</summary>
    public int GetPetGrowth(string id) => pets[id].Level switch
    {
        >= 100 => 4,
        >= 40 => 3,
        >= 10 => 2,
        _ => 1,
    };

    /// <summary>Coins for the next level, 0 at the top.</summary>
    public int GetPetPrice(string id)
    {
        int level = pets[id].Level;
        return level < assetsManager.UpgradeConfigs.Count ? LevelRow(level).Levelup_cost : 0;
    }

    public bool CanRaisePet(string id) =>
        GetPetPrice(id) is > 0 and int price && profitManager.CoinProperty.Value >= new BigNum(price);

    /// <summary>Pays for one level.</summary>
    /// <returns>False when the coins don't suffice, or at the top.</returns>
    public bool RaisePet(string id)
    {
        if (!CanRaisePet(id))
            return false;
        var price = new BigNum(GetPetPrice(id));
        pets[id].Level++;
        SavePetRoleData(id);
        sceneManager.GrowPet(GetPetGrowth(id));
        profitManager.CoinProperty.Value -= price;
        return true;
    }

    /// <summary>Tells what a visit to the drone has brought.</summary>
    public void ReportPet(string id, BigNum spent) => eventManager.OnEventVL_Array(EventManager.VL_upgrade, new()
    {
        [EventManager.VL_target_key] = EventManager.VL_character,
        [EventManager.VL_target_id] = id,
        [EventManager.VL_levels] = pets[id].Level,
        [EventManager.VL_res_list] = new Dictionary<EProfitEventType, float>
        {
            [EProfitEventType.goal] = -spent.ToKilo(),
        }.ToJson(),
    });

    void LoadPets()
    {
        foreach (string id in assetsManager.PetDataPair.Keys)
        {
            var pet = storageSystem.ReadData<RolePetSaveData>(string.Format(PetPath, id)) ?? new() { ID = id };
            pet.Level = Math.Clamp(pet.Level, 1, assetsManager.UpgradeConfigs.Count);
            pets.Add(id, pet);
            SavePetRoleData(id);
        }
    }
}
