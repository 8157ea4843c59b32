using Art;
using Marrowfel;

namespace Dev.Balance;

/// <summary>Treasure boxes, gifts and the recruiting of heroes: what a draw can give and how often.</summary>
static class Draws
{
    /// <summary>An entry of a pool.</summary>
    readonly record struct Chance(int Item, EGoodsType Kind, int Number, int Weight)
    {
        public Chance(Goods goods, int weight) : this((int)goods.Item, goods.Kind, goods.Number, weight)
        {
        }
    }

    // Pools by their ids. Boxes and gifts have the number of their kind.
    const int Recruits = 601;
    const int FirstHero = 602;
    const int EarlyFragments = 603;
    const int ThirdHero = 604;
    const int RedHero = 605;
    const int LastOfTen = 701;

    /// <summary>Draws for which a Red hero is promised: one in every hundred.</summary>
    const int Hundreds = 100;

    /// <summary>Every tenth draw belongs to another pool, so that the promise is kept five draws earlier.</summary>
    const int PromisedDraw = 95;

    /// <summary>Lent to the player in chapter 3 and sold in the starter pack, so not the first one drawn.</summary>
    const string LentHero = "6600016";

    const int HeroDraws = 10_000_000;

    /// <summary>The share of one in 10,000, divided among all heroes of a rarity.</summary>
    const int Share = HeroDraws / 10_000;

    static readonly (int Draws, int Points)[] boxes = [(2, 1), (2, 2), (3, 4), (3, 7), (4, 10)];

    static readonly (EDropItemType Item, EGoodsType Kind, int Number, int Weight, double Growth)[] boxContent =
    [
        (EDropItemType.Coin, EGoodsType.Coin, 60, 280, 1.5),
        (EDropItemType.Coin, EGoodsType.Coin, 150, 80, 1.5),
        (EDropItemType.Stone, EGoodsType.Stone, 15, 260, 3),
        (EDropItemType.Dust, EGoodsType.Dust, 8, 200, 3),
        (EDropItemType.Diamond, EGoodsType.Diamond, 4, 70, 1.5),
        (EDropItemType.Key, EGoodsType.Key, 1, 40, 1.5),
        (EDropItemType.Ap, EGoodsType.Ap, 10, 70, 1.5),
    ];

    public static IEnumerable<TreasureBox> Kinds() =>
    [
        .. boxes.Select((box, index) => Kind((Typeofdraw)(index + 1), box.Draws, box.Points)),
        Recruiting(Typeofdraw.Singledraw, 1, 0, (1, 1, FirstHero), (2, 4, EarlyFragments), (5, 5, ThirdHero)),
        Recruiting(Typeofdraw.tenDraws, 10, LastOfTen, [.. Enumerable.Range(0, Hundreds).Select(hundred =>
            (100 * hundred + PromisedDraw, 100 * hundred + PromisedDraw, RedHero))]),
        .. Gifts().Select(gift => Kind((Typeofdraw)gift.ID, 1, 0)),
    ];

    static TreasureBox Kind(Typeofdraw type, int draws, int points) => new()
    {
        BoxID = (int)type,
        type = type,
        Times = ["1_-1"],
        Points = points,
        CaseId = [(int)type],
        Num = draws,
    };

    /// <summary>The usual pool, and the draws that belong to others. The last range that fits counts.</summary>
    static TreasureBox Recruiting(
        Typeofdraw type, int draws, int lastPool, params (int From, int To, int Pool)[] specials) => new()
        {
            BoxID = (int)type,
            type = type,
            Times = ["1_-1", .. specials.Select(special => $"{special.From}_{special.To}")],
            CaseId = [Recruits, .. specials.Select(special => special.Pool)],
            Num = draws,
            CaseIdAdd = lastPool,
        };

