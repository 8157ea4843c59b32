using Marrowfel.UI;

namespace Marrowfel;

// What a hero gains beyond its table row.
partial class RoleDataManager
{
    readonly Dictionary<string, RoleAttribute> attributes = [];

    /// <summary>The living attributes of a hero, as they were last computed.</summary>
    public RoleAttribute GetRoleAttribute(string roleID)
    {
        GetRoleSaveData(roleID);
        return attributes[roleID];
    }

    /// <summary>Computes a hero's attributes anew; a seat without a hero is ignored.</summary>
    public void ReLoadRoleAttribute(string roleID)
    {
        if (!assetsManager.RoleDataPair.ContainsKey(roleID))
            return;
        var hero = GetRoleSaveData(roleID);
        var attribute = attributes[roleID];
        SetSums(attribute, hero);
        SetFactors(attribute, hero);
        AddSets(attribute, hero);
    }

    /// <summary>Something that all heroes gain from has changed. Whoever isn't loaded yet will find it.</summary>
    public void AttributeChange()
    {
        foreach (string id in heroes.Keys)
            ReLoadRoleAttribute(id);
        sceneExecutor.Invoke(SceneExecutor.MSG_UpdateRoleScore, []);
    }

    public HeroStats GetStats(string id)
    {
        var row = assetsManager.RoleDataPair[id];
        var gained = GetRoleAttribute(id);
        var hero = GetRoleSaveData(id);
        double grown = LevelRow(hero.Level).coefficient;
        return new HeroStats(
            gained.AtkPercent * (row.Atk * grown + Math.Truncate(gained.ATK)),
            gained.DefPercent * (row.Def * grown + Math.Truncate(gained.Def)),
            gained.HpPercent * (row.Hp * grown + Math.Truncate(gained.HP)))
        {
            CritChance = row.Crit + gained.CRITRate,
            CritDamage = 1 + row.Crit_damage + gained.CRITDamage,
            Accuracy = row.Hit + gained.Hit,
            Dodge = row.Dodge + gained.Dodge,
            Toughness = row.Damage_reduction + gained.DamageReduction,
            AttackSpeed = row.Atk_Speed + gained.AtkSpeed,
            Targets = hero.Targets(row),
        };
    }

    public float StartsAtkPercent(int level) => StarFactor(level, star => star.AtkPercent);

    public float StartsDefPercent(int level) => StarFactor(level, star => star.DefPercent);

    public float StartsHpPercent(int level) => StarFactor(level, star => star.HpPercent);

    public static float BreakatkPercent(List<RoleBreak> roles, int level) =>
        BreakFactor(roles, level, row => row.AtkPercent);

    public static float BreakedfPercent(List<RoleBreak> roles, int level) =>
        BreakFactor(roles, level, row => row.DefPercent);

    public static float BreakhpPercent(List<RoleBreak> roles, int level) =>
        BreakFactor(roles, level, row => row.HpPercent);

    void SetSums(RoleAttribute attribute, RoleSaveData hero)
    {
        var rank = storeManager.Rank;
        attribute.ATK = (rank?.Atk ?? 0) + GetEqAtk(hero.ID) + fortManager.UpForAtk
            + Gained(EEquipAttributeType.Atk) + dungeonManager.TypeForValue(IntensifyType.WeaponAtk);
        attribute.HP = (rank?.Hp ?? 0) + GetEqHp(hero.ID) + fortManager.UpForHp + Gained(EEquipAttributeType.Hp);
        attribute.Def = GetEqDef(hero.ID) + fortManager.UpForDef + Gained(EEquipAttributeType.Def);
        attribute.AtkSpeed = Gained(EEquipAttributeType.AtkSpeed);
        attribute.CRITDamage = Gained(EEquipAttributeType.CritDamage);
        attribute.CRITRate = Gained(EEquipAttributeType.Cirt);
        attribute.CritResistRate = Gained(EEquipAttributeType.CritResistRate);
        attribute.DamageReduction = Gained(EEquipAttributeType.DamageReduction);
        attribute.Dodge = Gained(EEquipAttributeType.Dodge);
        attribute.EnhancedDamage = Gained(EEquipAttributeType.EnhancedDamage);
        attribute.Hit = Gained(EEquipAttributeType.Hit);

        // From the buffs of a run, whose kinds have the same numbers, and from the hero's own skills.
        float Gained(EEquipAttributeType type) =>
            dungeonManager.TypeForValue((IntensifyType)type) + hero.TyprForValue(type);
    }

    void SetFactors(RoleAttribute attribute, RoleSaveData hero)
    {
        var rank = storeManager.Rank;
        var breaks = BreaksOf(hero.ID);
        // A run's attack buffs are shares too, though their kind is that of a plain sum.
        attribute.AtkPercent = (1 + (rank?.AtkPercent ?? 0))
            * (1 + dungeonManager.TypeForValue(IntensifyType.Atk))
            * (1 + dungeonManager.TypeForValue(IntensifyType.AtkPercent))
            * (1 + fortManager.PercentAtk)
            * fortManager.UpForAtkPrecent
            * StartsAtkPercent(hero.StarLevel)
            * BreakatkPercent(breaks, hero.Quality)
            * (1 + hero.TyprForValue(EEquipAttributeType.AtkPercent))
            * (1 + adBuffManager.allAtkBuff);
        attribute.DefPercent = (1 + dungeonManager.TypeForValue(IntensifyType.DefPercent))
            * fortManager.UpForDefPrecent
            * StartsDefPercent(hero.StarLevel)
            * BreakedfPercent(breaks, hero.Quality)
            * (1 + hero.TyprForValue(EEquipAttributeType.DefPercent));
        attribute.HpPercent = (1 + (rank?.HpPercent ?? 0))
            * (1 + dungeonManager.TypeForValue(IntensifyType.HpPercent))
            * fortManager.UpForHpPrecent
            * StartsHpPercent(hero.StarLevel)
            * BreakhpPercent(breaks, hero.Quality)
            * (1 + hero.TyprForValue(EEquipAttributeType.HpPercent))
            * (1 + adBuffManager.allHpBuff);
    }

    /// <summary>Every tier whose number of pieces is worn counts.</summary>
    void AddSets(RoleAttribute attribute, RoleSaveData hero)
    {
        foreach (var (quality, pieces) in SuitFoeNumber(hero))
        {
            if (!assetsManager.SuitPair.TryGetValue(quality, out var suit))
                continue;
            for (int tier = 0; tier < suit.SuitNub.Length; tier++)
                if (pieces >= suit.SuitNub[tier])
                    attribute.Add(suit.SuitType[tier], suit.SuitValue[tier]);
        }
    }

    float StarFactor(int stars, Func<RoleStart, float> share)
    {
        float factor = 1;
        for (int star = 0; star <= stars; star++)
            if (assetsManager.RoleStarts.TryGetValue(star, out var row))
                factor *= 1 + share(row);
        return factor;
    }

    static float BreakFactor(List<RoleBreak> breaks, int done, Func<RoleBreak, float> share)
    {
        float factor = 1;
        foreach (var row in breaks)
            if (row.Quality <= done)
                factor *= 1 + share(row);
        return factor;
    }
}
