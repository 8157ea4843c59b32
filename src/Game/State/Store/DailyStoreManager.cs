using Brast;
using Marrowfel.UI;

namespace Marrowfel;

/// <summary>Sells the offers of the day, each once, for diamonds or a sponsor break.</summary>
public sealed class DailyStoreManager : AbstractSystem
{
    AssetsManager assetsManager = null!;
    ProfitManager profitManager = null!;
    StoreManager storeManager = null!;

    StoreSaveData Record => storeManager.StoreSaveData;

    GoodsConfig Redraw => assetsManager.AllGoodsConfigPair["shop_market_1"];

    /// <summary>The diamonds that the next fresh draw costs; the first of a day is free.</summary>
    public int RefreshPrice => Record.RefreshTimes == 0 ? 0 : StoreManager.DiamondPrice(Redraw);

    /// <summary>The offers may be drawn anew today.</summary>
    public bool CanRefresh => Record.RefreshTimes < Redraw.TimesPerDay + (storeManager.Rank?.MarketRefresh ?? 0);

    protected override void OnInit()
    {
        assetsManager = ThisScope.Need<AssetsManager>();
        profitManager = ThisScope.Need<ProfitManager>();
        storeManager = ThisScope.Need<StoreManager>();
    }

    /// <summary>The player has seen today's offers.</summary>
    public void LookAt()
    {
        Record.OpenDay = false;
        storeManager.SaveData();
        ThisScope.Need<SceneExecutor>().Invoke(SceneExecutor.Msg_RedMarkWeekly, []);
    }

    /// <summary>Draws the offers anew.</summary>
    /// <returns>False when that was all for today, or the player has too few diamonds.</returns>
    public bool Refresh()
    {
        if (!CanRefresh || !profitManager.TakeDiamonds(RefreshPrice, EventManager.VL_daily_store_refresh))
            return false;
        storeManager.UpdateDayItem(init: false);
        return true;
    }

    /// <returns>False when it is sold, or the player has too few diamonds.</returns>
    public bool Buy(DayItem offer)
    {
        if (offer.Purchase || !profitManager.TakeDiamonds(offer.Price, EventManager.VL_daily_store))
            return false;
        Deliver(offer);
        return true;
    }

    /// <summary>
    /// Gives an offer for a sponsor break. What the break was taken for is given, even if the store has new goods by
    /// now.
    /// </summary>
    public void WatchFor(DayItem offer, Action delivered)
    {
        if (offer.Purchase)
            return;
        storeManager.ShowIncentiveVideo(isWatched =>
        {
            if (!isWatched || offer.Purchase)
                return;
            Deliver(offer);
            delivered();
        }, $"{EventManager.VL_ad_dailystore}{offer.SaleGoods}", null);
    }

    void Deliver(DayItem offer)
    {
        offer.Purchase = true;
        storeManager.SaveData();
        storeManager.RewardTogether(() => storeManager.Reward(
            offer.EGoodsType, offer.SaleGoods, offer.Number, EventManager.VL_daily_store, AddData: true));
        ThisScope.Need<TaskManager>().SetTaskValve(TaskTypes.DailyStore, 1);
    }
}
