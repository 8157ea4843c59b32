using Marrowfel;

namespace Dev.Balance;

/// <summary>A table that is written by formulas, not by hand.</summary>
sealed record WrittenTable(string File, IEnumerable<object> Rows);

/// <summary>
/// All tables that follow formulas: writes them, and finds those that no longer agree with their formulas.
/// </summary>
static class WrittenTables
{
    public static readonly WrittenTable[] All =
    [
        new("LevelConfig1.json", Campaign.Levels(1, 300)),
        new("LevelConfig2.json", Campaign.Levels(301, Growth.Chapters)),
        new("NodeConfig.json", Campaign.Waves()),
        new("MonsterPoint.json", Campaign.Layouts()),
        new("Scene.json", Campaign.Casts()),
        new("MonsterDropPool.json", Campaign.Drops()),

        new("MonsterAtribute.json", Bestiary.Kinds()),
        .. Strengths("MonsterStrength1", Bestiary.NormalStrengths(1, 200)),
        .. Strengths("MonsterStrength2", Bestiary.NormalStrengths(201, 400)),
        .. Strengths("MonsterStrength3", Bestiary.NormalStrengths(401, Growth.Chapters)),
        .. Strengths("MonsterStrength4", Bestiary.BossStrengths(1, 300)),
        .. Strengths("MonsterStrengt5", Bestiary.BossStrengths(301, Growth.Chapters)),

        new("RoleData.json", Roster.Rows()),
        new("NewEquipmentData.json", Wardrobe.Pieces()),
        new("EquipAppearance.json", Wardrobe.Looks()),

        new("UpgradeConfig.json", Training.HeroLevels()),
        new("RoleStart.json", Training.Stars()),
        new("RoleBreak.json", Training.HeroBreaks()),
        new("Fort.json", Training.TurretLevels()),
        new("EquipWeapon.json", Training.EquipmentLevels(EEquipType.Weapon)),
        new("EquipHead.json", Training.EquipmentLevels(EEquipType.Head)),
        new("EquipClothes.json", Training.EquipmentLevels(EEquipType.Body)),

        new("IncomeConfig.json", Income.Idle()),
        new("Alchemy.json", Income.Exchange()),
        new("PrizeWheelConfig.json", Income.Wheels()),
        new("LevelCoinDropConfig.json", Income.CoinFactors()),
        new("ProfitAdConfig.json", Income.Sponsor()),

        new("CasinoAwardConfig.json", SlotMachine.Awards()),
        new("CasinoPoolConfig.json", SlotMachine.MainPool()),
        new("ApointConfig.json", SlotMachine.Bonuses()),
        new("Guide.json", SlotMachine.FirstSpins()),
        new("LegendPoolConfig.json", SlotMachine.LegendPool()),
        new("StoneDungConfig.json", SlotMachine.StonePool()),
        new("DiamondDungConfig.json", SlotMachine.DiamondPool()),
        new("TreasureBox.json", Draws.Kinds()),
        new("EquipContent.json", Draws.Pools()),
        new("Maintask.json", Errands.Rows()),

        new("DungeonInformation.json", Dungeons.Rules()),
        new("DungeonConfig.json", Dungeons.Gold()),
        new("StoneDungeon.json", Dungeons.Stones()),
        new("DiamondDungeon.json", Dungeons.Diamonds()),
        new("TowerDungeon.json", Dungeons.Tower()),
        new("EquipDungeon.json", Dungeons.Abyss()),
        new("EquipDungeonlevel.json", Dungeons.AbyssStrengths()),
        new("EquipDungeon_buff.json", BlessingTable.Rows()),

        // Nothing reads these, but they have to be there.
        new("BadgeConfig.json", []),
        new("GuideEquip.json", []),
        new("LevelTDropConfig.json", []),
        new("RoleContent.json", []),
    ];

    /// <summary>Players in a trial group read the second file of each pair; there is no trial at present.</summary>
    static WrittenTable[] Strengths(string name, IEnumerable<MonsterStrength> rows) =>
        [new($"{name}.json", rows), new($"{name}_B.json", rows)];

    /// <summary>The names of the files that have changed.</summary>
    public static List<string> Write(string folder)
    {
        Directory.CreateDirectory(folder);
        var changed = new List<string>();
        foreach (var table in All)
        {
            string path = Path.Combine(folder, table.File);
            string text = string.Join('\n', TableText.Lines(table.Rows)) + '\n';
            if (File.Exists(path) && File.ReadAllText(path) == text)
                continue;
            File.WriteAllText(path, text);
            changed.Add(table.File);
        }
        return changed;
    }

    /// <summary>The first row of each table that isn't what its formula gives.</summary>
    public static IEnumerable<(string File, int Row, string Found, string Expected)> Differences(string folder)
    {
        foreach (var table in All)
        {
            string path = Path.Combine(folder, table.File);
            string[] found = File.Exists(path) ? File.ReadAllLines(path) : [];
            string[] expected = TableText.Lines(table.Rows);
            int same = found.Zip(expected).TakeWhile(pair => pair.First == pair.Second).Count();
            if (same < Math.Max(found.Length, expected.Length))
                yield return (
                    table.File, same, found.ElementAtOrDefault(same) ?? "nothing",
                    expected.ElementAtOrDefault(same) ?? "nothing");
        }
    }
}
