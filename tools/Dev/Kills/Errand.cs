using Dev.Players;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Kills;

/// <summary>Does at once, and again and again, that in which the game is to be killed.</summary>
sealed partial class Errand(FastGame game, Random random) : Player(game, random)
{
    const float PageTime = 0.5f;

    /// <summary>One chance in so many, each time, that a fight is decided; until then it goes on as usual.</summary>
    const int Delay = 4;

    /// <summary>The scene that is wanted.</summary>
    public string Aim
    {
        get;
        set => (field, dungeonType, moment) = (value, TypeIn(value), value[(value.IndexOf(' ') + 1)..]);
    } = "";

    public override float Pause => 0.3f;

    bool IsFighting => Game.Get<SceneManager>().SceneState.Value == ESceneState.Fighting;

    /// <summary>Nothing else is to be done now; lessons, windows and reels need an ordinary player.</summary>
    public bool IsDue =>
        IsAstray || (IsForDungeon ? IsDungeonDue
            : Aim is Scenes.Drop or Scenes.Stage or Scenes.Boss ? IsFighting && Random.Next(Delay) == 0
            : Aim != Scenes.Start && Random.Next(Delay) > 0);

    public override void Act()
    {
        if (IsAstray)
            End(RunMoments.Fled);
        else if (IsForDungeon)
            VisitDungeon();
        else if (Aim is Scenes.Drop or Scenes.Stage or Scenes.Boss)
            Fell(SceneManager.TeamMonster);
        else if (Stage.Popups().Any() || Stage.OpenTab() != null)
            PressBack();
        else if (Aim == Scenes.Box)
            OpenBoxes();
        else if (Aim == Scenes.Purchase)
            Buy();
        else if (!Game.Get<CasinoManager>().CasinoWorking())
            Press(((CasinoPanel)Game.Get<CasinoExecutor>().GetPanel()!).casinoBtn.Node);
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
        var dailyStore = Game.Get<DailyStoreManager>();
        var trades = Game.Get<CoinTradeManager>();
        var balances = Game.Get<ProfitManager>();
        var goods = Game.Get<AssetsManager>().AllGoodsConfigPair.Values;
        Action[] purchases =
        [
            () => trades.Trade(Random.Next(1, 3)),
            () => trades.TradeFree(trades.Finish),
            () => dailyStore.Refresh(),
            () => dailyStore.Buy(Pick(store.StoreSaveData.dayItems)),
            () => new Recruitment(Game.Scope).Draw(Typeofdraw.Singledraw),
            () => Game.Get<PrizeWheelManager>().Spin(static (_, pay) => pay()),
            () => balances.BuyImmediately(),
            // Records know seconds only: twice in one would look like a present.
            () =>
            {
                if (balances.ShowOffline())
                    balances.CollectOffline();
            },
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
