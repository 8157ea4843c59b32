using Host;
using Marrowfel;
using Utility;

namespace Dev.Simulation;

// The day's runs through the dungeons. They take no time here: players run them in moments that the campaign leaves,
// and sweep what they know.
partial class Player
{
    const string ReelPool = "300003";

    /// <summary>Stages that open dungeons; code names them.</summary>
    const int TowerOpens = 100;
    const int GoldDungeonOpens = 1000;

    int towerFloor;

    /// <summary>One run is free, another one costs a sponsor's break.</summary>
    int Runs => habits.TakesBreaks ? 2 : 1;

    void DigForStones(int day)
    {
        for (int i = 0; i < Runs; i++)
            Dig(tables.StoneDungeonConfigs, EDungeonType.Stone, tables.StoneDungConfigPair[ReelPool]);
    }

    void DigForDiamonds(int day)
    {
        for (int i = 0; i < Runs; i++)
            Dig(tables.DiamondDungeonConfigs, EDungeonType.Diamond, tables.DiamondDungConfigPair[ReelPool]);
    }

    /// <summary>Floor after floor against the clock; each gives energy for the dungeon's own reel.</summary>
    void Dig(IEnumerable<DiamondDungeon> floors, EDungeonType kind, CasinoPoolConfig reel)
    {
        var rules = tables.DungeonInformationWithType[kind];
        Fighter[] heroes = [.. Team.Taken.Select(ReadyAndWell)];
        double left = rules.time;
        foreach (var floor in floors)
        {
            var guard = stages.Monster(floor.boss_id[0], floor.MonsterStrength[0]);
            var fight = new Fight(heroes, [guard], Team.TurretDamage, TurretByHand);
            if (!fight.Run(left))
                return;
            left -= fight.Time;
            foreach (var hero in heroes.Where(hero => hero.Stands))
                hero.Health = Math.Min(hero.Force.Health, hero.Health + hero.Force.Health * rules.role_hp / 100);
            int[] energy = [.. floor.power.Split(Common.PoolSplit).Select(int.Parse)];
            for (int spin = App.Current.Random.Next(energy[0], energy[1] + 1); spin > 0; spin--)
            {
                var award = tables.CasinoAwardConfigPair[MathUtils.GetRandomByWeight(reel.ContentId, reel.Weight)];
                Grant(award.AwardType, 0, award.Value);
            }
        }
    }

    /// <summary>The boss of the gold dungeon can't fall; damage is paid by steps.</summary>
    void Rob(int day)
    {
        var row = tables.GoldDungeonConfigs[0];
        string[] boss = row.boss_id[0].Split(Common.PoolSplit);
        var giant = stages.Monster(boss[0], int.Parse(boss[2]));
        giant.Health = double.PositiveInfinity;
        var fight = new Fight([.. Team.Taken.Select(ReadyAndWell)], [giant], Team.TurretDamage, TurretByHand);
        fight.Run(tables.DungeonInformationWithType[EDungeonType.Gold].time);
        int step = Array.FindIndex(row.damage_section, damage => fight.Damage <= damage);
        if (step == 0)
            return;
        string range = step < 0 ? row.gold__section[^1] : row.gold__section[step];
        Purse.Add(EGoodsType.Coin, Runs * range.Split(Common.PoolSplit).Average(int.Parse) * CoinFactor);
    }

    /// <summary>Floors of the tower stay beaten.</summary>
    void Climb(int day)
    {
        while (towerFloor < tables.TowerDungeonConfigs.Count)
        {
            var floor = tables.TowerDungeonConfigs[towerFloor];
            Fighter[] keepers = [.. floor.boss_id.Select(id => stages.Monster(id, floor.MonsterStrength))];
            var fight = new Fight([.. Team.Taken.Select(ReadyAndWell)], keepers, Team.TurretDamage, TurretByHand);
            if (!fight.Run(TowerTime))
                return;
            towerFloor++;
            Grant(floor.AwardType, floor.gift, floor.AwardNum);
        }
    }

    /// <summary>There is no clock in the tower, but nobody hits a wall for ever.</summary>
    const double TowerTime = 120;

    Fighter ReadyAndWell(Seat seat)
    {
        var fighter = Ready(seat);
        fighter.Health = fighter.Force.Health;
        return fighter;
    }
}
