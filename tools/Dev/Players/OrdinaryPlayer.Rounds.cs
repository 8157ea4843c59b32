using Brast.UI;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Players;

// The way round the pages: what is to be collected there, and what it is spent on.
partial class OrdinaryPlayer
{
    /// <summary>More than one visit ever needs.</summary>
    const int MostPresses = 60;

    /// <summary>Keys are kept for ten draws at once after the draws that promise a hero.</summary>
    const int PromisedDraws = 5;
    const int ManyKeys = 10;

    /// <summary>Diamonds that pay for so many keys.</summary>
    const int ManyDiamonds = 600;

    void GoRound()
    {
        nextRound = Game.Seconds + round;
        ClaimTasks();
        CollectIdleLoot();
        Recruit();
        FillTeam();
        if (Open(PanleType.role) is RolePanel heroes)
            Raise(heroes.SubRolePanle);
        if (Open(PanleType.fight) is EquipPanel gear)
            Raise(gear);
        if (Open(PanleType.shop) is BoxPanel boxes)
            OpenBoxes(boxes);
        if (!VisitDungeon())
            Open(PanleType.main);
    }

    TabPanel? Open(PanleType tab)
    {
        var tabs = Panel<GuidePanel>(Game.Get<GuideExecutor>());
        if (!TryPress(tabs.tabs[(int)tab].Button))
            return null;
        Wait(PageTime);
        return Stage.OpenTab();
    }

    /// <summary>The turret comes last: it is dearer, and heroes who have caught up with it can't rise.</summary>
    void Raise(SubRolePanle page) =>
        SpendOn([.. page.Items.Select(item => item.LevelUp.Button), page.upBtn.Button], static _ => { });

    void Raise(EquipPanel page) =>
        SpendOn([.. page.heroes.Select(_ => page.allUpBtn.Button)], seat => TryPress(page.heroes[seat].Button));

    /// <summary>One press for each in turn, as long as any of them costs something.</summary>
    void SpendOn(IButton[] buttons, Action<int> prepare)
    {
        bool hasSpent = true;
        for (int i = 0; i < MostPresses && hasSpent; i++)
        {
            hasSpent = false;
            for (int place = 0; place < buttons.Length; place++)
            {
                prepare(place);
                double before = Wealth();
                if (!buttons[place].IsInviting() || !TryPress(buttons[place]))
                    continue;
                Clear();
                hasSpent |= Wealth() < before;
            }
        }
    }

    double Wealth()
    {
        var balances = Game.Get<ProfitManager>();
        return balances.CoinProperty.Value.ToDouble() + balances.DustProperty.Value.ToDouble()
            + balances.StoneProperty.Value.ToDouble();
    }

    void OpenBoxes(BoxPanel page)
    {
        TryPress(page.scoreBoxBtn);
        Clear();
        var bag = Game.Get<BagManager>();
        for (int i = 0; i < page.cards.Length; i++)
            while (bag.GetBagItem((int)EDropItemType.WoodBox + i).number > 0 && TryPress(page.cards[i].Button))
            {
                Wait(PageTime);
                if (page.opening.IsRunning)
                    TryPress(page.opening.Ground);
                Clear();
            }
    }

    void CollectIdleLoot()
    {
        var loot = Panel<ScenePanel>(Game.Get<SceneExecutor>()).features.IdleLoot;
        if (loot.Mark.Active && TryPress(loot.Button))
            Wait(PageTime);
        Clear();
    }

    void Recruit()
    {
        var door = Panel<ScenePanel>(Game.Get<SceneExecutor>()).features.Recruiting;
        bool isRich = Game.Get<ProfitManager>().DiamondProperty.Value >= new BigNum(ManyDiamonds);
        if (!door.Mark.Active && !isRich || !TryPress(door.Button))
            return;
        Wait(PageTime);
        if (Game.Get<RolelLotteryExecutor>().GetPanel() is not RolelLotteryPanel gate)
            return;
        ClearTo(gate.Node);
        BuyKeys(gate);
        for (int i = 0; i < MostPresses && ChooseDraw(gate) is { } draw && TryPress(draw); i++)
        {
            Wait(PageTime);
            ClearTo(gate.Node);
        }
        TryPress(gate.closeBtn);
    }

    /// <summary>Whoever wants ten draws and lacks the keys is offered some.</summary>
    void BuyKeys(RolelLotteryPanel gate)
    {
        var balances = Game.Get<ProfitManager>();
        if (balances.KeyProperty.Value >= ManyKeys || balances.DiamondProperty.Value < new BigNum(ManyDiamonds))
            return;
        TryPress(gate.tenBut);
        Wait(PageTime);
        if (Game.Get<BatteryAdExecutor>().GetPanel() is not BatteryAdPanel offer)
            return;
        TryPress(offer.picker.allBtn);
        TryPress(offer.shopBtn);
        Wait(PageTime);
        ClearTo(gate.Node);
    }

    IButton? ChooseDraw(RolelLotteryPanel gate)
    {
        int keys = Game.Get<ProfitManager>().KeyProperty.Value;
        int drawn = Game.Get<BagManager>().bagSaveData.TypeofdrawForNumber.GetValueOrDefault(Typeofdraw.Singledraw);
        if (gate.oneBut.IsInviting() || keys > 0 && drawn < PromisedDraws)
            return gate.oneBut;
        return keys >= ManyKeys ? gate.tenBut : null;
    }

    /// <summary>Heroes join while a seat is free. The list shows the team first, then who else could join.</summary>
    void FillTeam()
    {
        var progress = Game.Get<SceneManager>().SceneSaveData;
        int team = progress.RoleExist.Count(id => id != SceneManager.NullRoleID);
        if (team == SceneManager.SeatCount || progress.RoleUnlock.Count <= team)
            return;
        if (!TryPress(Panel<CasinoPanel>(Game.Get<CasinoExecutor>()).arrangeBtn))
            return;
        Wait(PageTime);
        if (Game.Get<ArrangingExecutor>().GetPanel() is not ArrangingPanel formation)
            return;
        TryPress(formation.Node.All<RoleCell>(hidden: false)[team].Button);
        TryPress(formation.closeBtn);
        Wait(PageTime);
    }

    void ClaimTasks()
    {
        var door = Panel<ScenePanel>(Game.Get<SceneExecutor>()).features.Tasks;
        if (!door.Mark.Active || !TryPress(door.Button))
            return;
        Wait(PageTime);
        if (Game.Get<TaskExecutor>().GetPanel() is not TaskPanel page)
            return;
        ClearTo(page.Node);
        foreach (var period in new[] { page.DayBtn, page.WeelyBut })
        {
            TryPress(period.Button);
            for (int i = 0; i < MostPresses && Claimable(page) is { } button && TryPress(button); i++)
            {
                Wait(PageTime);
                ClearTo(page.Node);
            }
        }
        TryPress(page.CloseBut);
        Wait(PageTime);
    }

    /// <summary>A finished task, or a chest that shines.</summary>
    IButton? Claimable(TaskPanel page) =>
        Stage.Buttons(page.Node).Find(Eye.IsInviting)
        ?? page.chests.ctrl_Box.All<Milestone>().Find(chest => chest.Mark.Active)?.Button;
}
