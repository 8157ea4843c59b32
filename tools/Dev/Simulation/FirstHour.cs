namespace Dev.Simulation;

/// <summary>Prints how new players get through their first session, up to the first two walls.</summary>
static class FirstHour
{
    const int FirstWall = 99;

    /// <summary>Nobody should lose in the first ten minutes.</summary>
    const double Early = 1 / 6.0;

    /// <summary>Stages that open something or hold the player up, and the minute in which they should come.</summary>
    static readonly (int Stage, double Minute, string What)[] steps =
    [
        (3, 1, "slot machine"), (5, 1.5, "first elite"), (12, 3, "recruiting"), (30, 7, "chapter 4"),
        (FirstWall, 18, "first wall"), (170, 30, "half an hour"), (199, 35, "second wall"),
    ];

    public static void Print(Counts[] players)
    {
        Console.WriteLine($"\nfirst session of {players.Length} players, minutes in the middle");
        foreach (var (stage, minute, what) in steps)
        {
            double found = Middle(players.Select(player => player.TimeOf(stage)));
            Console.WriteLine($"  {what,-14}{found,6:0.0}, as designed {minute}");
        }
        var defeats = players.Select(player => player.FirstDefeat ?? double.NaN).ToArray();
        var holds = players.Select(player => player.TimeOf(FirstWall + 1) - player.TimeOf(FirstWall)).ToArray();
        int early = defeats.Count(time => time < Early);
        Console.WriteLine($"  {"first defeat",-14}{Middle(defeats),6:0.0}, as designed 35; {early} before minute 10");
        Console.WriteLine(
            $"  the first wall holds for {Middle(holds):0.0}, for the slowest tenth {Middle(holds, 0.9):0.0} or more;"
            + " as designed 0.7 and 3");
    }

    /// <summary>In minutes. Those who never got there count as the slowest.</summary>
    static double Middle(IEnumerable<double> hours, double share = 0.5)
    {
        double[] sorted = [.. hours.Select(time => double.IsNaN(time) ? double.PositiveInfinity : time).Order()];
        return 60 * sorted[(int)(share * (sorted.Length - 1))];
    }
}
