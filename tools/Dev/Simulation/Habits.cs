namespace Dev.Simulation;

/// <summary>How somebody plays, and how far the game is meant to take them.</summary>
/// <param name="Sessions">Hours of the day at which the player sits down.</param>
/// <param name="Minutes">The length of each session.</param>
/// <param name="Stages">Where the player is meant to be on each of the <see cref="Days"/>; 0 is the end.</param>
sealed record Habits(string Name, double[] Sessions, double Minutes, int[] Stages)
{
    /// <summary>The days that are compared.</summary>
    public static readonly int[] Days = [1, 2, 3, 5, 7, 14, 21, 30];

    static readonly double[] threeTimes = [8, 13, 20];
    static readonly double[] fourTimes = [7.5, 12.5, 18, 21];

    public static readonly Habits[] All =
    [
        new("casual", threeTimes, 10, [194, 411, 611, 979, 1239, 1808, 2283, 2740]),
        new("casual, no breaks", threeTimes, 10, [188, 398, 590, 878, 1102, 1659, 2087, 2511]) { TakesBreaks = false },
        new("casual, paying", threeTimes, 10, [214, 470, 699, 1114, 1477, 2216, 2786, 3341]) { Pays = true },
        new("keen", fourTimes, 30, [628, 939, 1200, 1596, 1845, 2672, 3275, 3951]),
        new("keen, paying", fourTimes, 30, [674, 1005, 1393, 1831, 2169, 3127, 3819, 4531]) { Pays = true },
        new("left running", threeTimes, 10, [324, 1288, 2011, 2632, 3064, 3958, 4647, 5415]) { StaysOpen = true },
        new("day and night", [0], 1440, [1992, 2764, 3290, 4309, 4964, 0, 0, 0]),
    ];

    /// <summary>Takes sponsor's breaks: for a daily draw, more coins, twice the idle income.</summary>
    public bool TakesBreaks { get; init; } = true;

    public bool Pays { get; init; }

    /// <summary>What the player has to do without.</summary>
    public Place[] Closed { get; init; } = [];

    /// <summary>The window stays open between sessions, and the heroes fight on.</summary>
    public bool StaysOpen { get; init; }

    /// <summary>More time means more of everything that is offered now and then.</summary>
    public bool IsKeen => Minutes > 10;
}
