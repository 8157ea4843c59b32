using Brast;
using Utility;

namespace Marrowfel;

// The coin exchange: once a day for nothing, twice for a sponsor break, then for diamonds.
partial class StoreManager
{
    /// <summary>Exchanges of a day that cost no diamonds.</summary>
    public const int FreeCoinTrades = 3;

    const int CoinTrades = 13;

    static readonly string[] luckWeights = ["21", "22", "23", "24"];
    static readonly float[] luckFactors = [1, 1.5f, 2, 3];

    public int MostCoinTrades =>
        CoinTrades + (assetsManager.VipPair.GetValueOrDefault(StoreSaveData.vip)?.CoinsPurchased ?? 0);

    public int CoinTradesLeft => Math.Max(0, MostCoinTrades - StoreSaveData.AlchemyNumber);

    /// <summary>The diamonds that one exchange costs.</summary>
    public int CoinTradePrice => (int)assetsManager.ConstantConfigPair["25"].value;

    /// <summary>The coins of an exchange without luck.</summary>
    public BigNum CoinTradeWorth => new(casinoManager.GetCurrentAlchemy().coin1);

    /// <summary>Exchanges once for nothing or for a sponsor break.</summary>
    /// <param name="traded">Isn't called when the break was left.</param>
    public void TradeCoinsFree(Action<CoinTrade> traded)
    {
        if (StoreSaveData.AlchemyNumber == 0)
        {
            traded(TradeCoins(1, EventManager.VL_free));
            return;
        }
        if (StoreSaveData.AlchemyNumber >= FreeCoinTrades)
            return;
        ShowIncentiveVideo(isWatched =>
        {
            // A break that ended after midnight has earned the first exchange of the new day.
            if (isWatched && StoreSaveData.AlchemyNumber < FreeCoinTrades)
                traded(TradeCoins(1, EventManager.VL_ad));
        }, EventManager.VL_exchange_coin, null);
    }

    /// <summary>Exchanges diamonds for coins, with the same luck for all of them.</summary>
    /// <returns>Null when there are too few diamonds or exchanges.</returns>
    public CoinTrade? TradeCoins(int number)
    {
        int cost = number * CoinTradePrice;
        if (number < 1 || number > CoinTradesLeft || !PayDiamonds(cost, EventManager.VL_exchange_coin))
            return null;
        return TradeCoins(number, EventManager.VL_exchange);
    }

    /// <summary>The coins arrive when they have been counted before the player's eyes.</summary>
    public void FinishCoinTrade(CoinTrade trade)
    {
        trade.Pay();
        rewardExecutor.Show([new(EGoodsType.Coin, (int)EDropItemType.Coin, trade.Coins, null, trade.Luck, 0)]);
    }

    CoinTrade TradeCoins(int number, string source)
    {
        var row = casinoManager.GetCurrentAlchemy();
        int[] worth = [row.coin1, row.coin2, row.coin3, row.coin4];
        int luck = MathUtils.GetRandomByWeight(
            [.. luckWeights.Select(id => (int)assetsManager.ConstantConfigPair[id].value)]);
        var coins = new BigNum((double)worth[luck] * number, 0);
        StoreSaveData.AlchemyNumber += number;
        SaveData();
        var pay = ThisScope.Need<PendingGrants>()
            .Promise(EGoodsType.Coin, (int)EDropItemType.Coin, coins, source);
        taskManager.SetTaskValve(TaskTypes.CoinExchange, number);
        return new CoinTrade(coins, luckFactors[luck], pay);
    }
}
