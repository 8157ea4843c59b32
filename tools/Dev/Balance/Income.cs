using Marrowfel;
using static Dev.Balance.Growth;

namespace Dev.Balance;

/// <summary>What the player gets without a fight. All of it grows with the chapter's coin factor.</summary>
static class Income
{
    /// <summary>
    /// Per second. A night buys about six hero levels on the first day, two after a week and one after a month.
    /// </summary>
    public static IEnumerable<IncomeConfig> Idle() => Thresholds.Select(chapter => new IncomeConfig
    {
        level = chapter,
        coin_value = (float)Figures(0.75 * CoinFactor(chapter), 4),
        dust_value = (float)Figures(0.004 * (1 + 0.02 * (chapter - 1)), 4),
        stone_value = (float)Figures(0.010 + 0.00025 * chapter, 4),
    });

    /// <summary>The coin exchange; luck turns its first amount into one of the others.</summary>
    public static IEnumerable<Alchemy> Exchange() => Thresholds.Select(chapter =>
    {
        // An even number, so that half as much again is whole.
        int coins = 2 * (int)Figures(125 * CoinFactor(chapter), 3);
        return new Alchemy
        {
            level = chapter,
            coin1 = coins,
            coin2 = coins * 3 / 2,
            coin3 = coins * 2,
            coin4 = coins * 3,
        };
    });

    /// <summary>What awards in coins are multiplied by: slot machine, boxes, dungeons.</summary>
    public static IEnumerable<LevelCoinDropConfig> CoinFactors() => Thresholds.Select(chapter =>
        new LevelCoinDropConfig { Level = chapter, CoinDropMuti = (float)CoinFactor(chapter) });

    /// <summary>Nothing pays by this table any more, but its readers want a row.</summary>
    public static IEnumerable<ProfitAdConfig> Sponsor() =>
        [new ProfitAdConfig { ad_level = Chapters * StagesPerChapter, coin_ad_value = 250, dimone_diamond_value = 10 }];
}
