using Brast;
using Host;
using Marrowfel.UI;

namespace Marrowfel;

// The ways into a dungeon: a run, or the pay of the last one without a fight.
partial class DuplicatesManager
{
    /// <summary>When new entries come, by the machine's clock.</summary>
    public TimeSpan TimeToNextDay => DuplicatesSaveData.DailyDT!.DateTime.AddDays(1) - App.Current.Clock.Now;

    public bool IsOpen(DuplicatesType type) => Stage >= GetInfo(type).isOpen;

    /// <summary>The player has come far enough to have this dungeon swept.</summary>
    public bool IsSweepOpen(DuplicatesType type) => IsOpen(type) && Stage >= GetInfo(type).MoopingUp;

    int Stage => ThisScope.Need<SceneManager>().Furthest;

    /// <summary>
    /// Pays an entry and begins its run; a sponsor break was taken before. The entry is used when the run first pays.
    /// </summary>
    /// <returns>False when the player can't enter; nothing was paid then.</returns>
    public bool Enter(DuplicatesType type)
    {
        var card = GetInfo(type);
        int price = card.Price;
        if (dungeonManager.DungeonFlag || !IsOpen(type) || IsDaily(type) && card.EntriesLeft == 0 || !CanPay(price))
            return false;
        if (!dungeonManager.LoadDungeon((EDungeonType)type))
            return false;
        Pay(price);
        card.isBattle = true;
        if (IsDaily(type))
            SetEnterType(type, accomplish: true);
        ThisScope.Need<DuplicatesBattleExecutor>().Show((EDungeonType)type);
        return true;
    }

    /// <summary>
    /// Uses an entry and pays what the last run brought, once a day. Who fled from a run may still come back for free.
    /// </summary>
    /// <returns>False when the player can't; nothing was paid then.</returns>
    public bool Sweep(DuplicatesType type)
    {
        var card = GetInfo(type);
        int price = card.SweepPrice;
        if (dungeonManager.DungeonFlag || !IsSweepOpen(type) || card.isSweep || card.EntriesLeft == 0 || !card.HasResult
            || !CanPay(price))
            return false;
        Pay(price);
        DuplicatesChange(type, isSweep: true);
        var (kind, item, task) = type switch
        {
            DuplicatesType.Gold => (EGoodsType.Coin, EDropItemType.Coin, TaskTypes.GoldDungeon),
            DuplicatesType.Diamond => (EGoodsType.Diamond, EDropItemType.Diamond, TaskTypes.DiamondDungeon),
            _ => (EGoodsType.Stone, EDropItemType.Stone, TaskTypes.StoneDungeon),
        };
        var store = ThisScope.Need<StoreManager>();
        store.RewardTogether(
            () => store.Reward(kind, (int)item, card.Sweep, null, AddData: true),
            DungeonManager.SignOf((EDungeonType)type));
        taskManager.SetTaskValve(task, 1);
        return true;
    }

    bool CanPay(int diamonds) => ThisScope.Need<ProfitManager>().HasDiamonds(diamonds);

    void Pay(int diamonds)
    {
        if (diamonds == 0)
            return;
        ThisScope.Need<ProfitManager>().TakeDiamonds(diamonds);
        ThisScope.Need<EventManager>().AddLevelBeginProfit(EProfitEventType.diamond, -diamonds);
    }
}
