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

    /// <summary>The comic at the start, and the lessons for which the battle waits.</summary>
    const double Opening = 0.7 * Minute;

    /// <summary>How often a player looks after the team between fights.</summary>
    double CareEvery => (habits.IsKeen ? 20 : 45) * Second;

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
        Album = new Album(tables, IsOpen(Place.Album));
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
    public double Clock { get; private set; } = Opening;

    /// <summary>Hours in front of the game.</summary>
    public double Played { get; private set; } = Opening;

    public int Chapter => stages.Chapter(Stage).chapter;

    public void Sit(double start)
    {
        if (habits.StaysOpen && Clock < start && Stage > 0)
            LeaveAlone(start);
        Clock = Math.Max(Clock, start);
        int chapter = Chapter;
        TakeIncome();
        Care();
        LeaveCamp();
        PlayUntil(Clock + habits.Minutes * Minute);
        Count.Session(hasNewChapter: Chapter > chapter);
    }

    public void PlayUntil(double end)
    {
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
    }

    bool IsOpen(Place place) => !habits.Closed.Contains(place);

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
