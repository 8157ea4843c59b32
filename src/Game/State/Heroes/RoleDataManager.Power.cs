using Marrowfel.UI;

namespace Marrowfel;

// The combat power of heroes and the team: a score to show, of no effect in battle.
partial class RoleDataManager
{
    // The constants that weigh each attribute.
    const string scoreID_ATK = "5";
    const string scoreID_Def = "6";
    const string scoreID_HP = "7";
    const string scoreID_Hit = "8";
    const string scoreID_Dodge = "9";
    const string scoreID_CRITRate = "10";
    const string scoreID_CRITDamage = "11";
    const string scoreID_DamageReduction = "12";
    const string scoreID_AtkSpeed = "13";
    const string scoreID_AtkPercent = "14";
    const string scoreID_DefPercent = "15";
    const string scoreID_HpPercent = "16";
    const string scoreID_CritResistRate = "17";
    const string scoreID_EnhancedDamage = "18";

    /// <summary>Lines that the notice of risen power shows right now; its panel counts them.</summary>
    public int index { get; set; }

    /// <summary>A hero's power, a whole number; 0 for a seat without a hero.</summary>
    public float RoleScore(string curRoleID)
    {
        if (!assetsManager.RoleDataPair.TryGetValue(curRoleID, out var row))
            return 0;
        var gained = GetRoleAttribute(curRoleID);
        float coefficient = LevelRow(GetRoleSaveData(curRoleID).Level).coefficient;
        float attack = gained.AtkPercent * (coefficient * row.Atk + gained.ATK + GetEqAtk(curRoleID));
        float defence = gained.DefPercent * (coefficient * row.Def + gained.Def + GetEqDef(curRoleID));
        float health = gained.HpPercent * (coefficient * row.Hp + gained.HP + GetEqHp(curRoleID));
        float power = attack * Weight(scoreID_ATK)
            + defence * Weight(scoreID_Def)
            + health * Weight(scoreID_HP)
            + (row.Hit + gained.Hit) * Weight(scoreID_Hit)
            + (row.Dodge + gained.Dodge) * Weight(scoreID_Dodge)
            + (row.Crit + gained.CRITRate) * Weight(scoreID_CRITRate)
            + (row.Crit_damage + gained.CRITDamage) * Weight(scoreID_CRITDamage)
            + (row.Damage_reduction + gained.DamageReduction) * Weight(scoreID_DamageReduction)
            + (row.Atk_Speed + gained.AtkSpeed) * Weight(scoreID_AtkSpeed)
            + gained.HpPercent * Weight(scoreID_HpPercent)
            + gained.AtkPercent * Weight(scoreID_AtkPercent)
            + gained.DefPercent * Weight(scoreID_DefPercent)
            + gained.EnhancedDamage * Weight(scoreID_EnhancedDamage)
            + gained.CritResistRate * Weight(scoreID_CritResistRate);
        return MathF.Round(power);
    }

    /// <summary>What one piece of a hero's gear adds to the power.</summary>
    public int IntensifyScore(string id, EEquipType type)
    {
        int level = GetRoleSaveData(id).EquipLevel.GetValueOrDefault(type);
        var (attack, defence, health) = assetsManager.GetEqForLevelData(Number(id), type, level);
        return (int)(attack * Weight(scoreID_ATK) + defence * Weight(scoreID_Def) + health * Weight(scoreID_HP));
    }

    /// <summary>The power of all heroes who fight.</summary>
    public float GetAllScore()
    {
        float sum = 0;
        foreach (string id in sceneManager.SceneSaveData.RoleExist)
            sum += RoleScore(id);
        return sum;
    }

    /// <summary>Shows the team's power as it is now, and celebrates when it has risen.</summary>
    public void ShowPromote(float oldScore)
    {
        float newScore = GetAllScore();
        sceneExecutor.Invoke(SceneExecutor.MSG_UpdateRoleScore, []);
        if (newScore <= oldScore)
            return;
        if (index > 0)
            powerBoostExecutor.GoOnTo(newScore);
        else
            powerBoostExecutor.Show(oldScore, newScore);
    }

    /// <summary>A level past the end of the table counts as the last.</summary>
    UpgradeConfig LevelRow(int level) =>
        assetsManager.UpgradeConfigs[Math.Min(level, assetsManager.UpgradeConfigs.Count) - 1];

    float Weight(string constant) => assetsManager.ConstantConfigPair[constant].value;
}
