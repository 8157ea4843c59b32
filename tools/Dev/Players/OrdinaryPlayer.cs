using Brast.UI;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Players;

/// <summary>
/// Plays as people do: follows the lessons, fires the turret, lets the reels roll, answers what pops up, and now and
/// then goes round the pages and spends what there is. A keen player does it all more often.
/// </summary>
sealed partial class OrdinaryPlayer(FastGame game, Random random, bool isKeen) : Player(game, random)
{
    const float PageTime = 0.5f;

    /// <summary>Seconds to read what the guide says.</summary>
    const float ReadingTime = 1.5f;

    /// <summary>Seconds of popups in a row, after which they must be a dead end.</summary>
    const double LongestPopups = 60;

    /// <summary>Energy from which on the larger stakes are played.</summary>
    const int Much = 120;
    const int Plenty = 400;

    /// <summary>Whoever was beaten doesn't save it.</summary>
    const int Little = 20;

    /// <summary>A beaten team tries again when it has grown by this much, or when the player loses patience.</summary>
    const float WorthATry = 1.06f;
    const double Patience = 90;

    /// <summary>Seconds between two shots by hand, on average.</summary>
    readonly float shotTime = isKeen ? 2 : 4;

    /// <summary>Seconds between two rounds through the pages.</summary>
    readonly float round = isKeen ? 20 : 45;

    double nextRound;
    double nextStake;
    bool isBeaten;
    double beatenAt;
    float beatenPower;
    Node? lastPopup;
    double lastFree;
    int answers;
    bool hasDeclined;

    public override float Pause => isKeen ? 0.35f : 0.8f;

    public override void Act()
    {
        if (Stage.Popups().FirstOrDefault() is { } popup)
        {
            Answer(popup);
            return;
        }
        lastFree = Game.Seconds;
        if (Game.Get<DungeonManager>().DungeonFlag)
            FightInDungeon();
        else if (Stage.OpenTab() != null)
            Open(PanleType.main);
        else if (Game.Seconds >= nextRound)
            GoRound();
        else
            Fight();
    }

    void Fight()
    {
        var battle = Panel<ScenePanel>(Game.Get<SceneExecutor>());
        // Nobody else fights before the first hero comes.
        bool isAlone = !Game.Get<TutorialManager>().TutorialSaveData.RoleShow;
        if (isAlone || Random.NextSingle() < Pause / shotTime)
            TryPress(battle.fireBtn.Button);
        if (battle.mainTask.Claim.Active)
            TryPress(battle.mainTask.Button);
        TryAgain(battle.reopenBtn);
        Spin(Panel<CasinoPanel>(Game.Get<CasinoExecutor>()));
    }

    /// <summary>Whoever has lost looks first for ways to become stronger.</summary>
    void TryAgain(IButton challenge)
    {
        float power = Game.Get<RoleDataManager>().GetAllScore();
        bool isAtCamp = Game.Get<SceneManager>().SceneSaveData.reopen;
        if (isAtCamp && !isBeaten)
        {
            beatenAt = nextRound = Game.Seconds;
            beatenPower = power;
        }
        isBeaten = isAtCamp;
        if (!isAtCamp || power <= beatenPower * WorthATry && Game.Seconds <= beatenAt + Patience)
            return;
        UseBattery();
        TryPress(challenge);
    }

    /// <summary>They are kept for fights that were lost before.</summary>
    void UseBattery()
    {
        var door = Panel<ScenePanel>(Game.Get<SceneExecutor>()).features.Battery;
        if (!door.Mark.Active || !TryPress(door.Button))
            return;
        Wait(PageTime);
        if (Game.Get<BatteryExecutor>().GetPanel() is not BatteryPanel page)
            return;
        if (Array.Find(page.batteryItems, static row => row.userBtn.IsInviting()) is { } charged)
            TryPress(charged.userBtn);
        Wait(PageTime);
        TryPress(page.closeBtn);
        Wait(PageTime);
    }

