using Marrowfel;

namespace Dev.Simulation;

// Fights, defeats and the camp.
partial class Player
{
    /// <summary>Walking in, falling down, and the scene in between.</summary>
    const double BetweenStages = 2;
    const double BossEntrance = 2.8;
    const double ChapterEnd = 2;

    /// <summary>Blows that come late, because heroes stagger, walk or see their target fall.</summary>
    const double Delay = 1.12;

    /// <summary>Seconds between two shots of a player without a battery.</summary>
    double TurretByHand => habits.IsKeen ? 2 : 4;

    /// <summary>Players try again when their team has gained this much, or when they lose patience.</summary>
    const double WorthATry = 1.06;
    const double Patience = 4 * Minute;
    const double FirstPatience = 1.5 * Minute;
    const double FirstHours = 1.5;

    bool isAtCamp;
    bool isAlone;
    double beatenPower;
    double beatenAt;
    double battery;

    void UseBattery()
    {
        if (!IsOpen(Place.Batteries) || battery > 0 || Stage < UnlockedAt("1") || !Purse.Pay(EGoodsType.battery, 1))
            return;
        battery = tables.BatteryTypes[1].Duration * Minute;
    }

    void FightOnce()
    {
        var seats = Team.Taken.Where(seat => seat.Health > 0).ToArray();
        if (seats.Length == 0)
        {
            // All have fallen since the chapter began: back to its first stage.
            Team.Heal();
            Stage -= Stage % stages.PerChapter;
            Pass(ChapterEnd * Second);
            return;
        }
        bool isPractice = isAtCamp;
        bool hasBoss = stages.HasBoss(Stage);
        Fighter[] heroes = [.. seats.Select(Ready)];
        var monsters = stages.Monsters(Stage, isPractice);
        bool isElite = Array.Exists(monsters, monster => monster.IsBoss);
        var batteryRow = tables.BatteryTypes[1];
        double speed = battery > 0 ? batteryRow.Speed : 1;
        double turretPause = battery > 0 ? batteryRow.Times / 1000.0 : TurretByHand;
        var fight = new Fight(heroes, monsters, Team.TurretDamage, turretPause);
        bool isWon = fight.Run(isElite && !isPractice ? stages.Chapter(Stage).Time : double.PositiveInfinity);
        double seconds = fight.Time / speed + BetweenStages;
        if (isElite && !isPractice)
            seconds += BossEntrance;
        if (hasBoss && isWon && !isPractice)
            seconds += ChapterEnd;
        battery = Math.Max(0, battery - fight.Time / speed * Second);
        Pass(seconds * Second);
        if (isPractice)
            Practised(seconds);
        else if (isWon)
            Won(seats, heroes);
        else
            Lost(isTimeUp: Array.Exists(heroes, hero => hero.Stands));
    }

    Fighter Ready(Seat seat)
    {
        var row = seat.Hero!.Row;
        bool isMelee = row.hero_ues == ERoleType.RoleChainsaw;
        var fighter = new Fighter(Team.ForceOf(seat))
        {
            Pause = row.AtkCD * Delay,
            Wait = isMelee ? 0.7 : 0.2,
            IsMelee = isMelee,
        };
        fighter.Health *= seat.Health;
        return fighter;
    }

    void Won(Seat[] seats, Fighter[] heroes)
    {
        for (int i = 0; i < seats.Length; i++)
            seats[i].Health = Math.Max(0, heroes[i].Health / heroes[i].Force.Health);
        TakeLoot(fromPuppets: false);
        var chapter = stages.Chapter(Stage);
        if (chapter.StageIcon != "")
            Grant(chapter.ActAward, chapter.Rewards, chapter.ActAwardNum);
        if (Stage < stages.Count - 1)
            Stage++;
        if (Stage % stages.PerChapter == 0)
            Team.Heal();
        Count.Reached(Stage, Played);
    }

    void Lost(bool isTimeUp)
    {
        Count.Defeat(isTimeUp, Played);
        isAtCamp = true;
        beatenPower = Team.Power;
        beatenAt = Clock;
    }

    void Practised(double seconds)
    {
        TakeLoot(fromPuppets: true);
        if (!isAlone)
            Count.Practice += seconds * Second;
        double patience = Played < FirstHours ? FirstPatience : Patience;
        if (!isAlone && (Team.Power > WorthATry * beatenPower || Clock - beatenAt > patience))
            LeaveCamp();
    }

    void LeaveCamp() => isAtCamp = false;

    void TakeLoot(bool fromPuppets)
    {
        foreach (var pool in stages.Loot(Stage, fromPuppets))
            Grant(pool.EGoodsType, pool.Item_id, pool.Number);
    }
}
