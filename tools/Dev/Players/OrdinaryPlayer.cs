using Brast.UI;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Players;

/// <summary>
/// Plays as people do: fires the turret, lets the reels roll, answers what pops up, and now and then goes round the
/// pages and spends what there is. A keen player does it all more often.
/// </summary>
sealed class OrdinaryPlayer(FastGame game, Random random, bool isKeen) : Player(game, random)
{
    const float PageTime = 0.5f;

    /// <summary>More than one visit ever needs.</summary>
    const int MostPresses = 60;

    /// <summary>Energy from which on a larger stake is played.</summary>
    const int Plenty = 150;

    readonly float round = isKeen ? 20 : 45;
    double nextRound;
    Node? lastPopup;
    int answers;

    public override float Pause => isKeen ? 0.35f : 0.8f;

    public override void Act()
    {
        if (Stage.Popups().FirstOrDefault() is { } popup)
        {
            Answer(popup);
            return;
        }
        answers = 0;
        if (Stage.OpenTab() != null)
            Open(PanleType.main);
        else if (Game.Seconds >= nextRound)
            GoRound();
        else
            Fight();
    }

    void Fight()
    {
        var battle = Panel<ScenePanel>(Game.Get<SceneExecutor>());
        TryPress(battle.fireBtn.Button);
        if (battle.mainTask.Claim.Active)
            TryPress(battle.mainTask.Button);
        if (battle.reopenBtn.Node.Shown && Game.Seconds >= nextRound - round / 2)
            TryPress(battle.reopenBtn);
        Spin(Panel<CasinoPanel>(Game.Get<CasinoExecutor>()));
    }

    void Spin(CasinoPanel machine)
    {
        var casino = Game.Get<CasinoManager>();
        int energy = Game.Get<ProfitManager>().ApProperty.Value;
        if (casino.CasinoAuto.Value || casino.CasinoPlaying.Value || energy == 0)
            return;
        string stake = energy >= Plenty ? "x5" : "x1";
        if (machine.rateText.Text == stake || !TryPress(machine.addBtn))
            TryPress(machine.autoBtn);
    }

    /// <summary>Mostly by a button; whoever finds none takes the back key.</summary>
    void Answer(Node popup)
    {
        answers = popup == lastPopup ? answers + 1 : 0;
        lastPopup = popup;
        var buttons = Stage.Buttons(popup);
        bool isShop = popup.All<PracticeCheckout>().Count > 0;
        if (buttons.Count == 0 || isShop || answers % 3 == 2)
            PressBack();
        else
            Press(Pick(buttons).Node);
    }

    void GoRound()
    {
        nextRound = Game.Seconds + round;
        ClaimTasks();
        FillTeam();
        if (Open(PanleType.role) is RolePanel heroes)
            foreach (var raise in heroes.Node.All<LevelButton>(hidden: false))
                Spend(raise.Button);
        if (Open(PanleType.fight) is EquipPanel gear)
            foreach (var hero in gear.heroes)
            {
                TryPress(hero.Button);
                Spend(gear.allUpBtn);
            }
        if (Open(PanleType.shop) is BoxPanel boxes)
            OpenBoxes(boxes);
        Open(PanleType.main);
        Recruit();
    }

    /// <summary>Goes on as long as it costs something and nothing else comes up.</summary>
    void Spend(IButton button)
    {
        for (int i = 0; i < MostPresses; i++)
        {
            double before = Wealth();
            if (!TryPress(button) || Wealth() >= before || Stage.Popups().Any())
                return;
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

    void Recruit()
    {
        var battle = Panel<ScenePanel>(Game.Get<SceneExecutor>());
        var balances = Game.Get<ProfitManager>();
        if (balances.KeyProperty.Value == 0 || !TryPress(battle.features.Recruiting.Button))
            return;
        Wait(PageTime);
        if (Game.Get<RolelLotteryExecutor>().GetPanel() is not RolelLotteryPanel gate)
            return;
        for (int i = 0; i < MostPresses && balances.KeyProperty.Value > 0; i++)
        {
            int keys = balances.KeyProperty.Value;
            TryPress(keys >= 10 ? gate.tenBut : gate.oneBut);
            Wait(PageTime);
            ClearTo(gate.Node);
        }
        TryPress(gate.closeBtn);
    }

    /// <summary>Heroes join while a seat is free.</summary>
    void FillTeam()
    {
        var progress = Game.Get<SceneManager>().SceneSaveData;
        int seat = progress.RoleExist.IndexOf(SceneManager.NullRoleID);
        if (seat >= 0 && progress.RoleUnlock.Find(id => !progress.RoleExist.Contains(id)) is { } hero)
            Game.Get<RoleDataManager>().AddRoleFormation(hero, seat, true);
    }

    void ClaimTasks()
    {
        var tasks = Game.Get<TaskManager>();
        foreach (var task in tasks.dayTaskConfigs.Concat(tasks.weekTaskConfigs).ToArray())
            tasks.ReceiveAward(task);
        foreach (var chest in tasks.dayList.Concat(tasks.weekList).ToArray())
            tasks.ReceiveActivevalue(chest);
        Clear();
    }

    void Clear() => ClearTo(null);

    void ClearTo(Node? page)
    {
        for (int i = 0; i < MostPresses && Stage.Popups().FirstOrDefault() is { } popup && popup != page; i++)
        {
            Answer(popup);
            Wait(PageTime);
        }
    }

    TabPanel? Open(PanleType tab)
    {
        var tabs = Panel<GuidePanel>(Game.Get<GuideExecutor>());
        if (!TryPress(tabs.tabs[(int)tab].Button))
            return null;
        Wait(PageTime);
        return Stage.OpenTab();
    }

    bool TryPress(IButton button)
    {
        if (!Stage.CanPress(button))
            return false;
        Press(button.Node);
        return true;
    }

    static T Panel<T>(UIExecutor executor) where T : UIPanel => (T)executor.GetPanel()!;
}
