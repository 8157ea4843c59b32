using Marrowfel;

namespace Dev.Simulation;

// What a day brings besides the fights.
partial class HabitPlayer
{
    /// <summary>Hours of idle income that are worth a sponsor's break.</summary>
    const double LongNight = 4;

    /// <summary>Free exchanges of coins that the player takes in a day, with the sponsor's breaks for them.</summary>
    int CoinTrades => !habits.TakesBreaks ? 1 : habits.IsKeen ? 3 : 2;

    void CollectIncome()
    {
        if (!balances.ShowOffline())
            return;
        var coins = balances.GetOfflineProfit(cumulate: false).coins;
        if (habits.TakesBreaks && balances.GetOfflineSeconds() > LongNight * 3600)
        {
            Watch(() => balances.CollectOfflineDouble(static () => { }));
            coins *= 2;
        }
        else
            balances.CollectOffline();
        Count.IdleCoins += coins.ToDouble();
    }

    void TakePresents()
    {
        if (balances.GetOfflineSeconds() >= balances.GetOfflineMax())
            CollectIncome();
        if (battle.IsOpen(Feature.Rewards))
            TakeWelfare();
        if (battle.IsOpen(Feature.Tasks))
            TradeCoins();
        if (battle.IsOpen(Feature.DailyStore))
            LookIntoStore();
        if (battle.IsOpen(Feature.Battery))
            TakeBattery();
        if (battle.IsOpen(Feature.Boosts) && habits.LeavesOut != Pursuit.Boosts)
            TakeBoosts();
        if (battle.Chapter.Value > 1 && balances.IsImmediatelyLeft)
            balances.BuyImmediately();
    }

    void TakeWelfare()
    {
        balances.SignIn();
        foreach (var card in store.StoreSaveData.Privilege.Keys.ToArray())
            store.ClaimCard(card);
        foreach (var pack in tables.CycleBuyPair.Values.SelectMany(static packs => packs))
            if (tables.AllGoodsConfigPair[pack.goodsId].CostType == ECostType.free)
                store.TakeGiftPack(pack);
        if (store.WheelRed())
            game.Get<PrizeWheelManager>().Spin(static (_, pay) => pay());
    }

    void TradeCoins()
    {
        var trades = game.Get<CoinTradeManager>();
        if (trades.Traded == 0)
            trades.TradeFree(trades.Finish);
        else if (trades.Traded < CoinTrades)
            Watch(() => trades.TradeFree(trades.Finish));
    }

    /// <summary>What the daily store gives for a break, and its offer of keys.</summary>
    void LookIntoStore()
    {
        var dailyStore = game.Get<DailyStoreManager>();
        var offers = store.StoreSaveData.dayItems;
        if (offers.Find(static offer => offer is { Type: not 1, Purchase: false }) is { } free)
            Watch(() => dailyStore.WatchFor(free, static () => { }));
        if (offers.Find(static offer => offer is { Type: 1, EGoodsType: EGoodsType.Key, Purchase: false }) is { } keys)
            dailyStore.Buy(keys);
    }

    void TakeBattery()
    {
        var goods = tables.AllGoodsConfigPair.Values.FirstOrDefault(static goods =>
            goods is { GoodsType: EGoodsType.battery, CostType: ECostType.incentive });
        if (goods != null && store.OpenProfitAd(goods))
            Watch(() => store.GetFree(goods, (int)EDropItemType.OneBattery));
    }

    /// <summary>One for coins and one for strength, whenever the last ones have run out.</summary>
    void TakeBoosts()
    {
        var boosts = game.Get<AdBuffManager>();
        foreach (int kind in new[] { 1, 2 })
            if (boosts.SecondsLeft(kind) == 0)
                Watch(() => boosts.EarnBuff(kind, static () => { }));
    }

    void ClaimTasks()
    {
        var main = game.Get<MainTaskManager>();
        for (int before = -1; before != main.MainTaskSaveData.taskIndex;)
        {
            before = main.MainTaskSaveData.taskIndex;
            main.GetAward();
        }
        var tasks = game.Get<TaskManager>();
        foreach (var task in tasks.dayTaskConfigs.Concat(tasks.weekTaskConfigs).ToArray())
            tasks.ReceiveAward(task);
        foreach (var chest in tasks.dayList.Concat(tasks.weekList).ToArray())
            tasks.ReceiveActivevalue(chest);
    }

    /// <summary>Boxes, gifts, and the rewards for boxes and for the album.</summary>
    void OpenBag()
    {
        if (battle.IsOpen(Feature.Boxes))
            for (int box = (int)EDropItemType.WoodBox; box <= (int)EDropItemType.DiamondBox; box++)
                while (bag.OpenBoxes(bag.GetBagItem(box)).Length > 0)
                {
                }
        bag.GainPointBox();
        foreach (var gift in bag.bagSaveData.BagItems.GetValueOrDefault(ItemSort.Gift, []).ToArray())
            if (!bag.OpenGifts(gift.id, gift.number))
                bag.OpenChoice(gift.id, choice: 0, gift.number);
        foreach (string id in battle.SceneSaveData.RoleUnlock.ToArray())
            while (bag.GetIntegral(id))
            {
            }
        bag.GetIntegralReward(0);
    }
}
