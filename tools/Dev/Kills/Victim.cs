using System.Diagnostics;
using System.Globalization;
using Brast;
using Dev.Players;
using Marrowfel;
using Utility;

namespace Dev.Kills;

/// <summary>
/// A game that is played until it reaches a scene, and then dies without a warning. At its start it compares the records
/// with the ledger of the one that died before. It tells what it does by lines: "scene NAME", "loss SECONDS",
/// "fault TEXT".
/// </summary>
sealed class Victim
{
    /// <summary>Real seconds: longer than any record may wait.</summary>
    const double LongestLoss = 20;

    /// <summary>Milliseconds a frame while the scene is played in which it is to die.</summary>
    const int SlowFrame = 5;

    /// <summary>
    /// Real milliseconds from the beginning of the scene to the end, at most. Some scenes are over by then: a prize that
    /// wasn't promised shows when it arrives after all.
    /// </summary>
    const int SceneTime = 900;
    const int LoadingTime = 4000;

    /// <summary>Real milliseconds for the scene to come; then the game dies in whatever it does.</summary>
    const int Patience = 30_000;

    /// <summary>Seconds of game time after the start until somebody fights: no end may leave the player stuck.</summary>
    const double LongestCalm = 60;

    /// <summary>The ledger begins with the moments before and after loading.</summary>
    const int AtStart = 2;

    readonly string data;
    readonly string aim;
    readonly Random random;
    readonly DateTime time;
    readonly Stopwatch clock = Stopwatch.StartNew();
    readonly HashSet<string> told = [];
    FastGame game = null!;
    Scenes scenes = null!;
    Ledger ledger = null!;
    Moment last = new();
    int presents;
    int kills;
    bool hasFought;
    bool isDying;

    /// <param name="data">The game's folder.</param>
    /// <param name="aim">The scene in which it is to be killed.</param>
    public Victim(string data, string aim, int seed)
    {
        (this.data, this.aim) = (data, aim);
        random = new Random(seed);
        // Each run has a day of its own, with new entries, offers and money.
        string calendar = Path.Combine(data, "day");
        time = File.Exists(calendar)
            ? DateTime.Parse(File.ReadAllText(calendar), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind).AddDays(1)
            : DateTime.UtcNow.AddDays(1);
        File.WriteAllText(calendar, time.ToString("O", CultureInfo.InvariantCulture));
    }

    string LedgerFile => Path.Combine(data, "ledger");

    /// <summary>Was there when the last game ended before it had loaded, and had no ledger of its own.</summary>
    string LoadingMark => Path.Combine(data, "loading");

    public void Play()
    {
        if (aim == Scenes.Start)
            Die(random.Next(LoadingTime));
        Tell($"scene {Scenes.Start}");
        var found = Compare();
        File.WriteAllText(LoadingMark, "");
        game = new FastGame(random.Next(), time, data, isDrawn: false);
        last = Moment.Of(game);
        if (last.Gains(found) is { Length: > 0 } gains)
            Tell($"fault the start changes what is owned: {string.Join(", ", gains)}");
        ledger = new Ledger(LedgerFile);
        ledger.Add(found);
        ledger.Add(last);
        File.Delete(LoadingMark);
        var errand = new Errand(game, random, aim);
        scenes = new Scenes(game, errand);
        game.Get<SceneManager>().MonsterCount.Register(_ => kills++);
        game.Saving += Look;
        game.Stepped += Look;
        Tell("scene calm");
        Die(Patience);
        GivePresents();
        var player = new OrdinaryPlayer(game, random, isKeen: true);
        while (true)
        {
            Player turn = errand.IsDue ? errand : player;
            turn.Act();
            turn.Wait(turn.Pause);
        }
    }

    /// <summary>Nothing of the game, and nobody who waits for it, gets to know.</summary>
    static void Die(int milliseconds) =>
        new Thread(() =>
        {
            Thread.Sleep(milliseconds);
            Process.GetCurrentProcess().Kill();
        }) { IsBackground = true }.Start();

