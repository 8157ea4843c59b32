using System.Diagnostics;
using System.Text.Encodings.Web;
using System.Text.Json;
using Dev.Players;

namespace Dev.Verbs;

/// <summary>A player of code plays the real game without a display, and the report says how it went.</summary>
public sealed class PlayVerb : Verb
{
    static readonly JsonSerializerOptions layout = new()
    {
        WriteIndented = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    public override string Help => """
        [--minutes 30] [--seed 1] [--policy casual|keen|random] [--session 15] [--away 0] [--every 1]:
        plays the game without a display and reports as JSON. It is closed after each session and stays so for the
        minutes "away". Fails when the game logs an error or the player gets stuck.
        """;

    public override int Run(Arguments arguments)
    {
        int seed = (int)arguments.Number("seed", 1);
        string policy = arguments.Text("policy", "casual");
        double end = arguments.Number("minutes", 30) * 60;
        double session = arguments.Number("session", 15) * 60;
        var away = TimeSpan.FromMinutes(arguments.Number("away", 0));
        var clock = Stopwatch.StartNew();
        using var game = new FastGame(seed);
        using var diary = new Diary(game, arguments.Number("every", 1) * 60);
        var random = new Random(seed);
        Player player = policy switch
        {
            "casual" => new OrdinaryPlayer(game, random, isKeen: false),
            "keen" => new OrdinaryPlayer(game, random, isKeen: true),
            "random" => new RandomPlayer(game, random),
            _ => throw new ArgumentException($"no policy '{policy}'"),
        };
        for (double nextEnd = session; game.Seconds < end;)
        {
            player.Act();
            player.Wait(player.Pause);
            diary.Look();
            if (game.Seconds < nextEnd)
                continue;
            nextEnd += session;
            game.Restart(away);
        }
        game.End();
        Console.WriteLine(JsonSerializer.Serialize(Report(game, diary, clock.Elapsed), layout));
        return game.Faults.Errors == 0 ? 0 : 1;
    }

    static object Report(FastGame game, Diary diary, TimeSpan realTime) => new
    {
        Minutes = Math.Round(game.Seconds / 60, 1),
        RealSeconds = Math.Round(realTime.TotalSeconds, 1),
        game.Starts,
        diary.Defeats,
        LongestLull = Math.Round(diary.LongestLull),
        diary.RecordsWritten,
        Frames = new
        {
            game.Costs.Count,
            MedianMilliseconds = game.Costs.Below(0.5),
            Below99Percent = game.Costs.Below(0.99),
            game.Costs.Slowest,
            BytesPerFrame = game.Costs.Bytes / game.Costs.Count,
            WithoutGarbage = Math.Round((double)game.Costs.Clean / game.Costs.Count, 3),
        },
        game.Faults.Errors,
        Faults = game.Faults.All,
        diary.Entries,
    };
}
