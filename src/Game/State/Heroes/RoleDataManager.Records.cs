using Brast;

namespace Marrowfel;

// The records of heroes. One is read when it is first asked for, and stays for as long as the game runs.
partial class RoleDataManager
{
    const string HeroPath = "RolesSaveDataPath3_{0}";

    readonly Dictionary<string, RoleSaveData> heroes = [];

    public RoleSaveData GetRoleSaveData(string roleID) =>
        heroes.TryGetValue(roleID, out var hero) ? hero : LoadRoleData(roleID);

    /// <summary>The same, by the name that screens know.</summary>
    public RoleSaveData GetRoleData(string roleID) => GetRoleSaveData(roleID);

    /// <summary>Ignores a hero that was never asked for: its record can't have changed.</summary>
    public void SaveRoleData(string roleID)
    {
        if (heroes.TryGetValue(roleID, out var hero))
            storageSystem.CommitData(string.Format(HeroPath, roleID), hero);
    }

    RoleSaveData LoadRoleData(string roleID)
    {
        if (!assetsManager.RoleDataPair.TryGetValue(roleID, out var row))
            throw new KeyNotFoundException($"there is no hero '{roleID}'");
        var hero = storageSystem.ReadData<RoleSaveData>(string.Format(HeroPath, roleID))
            ?? new RoleSaveData();
        (hero.ID, hero.characterType) = (roleID, row.hero_ues);
        string name = $"hero {roleID}";
        hero.Level = Math.Max(1, hero.Level).Within(1, assetsManager.UpgradeConfigs.Count, $"{name} at level");
        hero.Quality = hero.Quality.Within(0, BreaksOf(roleID).Count, $"{name} with breaks");
        hero.StarLevel = hero.StarLevel.Within(0, assetsManager.RoleStarts.Count, $"{name} with stars");
        foreach (var slot in EquipPlan.Pieces)
        {
            int level = hero.EquipLevel.GetValueOrDefault(slot, 1);
            hero.EquipLevel[slot] =
                level.Within(1, assetsManager.EquipStrengthenForID[slot].Count, $"{name} with the {slot} at level");
        }
        heroes.Add(roleID, hero);
        attributes.Add(roleID, new RoleAttribute());
        ReLoadRoleAttribute(roleID);
        return hero;
    }
}
