using Marrowfel.UI;

namespace Marrowfel;

// Gift packs: those that come back every day, week or month, those of the ranks, and those that are sold once.
partial class StoreManager
{
    /// <summary>The pack that can be bought next of those that are sold once; null when all are.</summary>
    public FirstBuy? NextFirstBuy => assetsManager.firstBuys.ElementAtOrDefault(StoreSaveData.firstBuyNumber);

    /// <summary>How often a gift pack was bought in its day, week or month.</summary>
    public int NumberCycleBuy(int id) => StoreSaveData.CycleBuyForNumber.GetValueOrDefault(id);

    public int PacksLeft(CycleBuy pack) => Math.Max(0, pack.Times - NumberCycleBuy(pack.Id));

    /// <summary>Gives a gift pack for what it costs: nothing, a sponsor break, diamonds or money.</summary>
    /// <returns>False when none is left for now, or the player has too few diamonds.</returns>
    public bool TakeGiftPack(CycleBuy pack)
    {
        if (PacksLeft(pack) == 0)
            return false;
        var goods = assetsManager.AllGoodsConfigPair[pack.goodsId];
        switch (goods.CostType)
        {
            case ECostType.free:
                GrantGiftPack(goods);
                eventManager.OnEventVL_Array(EventManager.VL_counting, new()
                {
                    [EventManager.VL_target_key] = EventManager.VL_fashion_use,
                    [EventManager.VL_target_id] = EventManager.VL_free,
                    [EventManager.VL_flags] = EventManager.VL_shop,
                });
                return true;
            case ECostType.incentive:
                ShowIncentiveVideo(isWatched =>
                {
                    if (isWatched && PacksLeft(pack) > 0)
                        GrantGiftPack(goods);
                }, goods.ID, profitPair: null);
                return true;
            case ECostType.diamond:
                return BuyGiftPack(goods);
            case ECostType.purchase:
                BuyProductByID(goods.ID);
                return true;
            default:
                return false;
        }
    }

    public bool HasVipPack(int rank) => StoreSaveData.VipForDiscounts.ContainsKey(rank);

    /// <summary>Sells the pack of a rank, once.</summary>
    /// <returns>False when it is sold, the rank isn't reached, or the diamonds don't suffice.</returns>
    public bool BuyVipPack(int rank)
    {
        var row = assetsManager.VipPair[rank];
        if (HasVipPack(rank) || StoreSaveData.vip < rank || !profitManager.TakeDiamonds(row.DiscountPrice))
            return false;
        StoreSaveData.VipForDiscounts[rank] = true;
        SaveData();
        RewardTogether(() => RewardAll(row.EGoodsType, row.DiscountItem, row.Number, NullString));
        awardesExecutor.Invoke(AwardesExecutor.MSG_UpdatePagelist, []);
        return true;
    }

    /// <summary>A rank's discount pack waits.</summary>
    public bool VIPRed() => Enumerable.Range(1, StoreSaveData.vip).Any(rank => !HasVipPack(rank));

    /// <summary>A free gift pack waits.</summary>
    public bool NumberCycleRed() => assetsManager.CycleBuyForGoodIDPair.Values.Any(pack =>
        assetsManager.AllGoodsConfigPair[pack.goodsId].CostType == ECostType.free && PacksLeft(pack) > 0);

    bool BuyGiftPack(GoodsConfig goods)
    {
        int price = DiamondPrice(goods);
        if (!profitManager.TakeDiamonds(price))
            return false;
        ReportExchange(goods, GrantGiftPack(goods), price);
        return true;
    }

    string? GrantGiftPack(GoodsConfig goods) => RewardTogether(() => Reward(goods.ID, Purchase: false));
}
