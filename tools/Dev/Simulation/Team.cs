using Marrowfel;

namespace Dev.Simulation;

/// <summary>A place in the team. Levels stay with it, because heroes can swap them.</summary>
sealed class Seat
{
    public Hero? Hero { get; set; }
    public int Level { get; set; } = 1;
    public int Breaks { get; set; }

    /// <summary>Levels of weapon, head and body.</summary>
    public int[] Equipment { get; } = [1, 1, 1];

    /// <summary>The share of health that the last fights have left.</summary>
    public double Health { get; set; } = 1;
}

/// <summary>Three heroes and the turret: how strong they are, and what they learn from what the player has.</summary>
sealed class Team(AssetsManager tables, Album album)
{
    /// <summary>The breaks are the same for all heroes.</summary>
    readonly List<RoleBreak> heroBreaks = [.. tables.RoleBreaks.Values.First().Where(row => row.DusCost > 0)];
    readonly List<FortLevel> turretBreaks =
        [.. tables.fortLenels.Where(row => row.DusCost > 0 && row.ID < tables.fortLenels.Count)];

    readonly List<EquipLevelData>[] equipment =
    [
        tables.EquipStrengthenForID[EEquipType.Weapon],
        tables.EquipStrengthenForID[EEquipType.Head],
        tables.EquipStrengthenForID[EEquipType.Body],
    ];

    int turretBreaksDone;

    public Seat[] Seats { get; } = [new(), new(), new()];
    public IEnumerable<Seat> Taken => Seats.Where(seat => seat.Hero != null);
    public int TurretLevel { get; private set; } = 1;
    public int TurretDamage => tables.fortLenels[TurretLevel - 1].FortDamage;

    /// <summary>What the model leaves out, such as sets of equipment, or what is bought.</summary>
    public double Extra { get; set; } = 1;

    public double Power => Taken.Sum(seat => ForceOf(seat).Attack);

    /// <summary>A hero with a saw stands in front, if there is one.</summary>
    public void Gather()
    {
        var best = album.Best().ToList();
        var front = best.Find(hero => hero.Row.hero_ues == ERoleType.RoleChainsaw) ?? best[0];
        Hero[] team = [front, .. best.Where(hero => hero != front).Take(Seats.Length - 1)];
        for (int i = 0; i < team.Length; i++)
            Seats[i].Hero = team[i];
    }

    public void Heal()
    {
        foreach (var seat in Seats)
            seat.Health = 1;
    }

    /// <summary>Percentages are alike for attack, defence and health in all tables.</summary>
    public Force ForceOf(Seat seat)
    {
        var row = seat.Hero!.Row;
        var turret = tables.fortLenels[TurretLevel - 1];
        var force = new Force(row.Atk, row.Def, row.Hp) * tables.UpgradeConfigs[seat.Level - 1].coefficient;
        force += new Force(turret.Atk, turret.Def, turret.Hp);
        for (int slot = 0; slot < equipment.Length; slot++)
        {
            var level = equipment[slot][seat.Equipment[slot] - 1];
            force += new Force(level.Atk, level.Def, level.Hp);
        }
        double factor = Extra * album.StarFactor(seat.Hero);
        for (int i = 0; i < seat.Breaks; i++)
            factor *= 1 + heroBreaks[i].AtkPercent;
        for (int i = 0; i < turretBreaksDone; i++)
            factor *= 1 + turretBreaks[i].AtkPercent;
        return force * factor;
    }

    /// <summary>Spends all it can, always on what has fallen behind most.</summary>
    public void Train(Purse purse)
    {
        while (BreakTurret(purse) | BreakHeroes(purse) | Level(purse) | Equip(purse))
        {
        }
    }

    bool BreakTurret(Purse purse)
    {
        if (!IsTurretHeld || !purse.Pay(EGoodsType.Dust, turretBreaks[turretBreaksDone].DusCost))
            return false;
        turretBreaksDone++;
        return true;
    }

    bool BreakHeroes(Purse purse)
    {
        var seat = Taken.FirstOrDefault(IsHeld);
        if (seat == null || !purse.Pay(EGoodsType.Dust, heroBreaks[seat.Breaks].DusCost))
            return false;
        seat.Breaks++;
        return true;
    }

    /// <summary>No hero outgrows the turret, so that it is the turret's turn once all have caught up.</summary>
    bool Level(Purse purse)
    {
        var seat = Taken.Where(seat => seat.Level < TurretLevel && !IsHeld(seat)).MinBy(seat => seat.Level);
        if (seat != null)
        {
            if (!purse.Pay(EGoodsType.Coin, tables.UpgradeConfigs[seat.Level - 1].Levelup_cost))
                return false;
            seat.Level++;
            return true;
        }
        if (IsTurretHeld || TurretLevel == tables.fortLenels.Count
            || !purse.Pay(EGoodsType.Coin, tables.fortLenels[TurretLevel - 1].Levelup_cost))
            return false;
        TurretLevel++;
        return true;
    }

    bool Equip(Purse purse)
    {
        var (seat, slot) = Taken
            .SelectMany(seat => Enumerable.Range(0, equipment.Length).Select(slot => (seat, slot)))
            .MinBy(piece => piece.seat.Equipment[piece.slot]);
        int level = seat.Equipment[slot];
        var row = equipment[slot][level - 1];
        if (level >= TurretLevel || !purse.Pay(EGoodsType.Stone, row.strengthenCost + row.BreakCost))
            return false;
        seat.Equipment[slot]++;
        return true;
    }

    bool IsTurretHeld => turretBreaksDone < turretBreaks.Count && turretBreaks[turretBreaksDone].ID == TurretLevel;

    bool IsHeld(Seat seat) => seat.Breaks < heroBreaks.Count && heroBreaks[seat.Breaks].LevelLimit == seat.Level;
}
