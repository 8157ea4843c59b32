using System.Diagnostics;
using System.Globalization;
using Dev.Kills;
using Marrowfel;

namespace Dev.Verbs;

/// <summary>Kills the real game again and again, and finds out whether anything was lost or paid twice.</summary>
public sealed class KillsVerb : Verb
{
    /// <summary>
    /// Real milliseconds from the beginning of a scene, or of a run through a dungeon, until the game must be dead. Most
    /// scenes are over by then: a prize that wasn't promised shows when it arrives after all.
    /// </summary>
    const int SceneTime = 900;
    const int RunTime = 3000;

    const int LoadingTime = 4000;

    /// <summary>Real time for a scene to come; then the game is killed in whatever it does.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(30);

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
        those of one moment, and price and prize must be there together. Fails when they aren't.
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
        string[] all = [.. Scenes.Campaign, .. Scenes.Dungeons.Select(type => $"{type}")];
        string only = arguments.Text("only", "");
        foreach (string aim in only == "" ? all : only.Split(','))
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
        using var isThere = new ManualResetEventSlim(aim == Scenes.Start);
        string scene = Scenes.Start;
        victim.OutputDataReceived += (_, line) =>
        {
            string text = line.Data ?? "";
            if (text.StartsWith("scene "))
                scene = text["scene ".Length..];
            if (text.StartsWith("scene ") && scene.Split(',').Any(one => one.StartsWith(aim)))
                isThere.Set();
            Note(text);
        };
        victim.BeginOutputReadLine();
        isThere.Wait(patience);
        bool isRun = Enum.TryParse<EDungeonType>(aim, out _);
        Thread.Sleep(random.Next(aim == Scenes.Start ? LoadingTime : isRun ? RunTime : SceneTime));
        bool isAlive = !victim.HasExited;
        victim.Kill();
        victim.WaitForExit();
        string found = scene.Split(',').FirstOrDefault(one => one.StartsWith(aim), scene.Split(',')[0]);
        lock (door)
        {
            kills[found] = kills.GetValueOrDefault(found) + 1;
            if (!isAlive)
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
