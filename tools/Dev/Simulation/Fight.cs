using Host;

namespace Dev.Simulation;

/// <summary>
/// A fight in short: everybody attacks the first enemy who still stands. Ways, shots in flight and staggering are left
/// out, which makes it ten thousand times as fast as the game.
/// </summary>
sealed class Fight(Fighter[] heroes, Fighter[] monsters, double turretShot, double turretPause)
{
    const double Step = 0.05;

    /// <summary>The way from a fallen enemy to the next one.</summary>
    const double NextEnemy = 0.5;

    double turretClock;

    /// <summary>Seconds of battle.</summary>
    public double Time { get; private set; }

    /// <summary>Everything that the heroes and the turret did.</summary>
    public double Damage { get; private set; }

    /// <summary>True when the heroes win within the time.</summary>
    public bool Run(double limit = double.PositiveInfinity)
    {
        while (Time < limit)
        {
            Time += Step;
            FireTurret();
            foreach (var hero in heroes)
                Act(hero, monsters);
            if (IsOver(monsters))
                return true;
            foreach (var monster in monsters)
                Act(monster, heroes);
            if (IsOver(heroes))
                return false;
        }
        return false;
    }

    void FireTurret()
    {
        turretClock += Step;
        if (turretClock < turretPause || First(monsters) is not { } target)
            return;
        turretClock = 0;
        target.Health -= turretShot;
        Damage += turretShot;
    }

    void Act(Fighter fighter, Fighter[] enemies)
    {
        if (!fighter.Stands)
            return;
        fighter.Wait -= Step;
        if (fighter.Wait > 0 || (fighter.IsUnpredictable ? Anyone(enemies) : First(enemies)) is not { } target)
            return;
        double damage = fighter.Hit(target);
        target.Health -= damage;
        if (enemies == monsters)
            Damage += damage;
        fighter.Wait = fighter.Pause;
        if (!target.Stands && fighter.IsMelee)
            fighter.Wait += NextEnemy;
    }

    static bool IsOver(Fighter[] side)
    {
        bool isBeaten = true;
        foreach (var fighter in side)
        {
            if (fighter.IsBoss && !fighter.Stands)
                return true;
            isBeaten &= !fighter.Stands;
        }
        return isBeaten;
    }

    static Fighter? First(Fighter[] side) => Array.Find(side, fighter => fighter.Stands);

    static Fighter? Anyone(Fighter[] side)
    {
        Fighter? chosen = null;
        int standing = 0;
        foreach (var fighter in side)
            if (fighter.Stands && App.Current.Random.Next(++standing) == 0)
                chosen = fighter;
        return chosen;
    }
}
