namespace Dev.Players;

/// <summary>A player of code at the real game, from the first start on, and what came of it.</summary>
sealed class Playthrough : IDisposable
{
    readonly Player player;

    /// <param name="policy">How the player plays: casual, keen or random.</param>
    /// <param name="interval">Seconds between two entries of the diary.</param>
    /// <param name="start">When the game is first opened, by its own clock.</param>
    /// <param name="earlier">The folder of an earlier game, which stays as it is; empty for a new player.</param>
    public Playthrough(string policy, int seed, double interval, DateTime? start = null, string earlier = "")
    {
        Game = new FastGame(seed, start, earlier: earlier);
        Diary = new Diary(Game, interval);
        var random = new Random(seed);
        player = policy switch
        {
            "casual" => new OrdinaryPlayer(Game, random, isKeen: false),
            "keen" => new OrdinaryPlayer(Game, random, isKeen: true),
            "random" => new RandomPlayer(Game, random),
            _ => throw new ArgumentException($"no policy '{policy}'"),
        };
    }

    public FastGame Game { get; }
    public Diary Diary { get; }

    /// <summary>Plays for so many seconds. After each session the game is closed for a while.</summary>
    public void Play(double seconds, double session, TimeSpan away)
    {
        double end = Game.Seconds + seconds;
        for (double nextEnd = Game.Seconds + session; Game.Seconds < end;)
        {
            player.Act();
            player.Wait(player.Pause);
            Diary.Look();
            if (Game.Seconds < nextEnd)
                continue;
            nextEnd += session;
            Game.Restart(away);
        }
    }

    public void Dispose()
    {
        Diary.Dispose();
        Game.Dispose();
    }
}
