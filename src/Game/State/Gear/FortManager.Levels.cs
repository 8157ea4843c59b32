using Marrowfel.UI;

namespace Marrowfel;

// The base level, its breakthroughs, and what every hero gains from them.
partial class FortManager
{
    /// <summary>Damage of a turret's shot.</summary>
    public float Atk => fortLevel.FortDamage;

    /// <summary>What the turrets look like: 1 plain, 2 with a second barrel, 3 with gold and a flag.</summary>
    public int Growth => fortSaveData.fortForLevel switch
    {
        > 75 => 3,
        > 25 => 2,
        _ => 1,
    };

    /// <summary>The share of attack that the selected turret gives every hero.</summary>
    public float PercentAtk => attribute.Atk / 100f;

    public float UpForAtk => fortLevel.Atk;
    public float UpForDef => fortLevel.Def;
    public float UpForHp => fortLevel.Hp;

    public float UpForAtkPrecent => BreakFactor(level => level.AtkPercent);
    public float UpForDefPrecent => BreakFactor(level => level.DefPercent);
    public float UpForHpPrecent => BreakFactor(level => level.HpPercent);

    /// <summary>Breakthroughs that are due are the caller's business.</summary>
    public void AddFortLevel(int AddLenel)
    {
        int oldGrowth = Growth;
        fortSaveData.fortForLevel += AddLenel;
        SaveData();
        if (Growth != oldGrowth)
            UpdateFort();
        UpdateLevel();
        roleExecutor.Invoke(RoleExecutor.MSG_RefreshUser, []);
    }

    /// <summary>Tells the analytics the base level.</summary>
    public void UpdateLevel() =>
        eventManager.OnEventVLSetUserProperty(EventManager.VL_current_role, $"{fortSaveData.fortForLevel}");

    /// <summary>The level of the next breakthrough, or of the last when all are done.</summary>
    public int NextCostLevel()
    {
        foreach (var (level, isDone) in fortSaveData.breakThroughs)
            if (!isDone)
                return level;
        return fortSaveData.breakThroughs.Keys.Last();
    }

    /// <summary>The level of the last breakthrough that was done, 0 without one.</summary>
    public int LastCostLevel() => fortSaveData.breakThroughs.LastOrDefault(level => level.Value).Key;

    public LevelPath GetPath()
    {
        int level = fortSaveData.fortForLevel;
        var levels = assetsManager.fortLenels;
        // Where no break is left, the top level stands in for it.
        int[] ahead = [.. fortSaveData.breakThroughs.Where(step => !step.Value && step.Key >= level)
            .Select(step => step.Key).Append(levels.Count).Append(levels.Count)];
        return new LevelPath
        {
            Level = level,
            Top = levels.Count,
            LastBreak = LastCostLevel(),
            NextBreak = ahead[0],
            Dust = ahead[0] == level && level < levels.Count ? fortLevel.DusCost : 0,
            AfterBreak = ahead[1],
            Price = from => levels[Math.Min(from, levels.Count) - 1].Levelup_cost,
        };
    }

    /// <summary>
    /// Lists the breakthroughs of the table. One that the record doesn't know counts as done when the base is past it.
    /// </summary>
    void UpdateBreakThroughs()
    {
        var known = fortSaveData.breakThroughs;
        fortSaveData.breakThroughs = [];
        foreach (var row in assetsManager.fortLenels)
            if (row.DusCost > 0)
                fortSaveData.breakThroughs[row.ID] =
                    known.GetValueOrDefault(row.ID, row.ID < fortSaveData.fortForLevel);
        fortSaveData.Quality = fortSaveData.breakThroughs.Values.Count(isDone => isDone);
    }

    float BreakFactor(Func<FortLevel, float> share)
    {
        float factor = 1;
        foreach (var (level, isDone) in fortSaveData.breakThroughs)
            if (isDone)
                factor *= 1 + share(assetsManager.fortLenels[level - 1]);
        return factor;
    }
}
