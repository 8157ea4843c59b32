using Dev.Balance;
using Marrowfel;

namespace Dev.Simulation;

// What the player would tell of himself.
partial class HabitPlayer
{
    /// <summary>Where the player stands now.</summary>
    public Day Sum()
    {
        RoleSaveData[] team = [.. Team.Select(heroes.GetRoleSaveData)];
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
            Practice = Count.Practice,
            InDungeons = Count.InDungeons,
            Drought = Count.Drought,
            WithoutEnergy = Count.WithoutEnergy,
            Megabytes = GC.GetTotalMemory(forceFullCollection: true) >> 20,
            Left = Count.Left,
            Earned = Count.Earned,
            Strength = TeamStrength(),
        };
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
