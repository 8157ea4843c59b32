using Marrowfel;

namespace Dev.Checks.Rules;

/// <summary>Tables whose rows serve several chapters, up to a threshold. The last one covers them all.</summary>
public sealed class IncomeRules : Rule
{
    const double SecondsOfDay = 86400;

    /// <summary>Cards, VIP level and a sponsor's break together.</summary>
    const double MostBonus = 3.5;

    public override void Check(Content content)
    {
        content.Table<IncomeConfig>("IncomeConfig.json")
            .Has([content.Chapters], row => row.level)
            .Rising(row => row.level)
            .Each(row => row.coin_value > 0 && row.dust_value >= 0 && row.stone_value >= 0)
            .Each(row => row.coin_value * SecondsOfDay * MostBonus < int.MaxValue);
        content.Table<LevelCoinDropConfig>("LevelCoinDropConfig.json")
            .Has([content.Chapters], row => row.Level)
            .Rising(row => row.Level)
            .Each(row => row.CoinDropMuti > 0);
        content.Table<ProfitAdConfig>("ProfitAdConfig.json").Rising(row => row.ad_level);
        // The badges of the exchange say so.
        content.Table<Alchemy>("Alchemy.json")
            .Has([content.Chapters], row => row.level)
            .Rising(row => row.level)
            .Each(row => Math.Abs(row.coin2 - 1.5 * row.coin1) <= 1)
            .Each(row => row.coin3 == 2 * row.coin1)
            .Each(row => row.coin4 == 3 * row.coin1);
    }
}