    /// <summary>The records must be those of one moment, and of a late one.</summary>
    Moment Compare()
    {
        var found = Moment.Of(Path.Combine(data, "SaveData"));
        var moments = Ledger.Read(LedgerFile);
        if (moments.Count == 0)
            return found;
        // What a new day renews is written in several steps.
        int firstWhole = File.Exists(LoadingMark) ? moments.Count : AtStart;
        int same = moments.Count - 1;
        while (same >= 0 && (found.Gains(moments[same]).Length > 0
            || same >= firstWhole && found.Deeds(moments[same]).Length > 0))
            same--;
        if (same < 0)
        {
            var end = moments[^1];
            Tell($"fault the records are of no moment that was; since the last: "
                + string.Join(", ", [.. found.Gains(end), .. found.Deeds(end)]));
            return found;
        }
        double loss = same == moments.Count - 1 ? 0 : moments[^1].Second - moments[same + 1].Second;
        Tell(string.Create(CultureInfo.InvariantCulture, $"loss {loss:0.00}"));
        if (loss > LongestLoss)
            Tell($"fault what was done in {loss:0.0} s is lost");
        return found;
    }

    void Look()
    {
        var now = Moment.Of(game);
        now.Done["presents"] = presents;
        now.Done["monsters"] = kills;
        now.Second = clock.Elapsed.TotalSeconds;
        string[] deeds = now.Deeds(last);
        string[] gains = now.Gains(last);
        now.Scenes = scenes.Look(deeds);
        bool isNewScene = !now.Scenes.SequenceEqual(last.Scenes);
        if (deeds.Length > 0 || gains.Length > 0 || isNewScene)
            ledger.Add(now);
        if (gains.Length > 0)
            CheckExchange(deeds, gains, now.Scenes);
        if (isNewScene)
            Tell($"scene {string.Join(',', now.Scenes.DefaultIfEmpty("calm"))}");
        last = now;
        hasFought |= game.Get<SceneManager>().SceneState.Value == ESceneState.Fighting;
        if (!hasFought && game.Seconds > LongestCalm)
            Tell("fault nobody fights after the start");
        if (now.Scenes.Contains(aim))
            DieSoon();
    }

    /// <summary>Whatever is owned changes together with its price, or with what was done for it.</summary>
    void CheckExchange(string[] deeds, string[] gains, string[] scenes)
    {
        bool isExchange = gains.Any(gain => gain.Contains('+')) && gains.Any(gain => gain.Contains('-'));
        if (deeds.Length == 0 && !isExchange)
            Tell($"fault nothing was done for {string.Join(", ", gains)} in '{string.Join(", ", scenes)}'");
        // Each spin and each box holds something; a hero isn't among the goods.
        bool isPaid = deeds.Any(deed => deed.StartsWith("spins") || deed.StartsWith("boxes"))
            && !deeds.Any(deed => deed.StartsWith("heroes"));
        if (isPaid && gains.All(gain => gain.Contains('-')))
            Tell($"fault {string.Join(", ", deeds)} cost {string.Join(", ", gains)} and brought nothing");
    }

    /// <summary>Mostly early, when the most is on its way.</summary>
    void DieSoon()
    {
        if (!isDying)
            Die((int)(SceneTime * Math.Pow(random.NextDouble(), 3)));
        isDying = true;
        Thread.Sleep(SlowFrame);
    }

    /// <summary>So that there is always something to spend.</summary>
    void GivePresents()
    {
        presents++;
        var store = game.Get<StoreManager>();
        store.Reward(EGoodsType.Ap, 0, 100, null, AddData: false);
        store.Reward(EGoodsType.Diamond, 0, 200, null, AddData: false);
        store.Reward(EGoodsType.Key, 0, 3, null, AddData: false);
        for (int box = (int)EDropItemType.WoodBox; box <= (int)EDropItemType.DiamondBox; box++)
            store.Reward(EGoodsType.Box, box, 2, null, AddData: false);
    }

    void Tell(string line)
    {
        if (!line.StartsWith("fault") || told.Add(line))
            Console.WriteLine(line);
    }
}