    public static IEnumerable<EquipContentConfig> Pools() =>
    [
        .. boxes.Select((_, grade) => Pool(grade + 1, boxContent.Select(entry => new Chance(
            (int)entry.Item, entry.Kind, (int)(entry.Number * Math.Pow(entry.Growth, grade)), entry.Weight)))),
        .. Gifts(),
        Pool(Recruits,
        [
            .. Anyone(ERoleQuality.Superior, 396), .. Anyone(ERoleQuality.Epic, 152), .. Anyone(ERoleQuality.Red, 48),
            .. Fragments(ERoleQuality.Superior, 11, 4560), .. Fragments(ERoleQuality.Epic, 6, 3200),
            .. Fragments(ERoleQuality.Red, 3, 800),
            new Chance(Wildcards(ERoleQuality.Epic, 2), 500 * Share),
            new Chance(Wildcards(ERoleQuality.Red, 1), 344 * Share),
        ]),
        Pool(FirstHero, Anyone(ERoleQuality.Epic, 1).Where(chance => $"{chance.Item}" != LentHero)),
        Pool(EarlyFragments, Fragments(ERoleQuality.Superior, 12, 1)),
        Pool(ThirdHero, Anyone(ERoleQuality.Superior, 1).Where(chance => chance.Item != Errands.FirstHero)),
        Pool(RedHero, Anyone(ERoleQuality.Red, 1)),
        Pool(LastOfTen,
        [
            .. Anyone(ERoleQuality.Epic, 2000), .. Anyone(ERoleQuality.Red, 500),
            .. Fragments(ERoleQuality.Epic, 16, 7000), .. Fragments(ERoleQuality.Red, 8, 500),
        ]),
    ];

    /// <summary>Gifts that are opened in the bag. Coins are counted in seconds of idle income.</summary>
    static EquipContentConfig[] Gifts() =>
    [
        Pool((int)Typeofdraw.Goldgiftpack, [new Chance(Goods.Coins(600), 1)]),
        Pool((int)Typeofdraw.Randomviolet, Fragments(ERoleQuality.Superior, 20, 1)),
        Pool((int)Typeofdraw.Randomorange, Fragments(ERoleQuality.Epic, 12, 1)),
        Pool((int)Typeofdraw.Randomred, Fragments(ERoleQuality.Red, 6, 1)),
        Pool((int)Typeofdraw.Allred, Fragments(ERoleQuality.Red, 1, 1)),
        Pool((int)Typeofdraw.Dust, [new Chance(Goods.Dust(200), 1)]),
        Pool((int)Typeofdraw.Stone, [new Chance(Goods.Stones(200), 1)]),
        Pool((int)Typeofdraw.Allorange, Fragments(ERoleQuality.Epic, 1, 1)),
    ];

    static Goods Wildcards(ERoleQuality rarity, int number) => new(
        rarity == ERoleQuality.Red ? EDropItemType.AllRedFragment : EDropItemType.AllOrangeFragment,
        EGoodsType.RoleFragment, number);

    static IEnumerable<Chance> Anyone(ERoleQuality rarity, int weight) =>
        Of(rarity, weight, (hero, share) => new Chance(int.Parse(hero.Id), EGoodsType.Role, 1, share));

    static IEnumerable<Chance> Fragments(ERoleQuality rarity, int number, int weight) => Of(rarity, weight,
        (hero, share) => new Chance(Roster.Fragment(hero), EGoodsType.RoleFragment, number, share));

    static IEnumerable<Chance> Of(ERoleQuality rarity, int weight, Func<Hero, int, Chance> chance)
    {
        var heroes = Heroes.All.Where(hero => Roster.Rarity(hero) == rarity).ToArray();
        return heroes.Select(hero => chance(hero, weight * Share / heroes.Length));
    }

    static EquipContentConfig Pool(int id, IEnumerable<Chance> chances)
    {
        Chance[] all = [.. chances];
        return new EquipContentConfig
        {
            ID = id,
            Content = [.. all.Select(chance => chance.Item)],
            EGoodsType = [.. all.Select(chance => chance.Kind)],
            Number = [.. all.Select(chance => chance.Number)],
            Weight = [.. all.Select(chance => chance.Weight)],
        };
    }
}
