using System.Diagnostics;
using System.Globalization;
using Dev.Kills;
using Marrowfel;

namespace Dev.Verbs;

/// <summary>Kills the real game again and again, and finds out whether anything was lost or paid twice.</summary>
public sealed class KillsVerb : Verb
{
    /// <summary>How the system reports the end of a process that was killed.</summary>
    const int Killed = 137;

    readonly Lock door = new();
    readonly Dictionary<string, int> aims = [];
    readonly SortedDictionary<string, int> kills = [];
    readonly SortedDictionary<string, int> faults = [];
    double longestLoss;
    int left;

    public override string Help => """
        --from FOLDER [--count 100] [--processes 3] [--seed 1] [--only spin,Gold]:
        plays games that go on with the saves of FOLDER ("play --keep" makes some), kills their processes at random
        moments of every scene in which something is on its way, starts them again, and compares: the records must be
        those of one moment, price and prize must be there together, and the fight must go on. Fails otherwise.
        """;

    public override int Run(Arguments arguments)
    {
        int seed = (int)arguments.Number("seed", 1);
        if (arguments.Has("victim"))
        {
            // Nobody is left behind when the killer itself is ended.
            Task.Run(() => { Console.In.ReadToEnd(); Environment.Exit(1); });
            new Victim(arguments.Text("victim", ""), arguments.Text("aim", ""), seed).Play();
            return 0;
        }
        string[] only = arguments.Text("only", "").Split(',');
        foreach (string aim in Scenes.All.Where(scene => only.Any(scene.StartsWith)))
            aims[aim] = 0;
        left = (int)arguments.Number("count", 100);
        Parallel.For(0, (int)arguments.Number("processes", 3), worker =>
            KillAll(arguments.Text("from", ""), new Random(seed * 1000 + worker)));
        Console.WriteLine($"{kills.Values.Sum()} kills; at most {longestLoss:0.0} s were lost");
        foreach (var (scene, count) in kills)
            Console.WriteLine($"  {count,4} {scene}");
        foreach (var (fault, count) in faults)
            Console.WriteLine($"{count,4} x {fault}");
        return faults.Count == 0 ? 0 : 1;
    }

    void KillAll(string saves, Random random)
    {
        var folder = Directory.CreateTempSubdirectory("marrowfel-kills-");
        if (saves != "")
            PlayVerb.Keep(saves, folder.FullName);
        while (NextAim() is { } aim)
            Kill(folder.FullName, aim, random);
        lock (door)
            if (faults.Count == 0)
                folder.Delete(recursive: true);
            else
                Console.WriteLine($"left for a look: {folder.FullName}");
    }

    /// <summary>The scene that was chosen least; null when it is enough.</summary>
    string? NextAim()
    {
        lock (door)
        {
            if (left-- <= 0)
                return null;
            string aim = aims.MinBy(one => one.Value).Key;
            aims[aim]++;
            return aim;
        }
    }

    void Kill(string folder, string aim, Random random)
    {
        string[] words = ["kills", "--victim", folder, "--aim", aim, "--seed", $"{random.Next()}"];
        var start = new ProcessStartInfo(Environment.ProcessPath!)
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        };
        if (Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet")
            start.ArgumentList.Add(typeof(KillsVerb).Assembly.Location);
        foreach (string word in words)
            start.ArgumentList.Add(word);
        using var victim = Process.Start(start)!;
        string scene = "";
        while (victim.StandardOutput.ReadLine() is { } line)
        {
            if (line.StartsWith("scene "))
                scene = line["scene ".Length..];
            Note(line);
        }
        victim.WaitForExit();
        string place = scene.Split(',').Contains(aim) ? aim : $"{aim} (in '{scene}')";
        lock (door)
        {
            kills[place] = kills.GetValueOrDefault(place) + 1;
            if (victim.ExitCode != Killed)
                AddFault($"the game ended by itself in '{scene}'");
        }
    }

    void Note(string line)
    {
        lock (door)
        {
            if (line.StartsWith("fault "))
                AddFault(line["fault ".Length..]);
            if (line.StartsWith("loss "))
                longestLoss = Math.Max(
                    longestLoss, double.Parse(line["loss ".Length..], CultureInfo.InvariantCulture));
        }
    }

    void AddFault(string fault) => faults[fault] = faults.GetValueOrDefault(fault) + 1;
}
