using Marrowfel;
using Symbol = Marrowfel.EDropItemType;

namespace Dev.Balance;

/// <summary>
/// What every reel of the game can pay, how often, and what it shows. Weights of the main machine are in 10,000 spins;
/// every spin pays something, two of five show a pair or better.
/// </summary>
static class SlotMachine
{
    /// <summary>An award, and how many of its symbols are seen.</summary>
    /// <param name="Value">Coins are multiplied by the factor of the chapter.</param>
    sealed record Award(int Id, EGoodsType Kind, float Value, int Weight, Symbol Symbol, int Count);

    /// <summary>The award whose weight the machine can raise; the first of all.</summary>
    const int FirstAward = 360001;

    /// <summary>Two vaults and a coin.</summary>
    const int NearMiss = 360002;

    static readonly Award[] main =
    [
        new(FirstAward, EGoodsType.Coin, 20, 2562, Symbol.Coin, 1),
        new(NearMiss, EGoodsType.Coin, 30, 500, Symbol.Coin, 1),
        new(360003, EGoodsType.Coin, 45, 1450, Symbol.Coin, 2),
        new(360004, EGoodsType.Coin, 110, 700, Symbol.Coin, 3),
        new(360005, EGoodsType.Coin2, 160, 400, Symbol.Coin2, 2),
        new(360006, EGoodsType.Coin2, 450, 140, Symbol.Coin2, 3),
        new(360007, EGoodsType.Coin3, 900, 45, Symbol.Coin3, 2),
        new(360008, EGoodsType.Coin3, 3000, 12, Symbol.Coin3, 3),
        new(360009, EGoodsType.Ap, 1, 850, Symbol.Ap, 1),
        new(360010, EGoodsType.Ap, 3, 380, Symbol.Ap, 2),
        new(360011, EGoodsType.Ap, 12, 95, Symbol.Ap, 3),
        new(360012, EGoodsType.Ap, 50, 10, Symbol.Ap, 3),
        new(360013, EGoodsType.Diamond, 1, 450, Symbol.Diamond, 1),
        new(360014, EGoodsType.Diamond, 3, 110, Symbol.Diamond, 2),
        new(360015, EGoodsType.Diamond, 10, 25, Symbol.Diamond, 3),
        new(360016, EGoodsType.Diamond3, 60, 3, Symbol.Diamond3, 3),
        new(360017, EGoodsType.Stone, 3, 1300, Symbol.Stone, 1),
        new(360018, EGoodsType.Stone, 8, 700, Symbol.Stone, 2),
        new(360019, EGoodsType.Stone, 25, 200, Symbol.Stone, 3),
        new(360020, EGoodsType.Key, 1, 40, Symbol.Key, 3),
        new(360021, EGoodsType.battery, 1, 28, Symbol.OneBattery, 3),
    ];

    static readonly Award[] stonePit =
    [
        new(361001, EGoodsType.Stone, 3, 50, Symbol.Stone, 3),
        new(361002, EGoodsType.Stone, 5, 30, Symbol.Stone, 3),
        new(361003, EGoodsType.Stone2, 12, 15, Symbol.Stone2, 3),
        new(361004, EGoodsType.Stone3, 30, 5, Symbol.Stone3, 3),
    ];

    static readonly Award[] gemCave =
    [
        new(362001, EGoodsType.Diamond, 1, 68, Symbol.Diamond, 3),
        new(362002, EGoodsType.Diamond, 2, 22, Symbol.Diamond, 3),
        new(362003, EGoodsType.Diamond2, 4, 8, Symbol.Diamond2, 3),
        new(362004, EGoodsType.Diamond3, 12, 2, Symbol.Diamond3, 3),
    ];

    static readonly Award[] legend =
    [
        new(363001, EGoodsType.Coin, 300, 3800, Symbol.Coin, 3),
        new(363002, EGoodsType.Coin2, 800, 1900, Symbol.Coin2, 3),
        new(363003, EGoodsType.Coin3, 3000, 500, Symbol.Coin3, 3),
        new(363004, EGoodsType.Ap, 20, 2200, Symbol.Ap, 3),
        new(363005, EGoodsType.Diamond, 10, 1200, Symbol.Diamond, 3),
        new(363006, EGoodsType.Diamond, 50, 360, Symbol.Diamond2, 3),
        new(363007, EGoodsType.Diamond, 200, 40, Symbol.Diamond3, 3),
    ];

    /// <summary>Never won: what goods of the store and energy left over after a dungeon are worth.</summary>
    static readonly Award[] units =
    [
        new(320013, EGoodsType.Coin, 100, 0, Symbol.Coin, 3),
        new(320020, EGoodsType.Stone, 5, 0, Symbol.Stone, 3),
        new(320021, EGoodsType.Diamond, 1, 0, Symbol.Diamond, 3),
    ];

