using System.Globalization;
using Brast.UI;
using Dev.Players;
using Dev.Simulation;
using Marrowfel;
using Marrowfel.UI;
using Model = Dev.Simulation.Player;

namespace Dev.Verbs;

/// <summary>
/// Shows the first session of a player of code beside that of the fast model, minute by minute. The model does without
/// whatever isn't built yet.
/// </summary>
public sealed class CompareVerb : Verb
{
    const int ModelRuns = 30;

    /// <summary>What is compared. Energy is that which is left, coins are all that were ever earned.</summary>
    static readonly string[] columns = ["stage", "heroes", "levels", "turret", "gear", "spins", "energy", "coins/1000"];

    public override string Help => """
        [--minutes 40] [--runs 3] [--policy casual|keen] [--every 2]:
        the first minutes of the real game beside those of the model that "simulate" runs
        """;

    public override int Run(Arguments arguments)
    {
        int minutes = (int)arguments.Number("minutes", 40);
        int every = (int)arguments.Number("every", 2);
        int runs = (int)arguments.Number("runs", 3);
        string policy = arguments.Text("policy", "casual");
        double[][] played = [], modelled = [];
        int errors = 0;
        for (int seed = 1; seed <= runs; seed++)
        {
            using var run = new Playthrough(policy, seed, every * 60);
            run.Play((minutes + 0.1) * 60, double.PositiveInfinity, default);
            played = Add(played, [.. run.Diary.Entries.Select(entry => Values(entry))], runs);
            errors += run.Game.Faults.Errors;
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"game {seed}: seconds for the ten waves {string.Join(' ', run.Diary.Pulse.WaveSeconds)}, "
                + $"{run.Diary.Pulse.Defeats} defeats, the first in minute {run.Diary.Pulse.FirstWall?.Met / 60:0.0}"));
            if (seed < runs)
                continue;
            var habits = Habits.All.First(habits => habits.Name == policy);
            for (int i = 0; i < ModelRuns; i++)
                modelled = Add(modelled, Live(run.Game.Get<AssetsManager>(), habits, minutes, every), ModelRuns);
        }
        Print(played, modelled, every);
        return errors == 0 ? 0 : 1;
    }

    static double[][] Live(AssetsManager tables, Habits habits, int minutes, int every)
    {
        var player = new Model(tables, habits);
        List<double[]> lines = [Values(player)];
        for (int minute = every; minute <= minutes; minute += every)
        {
            player.PlayUntil(minute / 60.0);
            lines.Add(Values(player));
        }
        return [.. lines];
    }

    static double[] Values(Diary.Entry entry) =>
    [
        entry.Stage, entry.Heroes, entry.Levels.Split(' ').Average(int.Parse), entry.Turret, entry.Gear, entry.Spins,
        entry.Energy, entry.Earned / 1000,
    ];

    static double[] Values(Model player) =>
    [
        player.Stage, player.Album.Owned, player.Team.Taken.Average(seat => seat.Level), player.Team.TurretLevel,
        player.Team.Taken.Average(seat => seat.Equipment.Average()), player.Count.Spins,
        player.Purse[EGoodsType.Ap], player.Purse.Earned(EGoodsType.Coin) / 1000,
    ];

    /// <summary>Adds one run's share of the mean.</summary>
    static double[][] Add(double[][] sum, double[][] run, int runs) =>
    [
        .. run.Select((line, i) =>
            line.Select((value, column) => value / runs + (i < sum.Length ? sum[i][column] : 0)).ToArray()),
    ];

    static void Print(double[][] played, double[][] modelled, int every)
    {
        Console.WriteLine($"minute{string.Concat(columns.Select(name => $"{name,16}"))}   (game model)");
        for (int i = 0; i < Math.Min(played.Length, modelled.Length); i++)
            Console.WriteLine($"{i * every,6}{string.Concat(played[i].Zip(modelled[i], Pair))}");
    }

    static string Pair(double played, double modelled) =>
        string.Create(CultureInfo.InvariantCulture, $"{played,9:0.#} {modelled,6:0.#}");
}
