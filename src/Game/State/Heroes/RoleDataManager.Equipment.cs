using System.Globalization;
using Host;

namespace Marrowfel;

// What heroes wear, and how it grows. Whoever raises a piece has checked and paid the price.
partial class RoleDataManager
{
    /// <summary>The top level of equipment.</summary>
    public int MaxLevel { get; private set; }

    public void RoleEqLevelAdd(string id, EEquipType type, int addLevel)
    {
        var levels = GetRoleSaveData(id).EquipLevel;
        levels[type] = levels.GetValueOrDefault(type) + addLevel;
        SaveRoleData(id);
    }

    /// <summary>The stones for a slot's next level, without those of a break.</summary>
    public int GetLevelCost(string id, EEquipType type)
    {
        int level = GetRoleSaveData(id).EquipLevel.GetValueOrDefault(type);
        return assetsManager.GetEqCostForLevel(Number(id), type, level + 1);
    }

    public EquipPlan GetEquipPlan(string id) => new(
        GetRoleSaveData(id), assetsManager.EquipStrengthenForID, MaxLevel, fortManager.fortSaveData.fortForLevel,
        profitManager.StoneProperty.Value);

    /// <summary>The stones that went into the hero's equipment.</summary>
    public long GetEquipRefund(string roleID) => GetRoleSaveData(roleID).EquipLevel.Sum(slot =>
        assetsManager.EquipStrengthenForID[slot.Key]
            .Where(row => row.Level < slot.Value)
            .Sum(row => (long)row.strengthenCost + row.BreakCost));

    public int GetEqAtk(string id) => SumEquipment(id, level => level.Atk);

    public int GetEqDef(string id) => SumEquipment(id, level => level.Def);

    public int GetEqHp(string id) => SumEquipment(id, level => level.Hp);

    /// <summary>What the equipment adds to health, defence or attack.</summary>
    public int GetMainValue(string id, EEquipAttributeType type) => type switch
    {
        EEquipAttributeType.Hp => GetEqHp(id),
        EEquipAttributeType.Def => GetEqDef(id),
        EEquipAttributeType.Atk => GetEqAtk(id),
        _ => 0,
    };

    /// <summary>The piece that a hero class wears in a slot at a level.</summary>
    public EquipDataConfig? Equip(EEquipType eEquip, ERoleType eRole, int level)
    {
        string id = assetsManager.EquipID(eEquip, eRole, level);
        if (!string.IsNullOrEmpty(id))
            return assetsManager.GetEquipData(id);
        Log.Error($"Equip---NULL: a {eRole} has no {eEquip} for level {level}");
        return null;
    }

    /// <summary>How many pieces of each quality a hero wears.</summary>
    public Dictionary<EEquipQuality, int> SuitFoeNumber(RoleSaveData roleSaveData)
    {
        var pieces = new Dictionary<EEquipQuality, int>();
        foreach (var (slot, level) in roleSaveData.EquipLevel)
            if (Equip(slot, roleSaveData.characterType, Math.Max(1, level)) is { } piece)
                pieces[piece.quality] = pieces.GetValueOrDefault(piece.quality) + 1;
        return pieces;
    }

    int SumEquipment(string id, Func<(int Atk, int Def, int Hp), int> value)
    {
        int sum = 0;
        foreach (var (slot, level) in GetRoleSaveData(id).EquipLevel)
            sum += value(assetsManager.GetEqForLevelData(Number(id), slot, level));
        return sum;
    }

    /// <summary>What the rules say, unless the tables end before.</summary>
    int FindMaxLevel() => Math.Min(
        (int)assetsManager.ConstantConfigPair["20"].value,
        assetsManager.EquipStrengthenForID.Values.Min(levels => levels.Count));

    static int Number(string id) => int.Parse(id, CultureInfo.InvariantCulture);
}
