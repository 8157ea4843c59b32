using Brast;
using Utility;

namespace Marrowfel;

// The red marks: what could be afforded for each hero right now. They follow coins, dust and stones by themselves.
partial class RoleDataManager : ILateUpdate
{
    readonly Dictionary<string, RoleRedSteat> packMarks = [];
    bool marksAreOld;

    /// <summary>The marks of every hero that the player owns.</summary>
    public IReadOnlyDictionary<string, RoleRedSteat> PackMarkWithRole
    {
        get
        {
            if (marksAreOld)
                UpdateMarks();
            return packMarks;
        }
    }

    /// <summary>Computes all marks of one hero anew. Heroes that the player doesn't own have none.</summary>
    public void ResetPackMark(string roleID)
    {
        if (!IsOwned(roleID))
            return;
        var hero = GetRoleSaveData(roleID);
        var marks = MarksOf(roleID);
        marks.RoleStar = HasFragments(roleID);
        marks.RoleUpLevel = CanLevelUp(hero);
        foreach (var (slot, level) in hero.EquipLevel)
            marks.EquipRedMark[slot] = CanStrengthen(slot, level);
    }

    /// <summary>Computes only the marks for stars, for every hero that the player owns.</summary>
    public void ResetAllPackMark()
    {
        foreach (string id in sceneManager.SceneSaveData.RoleUnlock)
            MarksOf(id).RoleStar = HasFragments(id);
    }

    /// <summary>Balances change many times in a frame; the marks are computed once.</summary>
    void ILateUpdate.ILateUpdate(float deltaTime)
    {
        if (marksAreOld)
            UpdateMarks();
    }

    void FollowBalances()
    {
        profitManager.CoinProperty.Register(_ => marksAreOld = true);
        profitManager.DustProperty.Register(_ => marksAreOld = true);
        profitManager.StoneProperty.Register(_ => marksAreOld = true);
    }

    void UpdateMarks()
    {
        marksAreOld = false;
        foreach (string id in sceneManager.SceneSaveData.RoleUnlock)
            ResetPackMark(id);
        fortManager.ResetPackMark();
    }

    RoleRedSteat MarksOf(string id)
    {
        if (!packMarks.TryGetValue(id, out var marks))
            packMarks.Add(id, marks = new RoleRedSteat());
        return marks;
    }

    bool CanLevelUp(RoleSaveData hero)
    {
        if (hero.Level >= assetsManager.UpgradeConfigs.Count)
            return false;
        int dust = DueBreakCost(hero);
        return dust > 0
            ? profitManager.DustProperty.Value >= new BigNum(dust)
            : fortManager.fortSaveData.fortForLevel > hero.Level
                && profitManager.CoinProperty.Value >= new BigNum(LevelRow(hero.Level).Levelup_cost);
    }

    /// <summary>The dust for the break that is due at the hero's level, 0 when none is.</summary>
    int DueBreakCost(RoleSaveData hero)
    {
        var due = BreaksOf(hero.ID).ElementAtOrDefault(hero.Quality);
        return due?.LevelLimit == hero.Level ? due.DusCost : 0;
    }

    bool CanStrengthen(EEquipType slot, int level)
    {
        if (level >= Math.Min(MaxLevel, fortManager.fortSaveData.fortForLevel))
            return false;
        var row = assetsManager.EquipStrengthenForID[slot][level - 1];
        return profitManager.StoneProperty.Value >= new BigNum(row.strengthenCost + row.BreakCost);
    }
}
