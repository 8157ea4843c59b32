using Marrowfel;

namespace Dev.Players;

/// <summary>The runs through the dungeons: how long each took, and which floor it reached.</summary>
sealed class Visits
{
    readonly FastGame game;
    readonly List<Visit> all = [];
    EDungeonType running;
    double began;
    int floor;

    public Visits(FastGame game)
    {
        this.game = game;
        game.Stepped += Look;
    }

    /// <summary>By dungeon; a run of the tower that begins on floor 5 and ends on 7 reaches 7.</summary>
    public object Summary => all.GroupBy(visit => visit.Dungeon).ToDictionary(runs => $"{runs.Key}", runs => new
    {
        Runs = runs.Count(),
        MeanSeconds = Math.Round(runs.Average(visit => visit.Seconds)),
        Longest = Math.Round(runs.Max(visit => visit.Seconds)),
        Floors = string.Join(' ', runs.Select(visit => visit.Floor)),
    });

    void Look()
    {
        var dungeon = game.Get<DungeonManager>();
        var now = dungeon.DungeonType.Value;
        if (now != running)
        {
            if (running != EDungeonType.Normal)
                all.Add(new(running, game.Seconds - began, floor));
            (running, began) = (now, game.Seconds);
        }
        // The way back to the campaign sets the floor to the first one before the run is left.
        if (now != EDungeonType.Normal && dungeon.LevelMax.Value > 0)
            floor = dungeon.Level.Value + 1;
    }

    sealed record Visit(EDungeonType Dungeon, double Seconds, int Floor);
}
