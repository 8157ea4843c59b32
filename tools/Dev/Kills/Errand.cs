using Brast;
using Brast.UI;
using Dev.Players;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Kills;

/// <summary>Does at once, and again and again, that in which the game is to be killed.</summary>
sealed class Errand(FastGame game, Random random, string aim) : Player(game, random)
{
    const float PageTime = 0.5f;

    /// <summary>One chance in so many, each time, that a fight is decided; until then it goes on as usual.</summary>
    const int Delay = 4;

    readonly EDungeonType dungeonType =
        Enum.TryParse<EDungeonType>(aim.Split(' ')[0], out var type) ? type : EDungeonType.Normal;
    readonly string moment = aim[(aim.IndexOf(' ') + 1)..];

    public override float Pause => 0.3f;

    /// <summary>The player leaves the running dungeon.</summary>
    public bool HasFled { get; set; }

    DungeonManager Dungeon => Game.Get<DungeonManager>();

    bool IsFighting => Game.Get<SceneManager>().SceneState.Value == ESceneState.Fighting;

    /// <summary>Nothing else is to be done now; windows and reels need an ordinary player.</summary>
    public bool IsDue =>
        dungeonType != EDungeonType.Normal && !Dungeon.DungeonFlag ? !Stage.Popups().Any()
        : dungeonType != EDungeonType.Normal || aim is Scenes.Drop or Scenes.Stage or Scenes.Boss
            ? IsFighting && Random.Next(Delay) == 0
        : aim != Scenes.Start && Random.Next(3) > 0;

    public override void Act()
    {
        if (dungeonType != EDungeonType.Normal)
            VisitDungeon();
        else if (Dungeon.DungeonFlag)
            Dungeon.Flee();
        else if (aim is Scenes.Drop or Scenes.Stage or Scenes.Boss)
            Fell(SceneManager.TeamMonster);
        else if (Stage.Popups().Any() || Stage.OpenTab() != null)
            PressBack();
        else if (aim == Scenes.Box)
            OpenBoxes();
        else if (aim == Scenes.Purchase)
            Buy();
        else if (!Game.Get<CasinoManager>().CasinoWorking())
            Press(((CasinoPanel)Game.Get<CasinoExecutor>().GetPanel()!).casinoBtn.Node);
    }

    void VisitDungeon()
    {
        if (Dungeon.DungeonFlag)
        {
            Decide();
            return;
        }
        // Who has climbed the whole tower finds it closed.
        if (dungeonType == EDungeonType.Tower)
            Game.Get<DuplicatesManager>().SetTowerTier(
                Random.Next(Game.Get<AssetsManager>().TowerDungeonConfigs.Count - 1));
        // Tomorrow there are new entries.
        if (!Game.Get<DuplicatesManager>().Enter((DuplicatesType)dungeonType))
            Game.Sleep(TimeSpan.FromDays(1));
    }

    /// <summary>Ends the fight as it must end; half of the runs have earned something before.</summary>
    void Decide()
    {
        if (moment is RunMoments.Enter or RunMoments.Fight)
            return;
        bool wantsWindow = moment is RunMoments.Window or RunMoments.Closed;
        if (dungeonType == EDungeonType.Gold && (wantsWindow || Random.Next(2) == 0))
            Dungeon.DamageAmount.Value = Pick(Dungeon.GoldDungeon.damage_section) + 1;
        else if (dungeonType != EDungeonType.Gold && Dungeon.Level.Value == 0 && (wantsWindow || Random.Next(2) == 0))
        {
            Fell(SceneManager.TeamMonster);
            return;
        }
        string[] ends = [RunMoments.Won, RunMoments.TimedOut, RunMoments.Lost, RunMoments.Fled];
        if (wantsWindow)
            ends = [.. ends.Where(one => RunMoments.Of(dungeonType).Contains($"{dungeonType} {one}"))];
        string end = wantsWindow ? Pick(ends) : moment;
        switch (end)
        {
            case RunMoments.Fled:
                HasFled = true;
                Dungeon.Flee();
                break;
            case RunMoments.TimedOut:
                Dungeon.Timmer.Value = 0;
                break;
            case RunMoments.Lost:
                Fell(SceneManager.TeamPlayer);
                break;
            case RunMoments.Won:
                Dungeon.Level.Value = Dungeon.LevelMax.Value - 1;
                Fell(SceneManager.TeamMonster);
                break;
            default:
                Fell(SceneManager.TeamMonster);
                break;
        }
    }

    void Fell(int team)
    {
        foreach (var unit in Game.Get<SceneManager>().HeroUnits.Values.Where(unit => unit.TeamID == team).ToList())
            unit.ForceDie();
    }

    void OpenBoxes()
    {
        var bag = Game.Get<BagManager>();
        bag.OpenBoxes(bag.GetBagItem(Random.Next((int)EDropItemType.WoodBox, (int)EDropItemType.DiamondBox + 1)));
    }

    /// <summary>Whatever there is, for money, diamonds and keys.</summary>
    void Buy()
    {
        var store = Game.Get<StoreManager>();
        var balances = Game.Get<ProfitManager>();
        var goods = Game.Get<AssetsManager>().AllGoodsConfigPair.Values;
        Action[] purchases =
        [
            () => store.TradeCoins(Random.Next(1, 3)),
            () => store.TradeCoinsFree(store.FinishCoinTrade),
            () => store.RefreshStore(),
            () => store.BuyOffer(Pick(store.StoreSaveData.dayItems)),
            () => store.Recruit(Typeofdraw.Singledraw),
            () => store.SpinWheel(static (_, pay) => pay()),
            () => balances.BuyImmediately(),
            balances.CollectOffline,
            () => balances.SignIn(),
            () => PayMoney(Pick([.. goods.Where(row => row.CostType == ECostType.purchase)])),
        ];
        Pick(purchases)();
    }

    void PayMoney(GoodsConfig goods)
    {
        Game.Get<StoreManager>().BuyProductByID(goods.ID);
        Wait(PageTime);
        if (Stage.Root.All<PracticeCheckout>().FirstOrDefault() is not { } checkout)
            return;
        Press(checkout.buyBtn.Node);
        if (!checkout.Node.IsGone)
            Press(checkout.cancelBtn.Node);
    }
}
