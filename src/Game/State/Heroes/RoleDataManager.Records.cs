namespace Marrowfel;

// The records of heroes and pets. A hero's is read when it is first asked for, and stays for as long as the game runs.
partial class RoleDataManager
{
    const string HeroPath = "RolesSaveDataPath3_{0}";
    const string PetPath = "RolesSaveDataPath4_{0}";

    static readonly EEquipType[] slots = [EEquipType.Weapon, EEquipType.Head, EEquipType.Body];

    readonly Dictionary<string, RoleSaveData> heroes = [];
    readonly Dictionary<string, RolePetSaveData> pets = [];

    public RoleSaveData GetRoleData(string roleID) => GetRoleSaveData(roleID);

    public RoleSaveData GetRoleSaveData(string roleID) =>
        heroes.TryGetValue(roleID, out var hero) ? hero : LoadRoleData(roleID);

    /// <summary>Ignores a hero that was never asked for: its record can't have changed.</summary>
    public void SaveRoleData(string roleID)
    {
        if (heroes.TryGetValue(roleID, out var hero))
            storageSystem.CommitData(string.Format(HeroPath, roleID), hero);
    }

    public RolePetSaveData GetPetRoleData(string roleID) => pets[roleID];

    public void SavePetRoleData(string roleID)
    {
        if (pets.TryGetValue(roleID, out var pet))
            storageSystem.CommitData(string.Format(PetPath, roleID), pet);
    }

    RoleSaveData LoadRoleData(string roleID)
    {
        if (!assetsManager.RoleDataPair.TryGetValue(roleID, out var row))
            throw new KeyNotFoundException($"there is no hero '{roleID}'");
        var hero = storageSystem.ReadData<RoleSaveData>(string.Format(HeroPath, roleID))
            ?? new RoleSaveData { ID = roleID, characterType = row.hero_ues };
        hero.Level = Math.Clamp(hero.Level, 1, assetsManager.UpgradeConfigs.Count);
        hero.Quality = Math.Clamp(hero.Quality, 0, BreaksOf(roleID).Count());
        foreach (var slot in slots)
        {
            int level = hero.EquipLevel.GetValueOrDefault(slot, 1);
            hero.EquipLevel[slot] = Math.Clamp(level, 1, assetsManager.EquipStrengthenForID[slot].Count);
        }
        heroes.Add(roleID, hero);
        attributes.Add(roleID, new RoleAttribute());
        ReLoadRoleAttribute(roleID);
        return hero;
    }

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
