using Art;
using Marrowfel;
using static Dev.Balance.Growth;

namespace Dev.Balance;

/// <summary>What heroes, the turret and equipment gain and cost from level to level.</summary>
static class Training
{
    /// <summary>
    /// A plain hero of the first level. So high because a hero on trial always hits for 3,400: a boss of chapter 3
    /// should take several of those.
    /// </summary>
    public const double HeroAttack = 200;
    public const double HeroDefence = 20;
    public const double HeroHealth = 2000;

    /// <summary>
    /// Prices grow a little faster than income, so that a chapter takes longer each day, without a cliff.
    /// </summary>
    const double PriceGrowth = 1.08;

    /// <summary>The turret lifts all heroes, so its levels cost one and a half times as much.</summary>
    const double HeroPrice = 120;
    const double TurretPrice = 180;

    const double TurretDamage = 140;

    /// <summary>Turret and equipment add these shares of what a hero has gained by levels.</summary>
    const double TurretShare = 0.3;
    const double EquipmentShare = 0.5;

    /// <summary>Every tenth level of equipment is a break that costs three levels more.</summary>
    const int EquipmentBreak = 10;

    const float HeroBreakBonus = 0.12f;
    const float TurretBreakBonus = 0.08f;
    const float StarBonus = 0.1f;

    /// <summary>The turret's last row needs a price in dust, though nobody can pay it there.</summary>
    const int EndMark = 40000;

    static readonly (int Level, int Dust)[] heroBreaks =
    [
        (20, 150), (40, 900), (60, 1650), (90, 4300), (120, 6600), (150, 9500), (180, 12500), (210, 15500),
        (240, 18500), (270, 22000),
    ];

    static readonly Dictionary<int, int> turretBreaks = new()
    {
        [15] = 100, [30] = 700, [50] = 1600, [75] = 4400, [100] = 8000, [130] = 11000, [160] = 15000, [200] = 20000,
        [240] = 24000, [280] = 30000, [TopLevel] = EndMark,
    };

    static readonly int[] starFragments = [10, 15, 20, 30, 40, 55, 75, 100, 130, 165, 205, 250, 300, 360, 430];

    /// <summary>Every second break teaches something; together these are worth a quarter of a hero at most.</summary>
    static readonly Dictionary<int, (EEquipAttributeType Kind, float Value)> breakSkills = new()
    {
        [2] = (EEquipAttributeType.Cirt, 0.05f),
        [4] = (EEquipAttributeType.CritDamage, 0.2f),
        [6] = (EEquipAttributeType.AtkSpeed, 0.05f),
        [8] = (EEquipAttributeType.DamageReduction, 0.05f),
        [10] = (EEquipAttributeType.AtkPercent, 0.05f),
    };

    /// <summary>The rarest heroes learn to hit two at once instead.</summary>
    const int RarestTier = 3;
    const int SecondTargetBreak = 8;

    static IEnumerable<int> Levels => Enumerable.Range(1, TopLevel);

    public static IEnumerable<UpgradeConfig> HeroLevels() => Levels.Select(level => new UpgradeConfig
    {
        ID = level,
        Levelup_cost = level == TopLevel ? 0 : Price(HeroPrice, level),
        coefficient = (float)Figures(Strength(level), 5),
    });

    public static IEnumerable<RoleStart> Stars() => starFragments.Select((fragments, index) => new RoleStart
    {
        ID = index + 1,
        ShardNub = fragments,
        AtkPercent = StarBonus,
        DefPercent = StarBonus,
        HpPercent = StarBonus,
    });

    /// <summary>The same steps for all heroes, because they can swap levels; the last row only marks the end.</summary>
    public static IEnumerable<RoleBreak> HeroBreaks() =>
        Heroes.All.SelectMany(hero => heroBreaks.Select((step, index) => HeroBreak(hero, index + 1, step))
            .Append(new RoleBreak { ID = hero.Id, Quality = heroBreaks.Length + 1, LevelLimit = TopLevel }));

    static RoleBreak HeroBreak(Hero hero, int number, (int Level, int Dust) step)
    {
        var row = new RoleBreak
        {
            ID = hero.Id,
            Quality = number,
            LevelLimit = step.Level,
            DusCost = step.Dust,
            AtkPercent = HeroBreakBonus,
            DefPercent = HeroBreakBonus,
            HpPercent = HeroBreakBonus,
        };
        if (!breakSkills.TryGetValue(number, out var skill))
            return row;
        if (hero.Tier == RarestTier && number == SecondTargetBreak)
            skill = (EEquipAttributeType.AtkAdd, 2);
        row.IsSkill = 1;
        row.SkillType = [skill.Kind];
        row.SkillValue = [skill.Value];
        return row;
    }

    public static IEnumerable<FortLevel> TurretLevels() => Levels.Select(level =>
    {
        bool breaks = turretBreaks.TryGetValue(level, out int dust);
        float bonus = breaks && level < TopLevel ? TurretBreakBonus : 0;
        return new FortLevel
        {
            ID = level,
            Levelup_cost = level == TopLevel ? 0 : Price(TurretPrice, level),
            FortDamage = (int)(TurretDamage * Strength(level) * Math.Pow(1.011, level - 1)),
            Atk = Gain(TurretShare * HeroAttack, level),
            Def = Gain(TurretShare * HeroDefence, level),
            Hp = Gain(TurretShare * HeroHealth, level),
            DusCost = dust,
            AtkPercent = bonus,
            DefPercent = bonus,
            HpPercent = bonus,
        };
    });

    /// <summary>Each slot raises one attribute.</summary>
    public static IEnumerable<EquipLevelData> EquipmentLevels(EEquipType slot) => Levels.Select(level =>
    {
        int stones = (int)(5 + 0.8 * Math.Pow(level, 1.3));
        return new EquipLevelData
        {
            Level = level,
            type = slot,
            strengthenCost = stones,
            BreakCost = level % EquipmentBreak == 0 ? 3 * stones : 0,
            Atk = slot == EEquipType.Weapon ? Gain(EquipmentShare * HeroAttack, level) : 0,
            Def = slot == EEquipType.Head ? Gain(EquipmentShare * HeroDefence, level) : 0,
            Hp = slot == EEquipType.Body ? Gain(EquipmentShare * HeroHealth, level) : 0,
        };
    });

    static int Price(double first, int level) => Round(first * Math.Pow(level, PriceGrowth) * CoinUnit(level));

    /// <summary>What a level adds to the first one, which adds nothing.</summary>
    static int Gain(double first, int level) => (int)(first * (Strength(level) - 1));
}
