using Marrowfel;

namespace Dev.Simulation;

/// <summary>A hero in the album, won or not.</summary>
sealed class Hero(RoleData row)
{
    public RoleData Row => row;
    public bool IsOwned { get; set; }
    public int Fragments { get; set; }
    public int Stars { get; set; }
}

/// <summary>All heroes. Fragments become heroes and stars as soon as there are enough.</summary>
sealed class Album(AssetsManager tables)
{
    readonly Hero[] heroes = [.. tables.RoleDatas.Select(row => new Hero(row))];

    public int Owned => heroes.Count(hero => hero.IsOwned);

    /// <summary>Each star counts for the rewards of the album like the hero itself.</summary>
    public int Points => heroes.Where(hero => hero.IsOwned).Sum(hero => (hero.Stars + 1) * hero.Row.guide_num);

    /// <summary>A hero who is known already gives fragments.</summary>
    public void Meet(int id)
    {
        var hero = Array.Find(heroes, hero => hero.Row.ID == $"{id}")!;
        if (hero.IsOwned)
            hero.Fragments += hero.Row.SalvagePieces;
        hero.IsOwned = true;
        UseFragments(hero);
    }

    public void AddFragments(int item, int number)
    {
        var hero = (EDropItemType)item switch
        {
            EDropItemType.AllOrangeFragment => Favourite(ERoleQuality.Epic),
            EDropItemType.AllRedFragment => Favourite(ERoleQuality.Red),
            _ => Array.Find(heroes, hero => hero.Row.Pieces_id == item),
        };
        if (hero == null)
            return;
        hero.Fragments += number;
        UseFragments(hero);
    }

    /// <summary>The player's heroes, the best first.</summary>
    public IEnumerable<Hero> Best() =>
        heroes.Where(hero => hero.IsOwned).OrderByDescending(hero => Worth(hero.Row.hero_quality) * StarFactor(hero));

    public double StarFactor(Hero hero)
    {
        double factor = 1;
        for (int star = 1; star <= hero.Stars; star++)
            factor *= 1 + tables.RoleStarts[star].AtkPercent;
        return factor;
    }

    /// <summary>Fragments that fit any hero go to the one that uses them best.</summary>
    Hero? Favourite(ERoleQuality rarity) => Best().FirstOrDefault(hero => hero.Row.hero_quality == rarity);

    /// <summary>Rarities compared by the attack that their heroes start with.</summary>
    double Worth(ERoleQuality rarity) =>
        heroes.Where(hero => hero.Row.hero_quality == rarity).Max(hero => hero.Row.Atk);

    void UseFragments(Hero hero)
    {
        if (!hero.IsOwned && hero.Fragments >= hero.Row.Pieces_num)
        {
            hero.IsOwned = true;
            hero.Fragments -= hero.Row.Pieces_num;
        }
        while (hero.IsOwned && tables.RoleStarts.TryGetValue(hero.Stars + 1, out var star)
            && hero.Fragments >= star.ShardNub)
        {
            hero.Fragments -= star.ShardNub;
            hero.Stars++;
        }
    }
}
