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
            DustLeft = balances.DustProperty.Value.ToDouble(),
            Earned = Count.Earned,
        };
    }

    /// <summary>All levels together: changes with whatever is bought.</summary>
    double Worth => turret.fortSaveData.fortForLevel + turret.fortSaveData.Quality
        + battle.SceneSaveData.RoleUnlock.Select(heroes.GetRoleSaveData)
            .Sum(static hero => 1 + hero.Level + hero.Quality + hero.StarLevel + hero.EquipLevel.Values.Sum());
}
