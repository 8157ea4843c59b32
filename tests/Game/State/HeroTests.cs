using Brast;
using Marrowfel;
using Utility;

namespace Game.Tests.State;

/// <summary>The heroes of the real game, with rows so small that every result can be worked out by hand.</summary>
public sealed class HeroTests : PlayedGame
{
    const string Saw = "6600001";
    const string Pistol = "6600002";

    readonly AssetsManager tables;
    readonly RoleDataManager heroes;
    readonly SceneSaveData saved;

    public HeroTests()
    {
        tables = Get<AssetsManager>();
        heroes = Get<RoleDataManager>();
        saved = Get<SceneManager>().SceneSaveData;
        UseSmallRows();
    }

    [Fact]
    public void A_reset_gives_back_what_growing_has_cost()
    {
        var hero = heroes.GetRoleSaveData(Saw);
        Assert.Equal(new HeroRefund(0, 0, 0), heroes.GetRefund(Saw));

        hero.Level = 5;
        heroes.OnChangeQuality(Saw);
        heroes.RoleEqLevelAdd(Saw, EEquipType.Weapon, 2);
        Assert.Equal((5, 10), (heroes.LastCostLevel(Saw), heroes.NextCostLevel(Saw)));
        // Levels 1 to 4, the break at level 5 and weapon levels 1 and 2, of which the second is a break.
        Assert.Equal(new HeroRefund(10 + 20 + 30 + 40, 100, 1 + 2 + 50), heroes.GetRefund(Saw));

        hero.RoleClear();
        hero.EQClear();
        Assert.Equal(new HeroRefund(0, 0, 0), heroes.GetRefund(Saw));
    }

    [Fact]
    public void No_limit_breaks_before_it_is_reached()
    {
        heroes.GetRoleSaveData(Saw).Level = 4;
        var limits = new LimitBreak(Run.Scope!);
        Assert.False(limits.BreakHero(Saw));
        Assert.False(limits.BreakTurret());
        Assert.Equal(0, heroes.GetRoleSaveData(Saw).Quality);
    }

    [Fact]
    public void What_a_break_promises_is_what_it_does()
    {
        (tables.RoleBreaks[Saw][1].SkillType, tables.RoleBreaks[Saw][1].SkillValue) =
            ([EEquipAttributeType.AtkPercent], [0.5f]);
        heroes.OnChangeQuality(Saw);
        heroes.ReLoadRoleAttribute(Saw);
        var now = heroes.GetStats(Saw);
        var then = heroes.StatsAfterBreak(Saw);
        Assert.Equal((now, 1), (heroes.GetStats(Saw), heroes.GetRoleSaveData(Saw).Quality));
        Assert.Equal(1.5, then.Attack / now.Attack, 0.001);

        heroes.OnChangeQuality(Saw);
        heroes.ReLoadRoleAttribute(Saw);
        Assert.Equal(then, heroes.GetStats(Saw));
    }

    [Fact]
    public void Heroes_swap_their_growth_and_learn_their_own_skills()
    {
        var saw = heroes.GetRoleSaveData(Saw);
        var pistol = heroes.GetRoleSaveData(Pistol);
        (saw.Level, saw.StarLevel, saw.fragment) = (12, 3, 7);
        heroes.OnChangeQuality(Saw);
        heroes.OnChangeQuality(Saw);
        heroes.RoleEqLevelAdd(Saw, EEquipType.Head, 4);
        Assert.Equal(7, saw.TyprForValue(EEquipAttributeType.Atk));

        heroes.Inherit(Saw, Pistol);
        Assert.Equal((1, 0, 1), (saw.Level, saw.Quality, saw.EquipLevel[EEquipType.Head]));
        Assert.Equal((12, 2, 5), (pistol.Level, pistol.Quality, pistol.EquipLevel[EEquipType.Head]));
        Assert.Equal((3, 7, 0), (saw.StarLevel, saw.fragment, pistol.StarLevel));
        Assert.Empty(saw.upSkills);
        Assert.Equal((true, 0.25f, 0.5f), pistol.HasMinHp());
    }

    [Fact]
    public void Attributes_and_power_gather_every_source()
    {
        var hero = heroes.GetRoleSaveData(Saw);
        (hero.Level, hero.StarLevel) = (3, 1);
        heroes.OnChangeQuality(Saw);
        heroes.OnChangeQuality(Saw);
        heroes.RoleEqLevelAdd(Saw, EEquipType.Weapon, 1);
        heroes.RoleEqLevelAdd(Saw, EEquipType.Body, 2);
        Get<StoreManager>().StoreSaveData.vip = 1;
        heroes.ReLoadRoleAttribute(Saw);

        var gained = heroes.GetRoleAttribute(Saw);
        // Rank 1000, weapon 20, base 5, skill 7; body 300, base 6.
        Assert.Equal((1032, 306, 4), (gained.ATK, gained.HP, gained.Def));
        // Rank, turret, star, break and a set of three pieces double the attack; only star and set the defence.
        Assert.Equal((32, 2, 4), (gained.AtkPercent, gained.HpPercent, gained.DefPercent));
        // Equipment counts twice here: 32 (300 + 1032 + 20) + 2 * 4 (30 + 4) + 1/8 * 2 (3000 + 306 + 300) + 1 is
        // 44438.5, and a half goes to the even neighbour.
        Assert.Equal(44438, heroes.RoleScore(Saw));
        Assert.Equal(0, heroes.RoleScore(SceneManager.NullRoleID));
    }

