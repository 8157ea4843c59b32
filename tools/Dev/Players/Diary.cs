using Brast;
using Host;
using Marrowfel;

namespace Dev.Players;

/// <summary>What a player has reached minute by minute, and what the game needed for it.</summary>
sealed class Diary : IDisposable
{
    readonly FastGame game;
    readonly double interval;
    readonly FileSystemWatcher saves;
    readonly List<Entry> entries = [];
    double nextEntry;
    double lastNews;
    (int, int, int, int, int) known;
    ProfitManager? followed;
    double coins;
    double coinsEarned;
    int recordsWritten;

    /// <param name="interval">Seconds between two entries.</param>
    public Diary(FastGame game, double interval)
    {
        this.game = game;
        this.interval = interval;
        Pulse = new Pulse(game);
        Visits = new Visits(game);
        saves = new FileSystemWatcher(game.SaveFolder) { IncludeSubdirectories = true, EnableRaisingEvents = true };
        saves.Renamed += (_, file) => recordsWritten += file.Name!.EndsWith(".json") ? 1 : 0;
    }

    /// <summary>The longest time in which the player got nowhere: no new stage, level, hero or box.</summary>
    public double LongestLull { get; private set; }

    /// <summary>The minute in which it ended.</summary>
    public double LullEnd { get; private set; }

    public Pulse Pulse { get; }
    public Visits Visits { get; }
    public int RecordsWritten => recordsWritten;
    public IReadOnlyList<Entry> Entries => entries;

    /// <summary>To be called often.</summary>
    public void Look()
    {
        var progress = game.Get<SceneManager>().SceneSaveData;
        FollowCoins(game.Get<ProfitManager>());
        LookForNews(progress);
        if (game.Seconds < nextEntry)
            return;
        nextEntry += interval;
        entries.Add(Write(progress));
    }

    public void Dispose() => saves.Dispose();

    /// <summary>Each start of the game has balances of its own.</summary>
    void FollowCoins(ProfitManager balances)
    {
        if (balances == followed)
            return;
        followed = balances;
        coins = balances.CoinProperty.Value.ToDouble();
        balances.CoinProperty.Register(value =>
        {
            coinsEarned += Math.Max(0, value.ToDouble() - coins);
            coins = value.ToDouble();
        });
    }

    void LookForNews(SceneSaveData progress)
    {
        var heroes = progress.RoleUnlock.Select(game.Get<RoleDataManager>().GetRoleData);
        var now = (
            Math.Max(known.Item1, progress.LevelIndex),
            heroes.Sum(hero => hero.Level + hero.EquipLevel.Values.Sum()),
            game.Get<FortManager>().fortSaveData.fortForLevel,
            game.Get<BagManager>().bagSaveData.TypeofdrawForNumber.Values.Sum(),
            progress.RoleUnlock.Count);
        if (now != known)
            lastNews = game.Seconds;
        known = now;
        if (game.Seconds - lastNews <= LongestLull)
            return;
        LongestLull = game.Seconds - lastNews;
        LullEnd = game.Seconds / 60;
    }

    Entry Write(SceneSaveData progress)
    {
        var balances = game.Get<ProfitManager>();
        var heroes = game.Get<RoleDataManager>();
        var team = progress.RoleExist.FindAll(id => id != SceneManager.NullRoleID);
        // A game that has just begun may have saved nothing yet.
        var files = Directory.CreateDirectory(FileUtils.SaveFolder).GetFiles();
        return new Entry
        {
            Minute = Math.Round(game.Seconds / 60, 1),
            Chapter = progress.Chapter,
            Stage = progress.LevelIndex,
            Levels = string.Join(' ', team.Select(id => heroes.GetRoleData(id).Level)),
            Turret = game.Get<FortManager>().fortSaveData.fortForLevel,
            Heroes = progress.RoleUnlock.Count,
            Gear = Math.Round(team.Average(id => heroes.GetRoleData(id).EquipLevel.Values.Average()), 1),
            Defeats = Pulse.Defeats,
            Held = Math.Round(Pulse.Held),
            Spins = game.Get<CasinoManager>().CasinoSaveData.AllCount,
            Energy = balances.ApProperty.Value,
            Earned = Math.Round(coinsEarned),
            Coins = Math.Round(balances.CoinProperty.Value.ToDouble()),
            Diamonds = Math.Round(balances.DiamondProperty.Value.ToDouble()),
            Stones = Math.Round(balances.StoneProperty.Value.ToDouble()),
            Dust = Math.Round(balances.DustProperty.Value.ToDouble()),
            Keys = balances.KeyProperty.Value,
            Nodes = Count(game.Stage.Root),
            Tweens = game.Stage.Tweens.Count,
            Megabytes = GC.GetTotalMemory(forceFullCollection: true) >> 20,
            Resident = Environment.WorkingSet >> 20,
            Files = files.Length,
            Kilobytes = files.Sum(SizeOf) >> 10,
        };
    }

    /// <summary>The game may just be putting a new file in the place of an old one.</summary>
    static long SizeOf(FileInfo file)
    {
        try
        {
            return file.Length;
        }
        catch (FileNotFoundException)
        {
            return 0;
        }
    }

    static int Count(Node node)
    {
        int count = 1;
        foreach (var child in node.Children)
            count += Count(child);
        return count;
    }

    public sealed class Entry
    {
        public double Minute { get; init; }
        public int Chapter { get; init; }
        public int Stage { get; init; }
        public string Levels { get; init; } = "";
        public int Turret { get; init; }
        public int Heroes { get; init; }
        public double Gear { get; init; }
        public int Defeats { get; init; }
        public double Held { get; init; }
        public int Spins { get; init; }
        public int Energy { get; init; }
        public double Earned { get; init; }
        public double Coins { get; init; }
        public double Diamonds { get; init; }
        public double Stones { get; init; }
        public double Dust { get; init; }
        public int Keys { get; init; }
        public int Nodes { get; init; }
        public int Tweens { get; init; }
        public long Megabytes { get; init; }

        /// <summary>Megabytes of the whole process, with its pictures.</summary>
        public long Resident { get; init; }

        public int Files { get; init; }
        public long Kilobytes { get; init; }
    }
}
