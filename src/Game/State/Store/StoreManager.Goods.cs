using Brast;
using Host;
using Marrowfel.UI;

namespace Marrowfel;

// What the goods of the store hold.
partial class StoreManager
{
    const int MonthTurret = 102;
    const int PermanentTurret = 103;

    /// <summary>The card that brings a turret along; none for the first turret.</summary>
    public static PrivilegeType? CardWith(int turret) => turret switch
    {
        MonthTurret => PrivilegeType.Month,
        PermanentTurret => PrivilegeType.Permanent,
        _ => null,
    };

    /// <summary>A pack's diamonds, with its bonus.</summary>
    public static int DiamondsIn(Diamond pack) => (int)((1 + (decimal)pack.DiamondAdditional) * pack.Number);

    /// <summary>Grants what one of the goods of the store holds.</summary>
    /// <param name="Purchase">It was paid for with money.</param>
    public void Reward(string id, bool Purchase)
    {
        var goods = assetsManager.AllGoodsConfigPair[id];
        switch (goods.GoodsType)
        {
            case EGoodsType.Diamond:
                RewardDiamonds(goods, Purchase);
                break;
            case EGoodsType.promotion:
                RewardPromotion(id);
                break;
            case EGoodsType.prizeWheel:
                prizeWheelManager.Open();
                StoreSaveData.PrizeWheelBuyed = true;
                SaveData();
                break;
            case EGoodsType.costume:
                StoreSaveData.CostumeList.Add(id);
                SaveData();
                ThisScope.Need<SpecialsExecutor>().Invoke(SpecialsExecutor.MSG_Update, []);
                break;
            case EGoodsType.PeriodicGiftPack:
                RewardGiftPack(id);
                break;
            case EGoodsType.First:
                RewardFirstBuy(id);
                break;
            case EGoodsType.PrivilegeCard:
                RewardCard(id);
                break;
            case EGoodsType.UAV or EGoodsType.removeAD:
                Reward(goods.GoodsType, goods.Value, 1, NullString, AddData: false);
                break;
            case var kind when ItemOf(kind) is { } item:
                Reward(kind, (int)item, goods.Value, NullString, AddData: true);
                break;
            default:
                Log.Error($"The goods {id} of the kind {goods.GoodsType} hold nothing");
                break;
        }
    }

    static EDropItemType? ItemOf(EGoodsType kind) => kind switch
    {
        EGoodsType.Ap => EDropItemType.Ap,
        EGoodsType.Coin => EDropItemType.Coin,
        EGoodsType.Stone => EDropItemType.Stone,
        EGoodsType.Dust => EDropItemType.Dust,
        EGoodsType.Key => EDropItemType.Key,
        EGoodsType.Coin2 => EDropItemType.Coin2,
        EGoodsType.Coin3 => EDropItemType.Coin3,
        EGoodsType.Diamond2 => EDropItemType.Diamond2,
        EGoodsType.Diamond3 => EDropItemType.Diamond3,
        EGoodsType.Stone2 => EDropItemType.Stone2,
        EGoodsType.Stone3 => EDropItemType.Stone3,
        _ => null,
    };

    void RewardDiamonds(GoodsConfig goods, bool isPurchase)
    {
        var pack = assetsManager.diamonds.Find(row => row.goodsId == goods.ID);
        int amount = pack == null ? goods.Value : DiamondsIn(pack);
        RewardDiamonds(amount, EventManager.VL_store);
        if (!isPurchase)
            return;
        StoreSaveData.PurchaseDiamond += amount;
        SaveData();
    }

    void RewardDiamonds(int amount, string source) =>
        Reward(EGoodsType.Diamond, (int)EDropItemType.Diamond, amount, source, AddData: true);

    void RewardPromotion(string id)
    {
        if (!assetsManager.PromotionWithGoodsIdPair.TryGetValue(id, out var offer))
            return;
        if (!StoreSaveData.PromotionPair.TryGetValue(offer.gift_id, out var state))
            StoreSaveData.PromotionPair.Add(offer.gift_id, state = new PromotionData { Id = offer.gift_id });
        state.Buyed = true;
        SaveData();
        RewardAll(offer.EGoodsType, offer.Reward, offer.Number, EventManager.VL_gift_limittime);
        promotionExecutor.Invoke(PromotionExecutor.Msg_RefreshBtnState, []);
    }

    void RewardGiftPack(string id)
    {
        if (!assetsManager.CycleBuyForGoodIDPair.TryGetValue(id, out var pack))
            return;
        string source = pack.Type switch
        {
            CycleBuyType.Day => EventManager.VL_gift_daily,
            CycleBuyType.Week => EventManager.VL_gift_week,
            CycleBuyType.Month => EventManager.VL_gift_month,
            _ => NullString,
        };
        RewardAll(pack.EGoodsType, pack.SaleGoods, pack.Number, source);
        StoreSaveData.CycleBuyForNumber[pack.Id] = NumberCycleBuy(pack.Id) + 1;
        SaveData();
        awardesExecutor.Invoke(AwardesExecutor.Msg_GiftpackUpdate, []);
    }

    void RewardFirstBuy(string id)
    {
        if (assetsManager.firstBuys.Find(row => row.goodsId == id) is not { } pack)
            return;
        RewardAll(pack.EGoodsType, pack.SaleGoods, pack.Number, EventManager.VL_shop_first);
        StoreSaveData.firstBuyNumber++;
        SaveData();
        firstBuyExecutor.Invoke(FirstBuyExecutor.MSG_Close, []);
        sceneExecutor.Invoke(SceneExecutor.Msg_UpdateFirseBuyBtn, []);
    }

    void RewardCard(string id)
    {
        if (assetsManager.WeeklyConfigs.Find(row => row.goodsId == id) is not { } card)
            return;
        string source = SourceOf(card.Type);
        if (card.Diamond > 0)
            RewardDiamonds(card.Diamond, source);
        GetWeekly(card.Type);
        if (card.Type == PrivilegeType.Month)
            fortManager.UnLockFort(MonthTurret);
        if (card.Type == PrivilegeType.Permanent)
            fortManager.UnLockFort(PermanentTurret);
        awardesExecutor.Invoke(AwardesExecutor.Msg_PrivitegeUpdate, []);
        ThisScope.Need<WeeklyExecutor>().Invoke(WeeklyExecutor.Msg_RefreshView, []);
    }
}