    [Fact]
    public void Marks_follow_balances_once_a_frame_and_save_nothing()
    {
        var balances = Get<ProfitManager>();
        var hero = heroes.GetRoleSaveData(Saw);
        saved.RoleUnlock.Add(Saw);
        heroes.ResetPackMark(Saw);
        var marks = heroes.PackMarkWithRole[Saw];
        Assert.False(marks.RoleUpLevel || marks.RoleStar || marks.EquipRedMark.ContainsValue(true));

        balances.CoinProperty.Value = new BigNum(10);
        balances.StoneProperty.Value = new BigNum(1);
        Run.Stage.Step(0.02f);
        Assert.False(marks.RoleUpLevel || marks.EquipRedMark[EEquipType.Weapon]);       // nothing outgrows the turret

        Get<FortManager>().fortSaveData.fortForLevel = 2;
        balances.CoinProperty.Value = new BigNum(11);
        Assert.False(marks.RoleUpLevel);
        Run.Stage.Step(0.02f);
        Assert.True(marks.RoleUpLevel && marks.EquipRedMark[EEquipType.Weapon]);
        Assert.Null(Get<StorageSystem>().ReadData<RoleSaveData>($"RolesSaveDataPath3_{Saw}"));

        // Above the base no coins help, but the dust for a break that is due does.
        hero.Level = 5;
        heroes.ResetPackMark(Saw);
        Assert.False(marks.RoleUpLevel);
        balances.DustProperty.Value = new BigNum(100);
        Run.Stage.Step(0.02f);
        Assert.True(marks.RoleUpLevel);
        Assert.False(heroes.PackMarkWithRole.ContainsKey(Pistol));

        // A page that is drawn before the frame ends hears what is true by now.
        balances.DustProperty.Value = default;
        Assert.False(heroes.PackMarkWithRole[Saw].RoleUpLevel);
    }

    void UseSmallRows()
    {
        foreach (string id in new[] { Saw, Pistol })
        {
            var row = tables.RoleDataPair[id];
            (row.Atk, row.Def, row.Hp) = (100, 10, 1000);
            row.Hit = 1;
            tables.RoleBreaks[id] =
            [
                new() { Quality = 1, LevelLimit = 5, DusCost = 100, AtkPercent = 1 },
                new() { Quality = 2, LevelLimit = 10, DusCost = 200, IsSkill = 1 },
                new() { Quality = 3, LevelLimit = 15, DusCost = 400 },
            ];
        }
        (tables.RoleBreaks[Saw][1].SkillType, tables.RoleBreaks[Saw][1].SkillValue) = ([EEquipAttributeType.Atk], [7]);
        (tables.RoleBreaks[Pistol][1].SkillType, tables.RoleBreaks[Pistol][1].SkillValue) =
            ([EEquipAttributeType.MinHp, EEquipAttributeType.MinHp], [0.25f, 0.5f]);
        for (int i = 0; i < 15; i++)
            (tables.UpgradeConfigs[i].Levelup_cost, tables.UpgradeConfigs[i].coefficient) = (10 * (i + 1), i + 1);
        foreach (var (slot, rows) in tables.EquipStrengthenForID)
            for (int i = 0; i < 5; i++)
            {
                (rows[i].strengthenCost, rows[i].BreakCost) = (i + 1, i == 1 ? 50 : 0);
                (rows[i].Atk, rows[i].Def, rows[i].Hp) = (0, 0, 0);
                if (slot == EEquipType.Weapon)
                    rows[i].Atk = 10 * i + 10;
                if (slot == EEquipType.Body)
                    rows[i].Hp = 100 * i + 100;
            }
        tables.RoleStarts[1] = new() { ShardNub = 10, AtkPercent = 1, DefPercent = 1 };
        (tables.VipPair[1].Atk, tables.VipPair[1].AtkPercent) = (1000, 1);
        (tables.VipPair[1].Hp, tables.VipPair[1].HpPercent) = (0, 0);
        (tables.fortLenels[0].Atk, tables.fortLenels[0].Def, tables.fortLenels[0].Hp) = (5, 4, 6);
        tables.FortDatas[101].Atk = 100;
        tables.SuitPair[EEquipQuality.Normal] = new()
        {
            SuitNub = [2, 3, 3, 4],
            SuitType =
            [
                EEquipAttributeType.AtkPercent, EEquipAttributeType.HpPercent, EEquipAttributeType.DefPercent,
                EEquipAttributeType.AtkPercent,
            ],
            SuitValue = [1, 1, 1, 1],
        };
        foreach (var weight in tables.ConstantConfigPair.Values.SkipWhile(row => row.ID != "5").Take(14))
            weight.value = 0;
        tables.ConstantConfigPair["5"].value = 1;
        tables.ConstantConfigPair["6"].value = 2;
        tables.ConstantConfigPair["7"].value = 0.125f;
        tables.ConstantConfigPair["8"].value = 1;
    }
}
