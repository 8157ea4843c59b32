using Brast;
using Dev.Players;
using Marrowfel;

namespace Dev.Kills;

/// <summary>Tells what goes on in a game: everything in which a price or a prize is on its way.</summary>
sealed class Scenes
{
    /// <summary>Seconds for which a box, a purchase or the end of a run is still going on.</summary>
    const double Echo = 1.5;

    public const string Start = "start";
    public const string Spin = "spin";
    public const string Drop = "drop";
    public const string Boss = "boss";
    public const string Stage = "stage";
    public const string Box = "box";
    public const string Purchase = "purchase";

    const string Calm = "calm";

    public static readonly string[] Campaign = [Start, Spin, Drop, Boss, Stage, Box, Purchase];

    public static readonly EDungeonType[] Dungeons =
        [EDungeonType.Gold, EDungeonType.Diamond, EDungeonType.Stone, EDungeonType.Equip, EDungeonType.Tower];

    readonly FastGame game;
    readonly Dictionary<string, double> lastTimes = [];
    string ending = "";

    public Scenes(FastGame game, Errand errand)
    {
        this.game = game;
        var dungeon = game.Get<DungeonManager>();
        var running = dungeon.DungeonType.Value;
        dungeon.DungeonType.Register(type =>
        {
            if (type == EDungeonType.Normal && running != type)
                lastTimes[ending = $"{running} {Outcome(running, errand.HasFled)}"] = game.Seconds;
            running = type;
            errand.HasFled = false;
        });
    }

    /// <param name="deeds">What has just been done.</param>
    public string[] Look(string[] deeds)
    {
        foreach (string deed in deeds)
        {
            if (deed.StartsWith("boxes"))
                lastTimes[Box] = game.Seconds;
            if (deed.StartsWith("purchases"))
                lastTimes[Purchase] = game.Seconds;
        }
        return [.. All().DefaultIfEmpty(Calm)];
    }

    IEnumerable<string> All()
    {
        var dungeon = game.Get<DungeonManager>();
        var scene = game.Get<SceneManager>();
        if (dungeon.DungeonFlag)
            yield return $"{dungeon.DungeonType.Value} {(dungeon.IsFightOver ? "rest" : "fight")}";
        foreach (string echo in new[] { ending, Purchase, Box })
            if (lastTimes.TryGetValue(echo, out double time) && game.Seconds < time + Echo)
                yield return echo;
        if (scene.SceneSaveData.isWon)
            yield return scene.BossFlag ? Boss : Stage;
        if (game.Get<PendingGrants>().Coming.Any(grant => grant.Source == EventManager.VL_progre))
            yield return Drop;
        if (game.Get<CasinoManager>().CasinoPlaying.Value)
            yield return Spin;
    }

    string Outcome(EDungeonType running, bool hasFled) =>
        hasFled ? "fled"
        : game.Get<SceneManager>().RoleCount.Value == 0 ? "lost"
        : running != EDungeonType.Tower && game.Get<DungeonManager>().Timmer.Value <= 0 ? "timed out"
        : "won";
}
