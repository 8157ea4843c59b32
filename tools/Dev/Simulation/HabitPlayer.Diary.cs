using Dev.Balance;
using Marrowfel;

namespace Dev.Simulation;

// What the player would tell of himself.
partial class HabitPlayer
{
    int seen;
    int emptyDays;

    /// <summary>Where the player stands at the end of a day.</summary>
    public Day Sum()
    {
        RoleSaveData[] team = [.. Team.Select(heroes.GetRoleSaveData)];
        int before = seen;
        seen = CountSeen();
        emptyDays += seen == before ? 1 : 0;
        return new Day
        {
            Stage = battle.Level.Value,
            Level = team.Average(static hero => hero.Level),
            Gear = team.Average(static hero => hero.EquipLevel.Values.Average()),
            Stars = team.Average(static hero => hero.StarLevel),
            Heroes = battle.SceneSaveData.RoleUnlock.Count,
            TowerFloor = game.Get<DuplicatesManager>().TowerTier,
            Played = game.Seconds,
            Spins = game.Get<CasinoManager>().CasinoSaveData.AllCount,
            Draws = bag.bagSaveData.TypeofdrawForNumber.GetValueOrDefault(Typeofdraw.tenDraws) + SingleDraws,
            IdleCoins = Count.IdleCoins,
            Defeats = Count.Defeats,
            Bosses = Count.Bosses,
            FirstTries = Count.FirstTries,
            EmptyDays = emptyDays,
            Practice = Count.Practice,
            InDungeons = Count.InDungeons,
            Drought = Count.Drought,
            WithoutEnergy = Count.WithoutEnergy,
            Megabytes = GC.GetTotalMemory(forceFullCollection: true) >> 20,
            Left = new(Count.Left) { ["batteries"] = bag.GetBagItem((int)EDropItemType.OneBattery).number },
            Earned = Count.Earned,
            Strength = TeamStrength(),
        };
    }

    /// <summary>All that the player has met or found.</summary>
    int CountSeen()
    {
        var chapters = tables.LevelConfigs.Take(battle.Chapter.Value).ToArray();
        var scenes = chapters.Select(chapter => tables.LevelScenePair[chapter.SceneId]).ToArray();
        int gear = Team.Max(id => heroes.GetRoleSaveData(id).EquipLevel.Values.Max());
        return scenes.SelectMany(static scene => scene.MonsterId.Append(scene.Scene))
                .Concat(chapters.Select(static chapter => chapter.BossId)).Distinct().Count()
            + Novelty.All(tables).Count(novelty => novelty.Stage <= battle.Level.Value)
            + battle.SceneSaveData.RoleUnlock.Count
            + bag.bagSaveData.TypeofdrawForNumber.Count
            + tables.AppearanceForTypePair[EEquipType.Weapon].Count(look => look.level <= gear)
            + tables.TowerDungeonConfigs_A.Take(game.Get<DuplicatesManager>().TowerTier + 1)
                .Select(static floor => floor.Scene).Distinct().Count();
    }

    /// <summary>By what factor each source lifts the attack of a hero of the first level, in the team's mean.</summary>
    Dictionary<string, double> TeamStrength()
    {
        int chapter = Math.Min(battle.Chapter.Value, Growth.Chapters);
        var strength = new Dictionary<string, double>
        {
            ["levels"] = Mean(CoefficientOf),
            ["gear, turret"] = Mean(id => 1 + heroes.GetRoleAttribute(id).ATK / RowOf(id).Atk / CoefficientOf(id)),
            ["rarity"] = Mean(WorthOf),
            ["stars"] = Mean(id => heroes.StartsAtkPercent(heroes.GetRoleSaveData(id).StarLevel)),
            ["hero breaks"] = Mean(id => RoleDataManager.BreakatkPercent(
                tables.RoleBreaks[id], heroes.GetRoleSaveData(id).Quality)),
            ["turret breaks"] = turret.UpForAtkPrecent,
        };
        double all = Mean(id => heroes.GetStats(id).Attack / RowOf(id).Atk * WorthOf(id));
        strength["all others"] = all / strength.Values.Aggregate(static (one, other) => one * other);
        strength["all"] = all;
        strength["monsters"] = Growth.MonsterStrength(chapter);
        return strength;

        double Mean(Func<string, double> value) => Team.Average(value);
        RoleData RowOf(string id) => tables.RoleDataPair[id];
        double WorthOf(string id) => Roster.Worth(RowOf(id).hero_quality);
        double CoefficientOf(string id) => tables.UpgradeConfigs[heroes.GetRoleSaveData(id).Level - 1].coefficient;
    }

    /// <summary>All levels together: changes with whatever is bought.</summary>
    double Worth => turret.fortSaveData.fortForLevel + turret.fortSaveData.Quality
        + (heroes.HasPet ? heroes.GetPetRoleData(battle.SceneSaveData.PetExist).Level : 0)
        + battle.SceneSaveData.RoleUnlock.Select(heroes.GetRoleSaveData)
            .Sum(static hero => 1 + hero.Level + hero.Quality + hero.StarLevel + hero.EquipLevel.Values.Sum());
}
