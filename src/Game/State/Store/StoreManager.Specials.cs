namespace Marrowfel;

// Boxes by the piece, and costumes.
partial class StoreManager
{
    /// <summary>The kind of box that goods hold; each kind of price has its own.</summary>
    public static EDropItemType BoxIn(GoodsConfig goods) =>
        goods.CostType == ECostType.key ? EDropItemType.GoldBox : EDropItemType.DiamondBox;

    public bool CanBuyBoxes(GoodsConfig goods) => goods.CostType == ECostType.key
        ? profitManager.KeyProperty.Value >= DiamondPrice(goods)
        : profitManager.HasDiamonds(DiamondPrice(goods));

    /// <summary>Sells treasure boxes for keys or for diamonds.</summary>
    /// <returns>False when the player has too few.</returns>
    public bool BuyBoxes(GoodsConfig goods)
    {
        int price = DiamondPrice(goods);
        bool isPaid = goods.CostType == ECostType.key
            ? PayKeys(price)
            : profitManager.TakeDiamonds(price, EventManager.VL_store);
        if (!isPaid)
            return false;
        RewardTogether(() =>
            Reward(EGoodsType.Box, (int)BoxIn(goods), goods.Value, EventManager.VL_store, AddData: true));
        return true;
    }

    public bool HasCostume(string id) => StoreSaveData.CostumeList.Contains(id);

    /// <summary>How often a costume can still be won today, and whether the next time costs a sponsor break.</summary>
    public (int Left, bool IsForBreak) CostumeTries(string id)
    {
        string[] tries = assetsManager.skintimeConfigs[id].CostType;
        int used = TOD_Goods(id, 0);
        bool isForBreak = used < tries.Length && !tries[used].StartsWith($"{(int)ECostType.free}{Common.PoolSplit}");
        return (Math.Max(0, tries.Length - used), isForBreak);
    }

    /// <summary>Gives a costume for nothing or for a sponsor break.</summary>
    public void TryCostume(string id, Action given)
    {
        var (left, isForBreak) = CostumeTries(id);
        if (left == 0 || HasCostume(id))
            return;
        if (isForBreak)
            ShowIncentiveVideo(End, id, profitPair: null);
        else
            End(isWatched: true);

        void End(bool isWatched)
        {
            if (!isWatched || HasCostume(id))
                return;
            TOD_Goods(id, 1);
            Reward(id, Purchase: false);
            given();
        }
    }

    bool PayKeys(int price)
    {
        if (profitManager.KeyProperty.Value < price)
            return false;
        profitManager.KeyProperty.Value -= price;
        eventManager.ReportUse(EventManager.VL_summon, EventManager.VL_store, price);
        eventManager.OnEventAttribution(EventManager.Attribution_StoreBox1, unique: true);
        return true;
    }
}
