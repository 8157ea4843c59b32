using Marrowfel;

namespace Dev.Simulation;

// The practice money: first what lasts, then packs.
partial class HabitPlayer
{
    /// <summary>The starter pack is offered from here on.</summary>
    public const int StarterStage = 30;

    const string Drone = "shop_uav_1";

    void Shop()
    {
        if (battle.Level.Value >= StarterStage && store.NextFirstBuy is { } starter)
            Buy(starter.goodsId);
        if (battle.IsOpen(Feature.Drone) && !heroes.HasPet)
            Buy(Drone);
        BuyCard(PrivilegeType.Month);
        if (heroes.HasPet)
            BuyCard(PrivilegeType.Permanent);
        if (!store.StoreSaveData.Privilege.ContainsKey(PrivilegeType.Permanent))
            return;
        store.EndPromotions();
        foreach (var offer in store.OpenPromotions.ToArray())
            Buy(tables.PromotionConfigPair[offer.Id].goodsId);
    }

    void BuyCard(PrivilegeType kind)
    {
        if (store.StoreSaveData.Privilege.ContainsKey(kind)
            || !Buy(tables.WeeklyConfigs.First(card => card.Type == kind).goodsId))
            return;
        foreach (int id in turret.fortSaveData.fortIDs)
            if (StoreManager.CardWith(id) == kind)
                turret.UserFort(id);
    }

    bool Buy(string goods)
    {
        int before = store.StoreSaveData.PurchaseCount;
        if (store.GetProduct(goods) is { } product && product.Price <= game.Get<PracticePurse>().Content)
            store.BuyProductByID(goods);
        return store.StoreSaveData.PurchaseCount > before;
    }
}