    /// <summary>The first spins of a new player are rich, and show all that can happen.</summary>
    static readonly int[] firstSpins =
    [
        360004, 360003, 360011, NearMiss, 360005, 360019, 360015, FirstAward, 360006, 360004, NearMiss, 360007,
    ];

    /// <summary>Symbols beside those that pay.</summary>
    static readonly Symbol[] company =
        [Symbol.Coin, Symbol.Stone, Symbol.Ap, Symbol.Diamond, Symbol.Coin2, Symbol.Key, Symbol.Coin3];

    const int Reels = 3;

    /// <summary>
    /// Awards without three equal symbols come in so many pictures, or the reels would look the same.
    /// </summary>
    const int Pictures = 6;
    const int IdStep = 100;

    /// <summary>An award as one picture of the reels.</summary>
    sealed record Face(int Id, Award Award, Symbol[] Symbols, int Weight);

    static IEnumerable<Face> MainFaces => main.SelectMany(Faces);

    static Face[] Faces(Award award)
    {
        if (award.Id == NearMiss)
            return [new(award.Id, award, [Symbol.Coin3, Symbol.Coin3, Symbol.Coin], award.Weight)];
        if (award.Count == Reels)
            return [new(award.Id, award, [award.Symbol, award.Symbol, award.Symbol], award.Weight)];
        int share = award.Weight / Pictures;
        int rest = award.Weight % Pictures;
        return [.. Enumerable.Range(0, Pictures).Select(number => new Face(
            award.Id + number * IdStep, award, Picture(award, number), number == 0 ? share + rest : share))];
    }

    /// <summary>The odd symbol wanders from reel to reel; a single one never stands beside a pair of others.</summary>
    static Symbol[] Picture(Award award, int number)
    {
        var others = company.Where(symbol => symbol != award.Symbol).ToArray();
        var odd = others[number % others.Length];
        var second = award.Count == 2 ? award.Symbol : others[(number + 2) % others.Length];
        Symbol[] symbols = [award.Symbol, second, second];
        symbols[1] = odd;
        int turn = number % Reels;
        return [.. symbols[turn..], .. symbols[..turn]];
    }

    public static IEnumerable<CasinoAwardConfig> Awards() => MainFaces
        .Concat(units.Concat(stonePit).Concat(gemCave).Concat(legend).SelectMany(Faces))
        .Select(face =>
        {
            // After two equal symbols the last reel takes its time. Nothing tells before whether it will be the third.
            bool isThrilling = face.Symbols[0] == face.Symbols[1];
            return new CasinoAwardConfig
            {
                ID = $"{face.Id}",
                AwardType = face.Award.Kind,
                Value = face.Award.Value,
                ItemTypes = face.Symbols,
                RollingTime = [1, 1, isThrilling ? 1.5f : 1],
                StopTime = [0.7f, 0.7f, isThrilling ? 1.2f : 0.7f],
                Stoptype = [0, 0, isThrilling ? 1 : 0],
            };
        });

    /// <summary>A spin costs one unit of energy.</summary>
    public static IEnumerable<CasinoPoolConfig> MainPool() => [Fill(new CasinoPoolConfig(), 300001, 1, MainFaces)];

    /// <summary>Costs diamonds.</summary>
    public static IEnumerable<LegendPoolConfig> LegendPool() =>
        [Fill(new LegendPoolConfig(), 300002, 15, legend.SelectMany(Faces))];

    public static IEnumerable<StoneDungConfig> StonePool() =>
        [Fill(new StoneDungConfig(), 300003, 1, stonePit.SelectMany(Faces))];

    public static IEnumerable<DiamondDungConfig> DiamondPool() =>
        [Fill(new DiamondDungConfig(), 300003, 1, gemCave.SelectMany(Faces))];

    static T Fill<T>(T pool, int id, int price, IEnumerable<Face> faces) where T : CasinoPoolConfig
    {
        pool.ID = $"{id}";
        pool.Consumvalue = price;
        pool.ContentId = [.. faces.Select(face => $"{face.Id}")];
        pool.Weight = [.. faces.Select(face => face.Weight)];
        return pool;
    }

    /// <summary>The first award's weight at each level of a bonus. There is only the plain one.</summary>
    public static IEnumerable<ApointConfig> Bonuses() =>
    [
        new ApointConfig
        {
            ContentId = $"{FirstAward}",
            Weight = [MainFaces.First().Weight],
            Apoint = [0],
            Value = [0],
        },
    ];

    public static IEnumerable<GuideConfig> FirstSpins() => firstSpins.Select((award, index) =>
        new GuideConfig { ID = index + 1, Type = 1, Result = $"{award}" });
}
