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

    /// <summary>One chance in so many, each time, to flee from a dungeon.</summary>
    const int Courage = 60;

    readonly bool isRun = Enum.TryParse<EDungeonType>(aim, out _);

    public override float Pause => 0.3f;

    /// <summary>The player leaves the running dungeon.</summary>
    public bool HasFled { get; set; }

    /// <summary>Nothing else is to be done now; a fight needs an ordinary player.</summary>
    public bool IsDue =>
        isRun ? !Game.Get<DungeonManager>().DungeonFlag || Random.Next(Courage) == 0
        : aim is Scenes.Spin or Scenes.Box or Scenes.Purchase && Random.Next(3) > 0;

    public override void Act()
    {
        if (Stage.Popups().Any() || Stage.OpenTab() != null)
            PressBack();
        else if (isRun)
            VisitDungeon(Enum.Parse<EDungeonType>(aim));
        else if (aim == Scenes.Box)
            OpenBoxes();
        else if (aim == Scenes.Purchase)
            Buy();
        else if (!Game.Get<CasinoManager>().CasinoWorking())
            Press(((CasinoPanel)Game.Get<CasinoExecutor>().GetPanel()!).casinoBtn.Node);
    }

    void VisitDungeon(EDungeonType type)
    {
        var dungeon = Game.Get<DungeonManager>();
        if (!dungeon.DungeonFlag)
        {
            Game.Get<DuplicatesManager>().Enter((DuplicatesType)type);
            return;
        }
        HasFled = true;
        dungeon.Flee();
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
