namespace Dev.Simulation;

/// <summary>What is counted while somebody plays. Times are hours of play.</summary>
sealed class Counts
{
    readonly Dictionary<int, double> reached = [];
    int idleSessions;

    public int Spins { get; set; }
    public double IdleCoins { get; set; }
    public double Practice { get; set; }
    public double WithoutStamina { get; set; }
    public int Defeats { get; private set; }
    public int DefeatsByClock { get; private set; }
    public double? FirstDefeat { get; private set; }
    public int Sessions { get; private set; }
    public int SessionsWithoutChapter { get; private set; }
    public int LongestStandstill { get; private set; }

    public void Reached(int stage, double played) => reached.TryAdd(stage, played);

    /// <summary>When a stage came up for the first time; no number if it never did.</summary>
    public double TimeOf(int stage) => reached.GetValueOrDefault(stage, double.NaN);

    public void Defeat(bool isTimeUp, double played)
    {
        Defeats++;
        DefeatsByClock += isTimeUp ? 1 : 0;
        FirstDefeat ??= played;
    }

    public void Session(bool hasNewChapter)
    {
        Sessions++;
        idleSessions = hasNewChapter ? 0 : idleSessions + 1;
        SessionsWithoutChapter += hasNewChapter ? 0 : 1;
        LongestStandstill = Math.Max(LongestStandstill, idleSessions);
    }
}
