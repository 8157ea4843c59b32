using Marrowfel.UI;
using Utility;

namespace Marrowfel;

// The daily store, and how often each of the goods was had today.
partial class StoreManager
{
    static readonly StoreType[] sections =
        [StoreType.TreasureBox, StoreType.DaliySale, StoreType.DaliyChoiceness, StoreType.Skin];

    /// <summary>Draws the offers of the daily store anew.</summary>
    /// <param name="init">The day's first draw, which isn't counted.</param>
    public void UpdateDayItem(bool init)
    {
        StoreSaveData.dayItems = assetsManager.markets.ConvertAll(DrawOffer);
        if (!init)
            StoreSaveData.RefreshTimes++;
        SaveData();
    }

    /// <summary>The diamonds that the next fresh draw costs.</summary>
    public int StoreRefreshPrice => StoreSaveData.RefreshTimes == 0 ? 0 : DiamondPrice(StoreRefresh);

    /// <summary>The offers may be drawn anew today.</summary>
    public bool CanRefreshStore => StoreSaveData.RefreshTimes < StoreRefresh.TimesPerDay
        + (assetsManager.VipPair.GetValueOrDefault(StoreSaveData.vip)?.MarketRefresh ?? 0);

    GoodsConfig StoreRefresh => assetsManager.AllGoodsConfigPair["shop_market_1"];

    /// <summary>The player has seen today's offers.</summary>
    public void LookAtStore()
    {
        StoreSaveData.OpenDay = false;
        SaveData();
        sceneExecutor.Invoke(SceneExecutor.Msg_RedMarkWeekly, []);
    }

    /// <summary>Draws the offers anew, the first time of a day for nothing.</summary>
    /// <returns>False when that was all for today, or the player has too few diamonds.</returns>
    public bool RefreshStore()
    {
        int price = StoreRefreshPrice;
        if (!CanRefreshStore || !PayDiamonds(price, EventManager.VL_daily_store_refresh))
            return false;
        UpdateDayItem(init: false);
        return true;
    }

    /// <returns>False when it is sold, or the player has too few diamonds.</returns>
    public bool BuyOffer(DayItem offer)
    {
        if (offer.Purchase || !PayDiamonds(offer.Price, EventManager.VL_daily_store))
            return false;
        Deliver(offer);
        return true;
    }

    /// <summary>
    /// Gives an offer for a sponsor break. What the break was taken for is given, even if the store has new goods by now.
    /// </summary>
    public void WatchForOffer(DayItem offer, Action delivered)
    {
        if (offer.Purchase)
            return;
        ShowIncentiveVideo(isWatched =>
        {
            if (!isWatched || offer.Purchase)
                return;
            Deliver(offer);
            delivered();
        }, $"{EventManager.VL_ad_dailystore}{offer.SaleGoods}", null);
    }

    /// <summary>For each section of the store (its number) the goods that it shows today.</summary>
    public OrderedDictionary<int, List<string>> GetStoreShowList()
    {
        var shown = StoreSaveData.StoreShowList;
        if (shown.Count > 0)
            return shown;
        foreach (var section in sections)
        {
            List<string> goods =
            [
                .. assetsManager.AllGoodsConfigPair.Values
                    .Where(row => row.StoreType == section && MathUtils.Chance(row.GoodsLook))
                    .Select(row => row.ID),
            ];
            if (goods.Count > 0)
                shown.Add((int)section, goods);
        }
        SaveData();
        return shown;
    }

    /// <summary>Counts the use of goods today; adding 0 only asks.</summary>
    public int TOD_Goods(string id, int add)
    {
        int count = StoreSaveData.TOD_Goods.GetValueOrDefault(id) + add;
        if (add == 0)
            return count;
        StoreSaveData.TOD_Goods[id] = count;
        SaveData();
        return count;
    }

    /// <summary>Whether goods may still be had today.</summary>
    public bool OpenProfitAd(GoodsConfig goods) => TOD_Goods(goods.ID, 0) < goods.TimesPerDay;

    void Deliver(DayItem offer)
    {
        offer.Purchase = true;
        SaveData();
        RewardTogether(() =>
            Reward(offer.EGoodsType, offer.SaleGoods, offer.Number, EventManager.VL_daily_store, AddData: true));
        taskManager.SetTaskValve(TaskTypes.DailyStore, 1);
    }

    bool PayDiamonds(int price, string reason)
    {
        if (!profitManager.TakeDiamonds(price))
            return false;
        eventManager.ReportUse(EventManager.VL_diamond, reason, price);
        return true;
    }

    DayItem DrawOffer(Market row)
    {
        int drawn = MathUtils.GetRandomByWeight(row.Weight);
        var item = assetsManager.ItemPair[row.SaleGoods[drawn]];
        return new DayItem
        {
            Id = row.Id,
            Type = row.Type,
            SaleGoods = row.SaleGoods[drawn],
            EGoodsType = row.EGoodsType[drawn],
            Number = row.Number[drawn],
            Price = row.Price[drawn],
            Discount = row.Discount[drawn],
            icon = item.Icon,
            ItemSort = item.Sort,
        };
    }
}