    /// <summary>The reels roll by themselves; they are stopped only for a better stake.</summary>
    void Spin(CasinoPanel machine)
    {
        if (machine.vipCloseBtn.Node.Shown)
        {
            SpinLegend(machine);
            return;
        }
        var casino = Game.Get<CasinoManager>();
        int energy = Game.Get<ProfitManager>().ApProperty.Value;
        string stake = energy >= Plenty ? "x10" : energy >= (isBeaten ? Little : Much) ? "x5" : "x1";
        bool isRight = machine.rateText.Text == stake;
        if (casino.CasinoAuto.Value)
        {
            if (!isRight && Game.Seconds >= nextStake)
                TryPress(machine.autoBtn);
        }
        else if (!casino.CasinoPlaying.Value && !isRight)
            TryPress(machine.addBtn);
        else if (!casino.CasinoPlaying.Value && energy > 0)
        {
            nextStake = Game.Seconds + round;
            TryPress(machine.autoBtn);
        }
    }

    /// <summary>The first spin is free. Keen players keep their diamonds for keys, others spend them all.</summary>
    void SpinLegend(CasinoPanel machine)
    {
        var casino = Game.Get<CasinoManager>();
        var balances = Game.Get<ProfitManager>();
        var price = new BigNum(casino.GetLegendPoolData().Consumvalue);
        bool isWorthIt = balances.ProfitSaveData.CasinoFree || !isKeen && balances.DiamondProperty.Value >= price;
        if (casino.CasinoAuto.Value)
        {
            if (!isWorthIt)
                TryPress(machine.autoBtn);
        }
        else if (!casino.CasinoPlaying.Value && isWorthIt)
            TryPress(machine.casinoBtn);
        else if (!casino.CasinoPlaying.Value)
            LeaveLegend(machine);
    }

    /// <summary>The question whether to leave invites to stay.</summary>
    void LeaveLegend(CasinoPanel machine)
    {
        TryPress(machine.vipCloseBtn);
        Wait(PageTime);
        if (Game.Get<CasinoCloseExecutor>().GetPanel() is CasinoClosePanel question)
            TryPress(question.okBtn);
    }

    void Answer(Node popup)
    {
        if (popup != lastPopup)
        {
            lastPopup = popup;
            answers = 0;
        }
        answers++;
        if (Game.Seconds > lastFree + LongestPopups)
        {
            Game.Faults.Add($"no way out of {popup.Name}");
            lastFree = Game.Seconds;
        }
        if (popup.Get<TutorialPanel>() is { } lesson)
            Follow(lesson);
        else if (popup.Get<PracticeCheckout>() is { } till)
            Decide(till);
        else if (popup.Get<SponsorBreak>() == null)
            Choose(popup);
    }

    void Follow(TutorialPanel lesson)
    {
        if (lesson.Target is { } target)
        {
            Press(target);
            return;
        }
        Wait(ReadingTime);
        TryPress(lesson.panelBtn);
    }

    /// <summary>Buys what the purse can pay. What is too dear isn't looked at any longer.</summary>
    void Decide(PracticeCheckout till)
    {
        hasDeclined = !till.buyBtn.IsInviting();
        TryPress(hasDeclined ? till.cancelBtn : till.buyBtn);
    }

    /// <summary>What brings something, else anything; whoever finds nothing takes the back key.</summary>
    void Choose(Node popup)
    {
        var buttons = Stage.Buttons(popup);
        var inviting = buttons.FindAll(Eye.IsInviting);
        bool isDone = hasDeclined;
        hasDeclined = false;
        if (buttons.Count == 0 || isDone || answers % 3 == 0)
            PressBack();
        else
            Press(Pick(inviting.Count > 0 ? inviting : buttons).Node);
    }

    void Clear() => ClearTo(null);

    void ClearTo(Node? page)
    {
        for (int i = 0; i < MostPresses && Stage.Popups().FirstOrDefault() is { } popup && popup != page; i++)
        {
            Answer(popup);
            Wait(PageTime);
        }
        lastFree = Game.Seconds;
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
