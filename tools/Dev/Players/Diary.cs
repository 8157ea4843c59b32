using Brast;
using Host;
using Marrowfel;

namespace Dev.Players;

/// <summary>What a player has reached minute by minute, and what the game needed for it.</summary>
sealed class Diary : IDisposable
{
    /// <summary>Seconds after which a battle that is in the same state must be stuck.</summary>
    const double LongestState = 120;

    readonly FastGame game;
    readonly double interval;
    readonly FileSystemWatcher saves;
    readonly List<Entry> entries = [];
    double nextEntry;
    double lastNews;
    double lastChange;
    (int, int, int, int, int) known;
    (int, ESceneState) battle;
    bool wasLost;
    int defeats;
    int recordsWritten;

    /// <param name="interval">Seconds between two entries.</param>
    public Diary(FastGame game, double interval)
    {
        this.game = game;
        this.interval = interval;
        saves = new FileSystemWatcher(game.SaveFolder) { IncludeSubdirectories = true, EnableRaisingEvents = true };
        saves.Renamed += (_, file) => recordsWritten += file.Name!.EndsWith(".json") ? 1 : 0;
    }

    /// <summary>The longest time in which the player got nowhere: no new stage, level, hero or box.</summary>
    public double LongestLull { get; private set; }

    public int Defeats => defeats;
    public int RecordsWritten => recordsWritten;
    public IReadOnlyList<Entry> Entries => entries;

    /// <summary>To be called often.</summary>
    public void Look()
    {
        var scene = game.Get<SceneManager>();
        var progress = scene.SceneSaveData;
        if (progress.reopen && !wasLost)
            defeats++;
        wasLost = progress.reopen;
        LookForNews(progress);
        LookForStall(scene);
        if (game.Seconds < nextEntry)
            return;
        nextEntry += interval;
        entries.Add(Write(progress));
    }

    public void Dispose() => saves.Dispose();

    void LookForNews(SceneSaveData progress)
    {
        var heroes = game.Get<RoleDataManager>();
        var now = (
            Math.Max(known.Item1, progress.LevelIndex),
            progress.RoleUnlock.Sum(id => heroes.GetRoleData(id).Level + heroes.GetRoleData(id).EquipLevel.Values.Sum()),
            game.Get<FortManager>().fortSaveData.fortForLevel,
            game.Get<BagManager>().bagSaveData.TypeofdrawForNumber.Values.Sum(),
            progress.RoleUnlock.Count);
        if (now != known)
            lastNews = game.Seconds;
        known = now;
        LongestLull = Math.Max(LongestLull, game.Seconds - lastNews);
    }

    void LookForStall(SceneManager scene)
    {
        var now = (scene.Level.Value, scene.SceneState.Value);
        if (now != battle || game.Scope.Pause)
            lastChange = game.Seconds;
        battle = now;
        if (game.Seconds - lastChange < LongestState)
            return;
        lastChange = game.Seconds;
        game.Faults.Add($"the battle stands still: {now}, {scene.MonsterCount.Value} monsters");
    }

    Entry Write(SceneSaveData progress)
    {
        var balances = game.Get<ProfitManager>();
        var heroes = game.Get<RoleDataManager>();
        var team = progress.RoleExist.FindAll(id => id != SceneManager.NullRoleID);
        var files = new DirectoryInfo(FileUtils.SaveFolder).GetFiles();
        return new Entry
        {
            Minute = Math.Round(game.Seconds / 60, 1),
            Stage = progress.LevelIndex,
            Levels = string.Join(' ', team.Select(id => heroes.GetRoleData(id).Level)),
            Turret = game.Get<FortManager>().fortSaveData.fortForLevel,
            Heroes = progress.RoleUnlock.Count,
            Defeats = defeats,
            Spins = game.Get<CasinoManager>().CasinoSaveData.AllCount,
            Energy = balances.ApProperty.Value,
            Coins = Math.Round(balances.CoinProperty.Value.ToDouble()),
            Diamonds = Math.Round(balances.DiamondProperty.Value.ToDouble()),
            Stones = Math.Round(balances.StoneProperty.Value.ToDouble()),
            Dust = Math.Round(balances.DustProperty.Value.ToDouble()),
            Keys = balances.KeyProperty.Value,
            Nodes = Count(game.Stage.Root),
            Tweens = game.Stage.Tweens.Count,
            Megabytes = GC.GetTotalMemory(forceFullCollection: true) >> 20,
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
        public int Stage { get; init; }
        public string Levels { get; init; } = "";
        public int Turret { get; init; }
        public int Heroes { get; init; }
        public int Defeats { get; init; }
        public int Spins { get; init; }
        public int Energy { get; init; }
        public double Coins { get; init; }
        public double Diamonds { get; init; }
        public double Stones { get; init; }
        public double Dust { get; init; }
        public int Keys { get; init; }
        public int Nodes { get; init; }
        public int Tweens { get; init; }
        public long Megabytes { get; init; }
        public int Files { get; init; }
        public long Kilobytes { get; init; }
    }
}
