using Marrowfel;

namespace Dev.Simulation;

/// <summary>
/// Somebody who plays by habit: sits down a few times a day, fights, spins, and spends all at once. Lives on the game's
/// own tables; only fights and decisions are simpler than in the game.
/// </summary>
sealed partial class Player
{
    const double Minute = 1 / 60.0;
    const double Second = 1 / 3600.0;

    /// <summary>How often a player looks after the team between fights.</summary>
    const double CareEvery = 20 * Second;

    readonly AssetsManager tables;
    readonly Habits habits;
    readonly Stages stages;
    readonly double extra;
    double nextCare;

    /// <param name="extra">Makes all teams stronger or weaker, to see what a change would do.</param>
    public Player(AssetsManager tables, Habits habits, double extra = 1)
    {
        this.tables = tables;
        this.habits = habits;
        this.extra = extra;
        stages = new Stages(tables);
        Album = new Album(tables);
        Team = new Team(tables, Album);
        Album.Meet(int.Parse(tables.SpecialConfigPair["10"].UnlockID));
        Team.Gather();
    }

    public Purse Purse { get; } = new();
    public Album Album { get; }
    public Team Team { get; }
    public Counts Count { get; } = new();

    /// <summary>The stage that comes next, counted from 0.</summary>
    public int Stage { get; private set; }

    /// <summary>Hours since the game was installed.</summary>
    public double Clock { get; private set; }

    /// <summary>Hours in front of the game.</summary>
    public double Played { get; private set; }

    public int Chapter => stages.Chapter(Stage).chapter;

    public void Sit(double start)
    {
        if (habits.StaysOpen && Clock < start && Stage > 0)
            LeaveAlone(start);
        Clock = Math.Max(Clock, start);
        double end = Clock + habits.Minutes * Minute;
        int chapter = Chapter;
        TakeIncome();
        Care();
        LeaveCamp();
        while (Clock < end)
        {
            UseBattery();
            FightOnce();
            TakeErrands();
            if (Clock >= nextCare)
                Care();
            if (Clock - lastIncome > LongestIncome)
                TakeIncome();
        }
        Count.Session(hasNewChapter: Chapter > chapter);
    }

    /// <summary>Takes what is offered, and spends it all on heroes and their training.</summary>
    void Care()
    {
        nextCare = Clock + CareEvery;
        TakePresents();
        Recruit();
        Team.Gather();
        Team.Extra = extra * BoughtStrength;
        Team.Train(Purse);
    }

    /// <summary>Turrets that come with cards, and ranks that come with purchases.</summary>
    double BoughtStrength => !habits.Pays ? 1 : Clock > 24 ? 1.15 : 1.05;

    /// <summary>
    /// The heroes go on until the first defeat. Then they practise, which is much the same each time, so that a few
    /// rounds stand for all.
    /// </summary>
    void LeaveAlone(double until)
    {
        isAlone = true;
        while (!isAtCamp && Clock < until)
            FightOnce();
        const int Sample = 40;
        double start = Clock;
        var before = Purse.Copy();
        for (int i = 0; i < Sample && Clock < until; i++)
            FightOnce();
        if (Clock < until)
            Purse.AddAgain(before, (until - Clock) / (Clock - start));
        isAlone = false;
        Clock = Math.Max(Clock, until);
    }
}
