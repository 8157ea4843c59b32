using Host;

namespace Tests.Host;

/// <summary>All tests write to the one log, so this one runs alone.</summary>
[CollectionDefinition(nameof(LogFileTests), DisableParallelization = true)]
[Collection(nameof(LogFileTests))]
public sealed class LogFileTests : IDisposable
{
    readonly Folder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void The_log_file_stays_small_and_counts_what_repeats()
    {
        using (new LogKeeper(new LogFile(folder["game.log"], limit: 1000)))
        {
            for (int i = 0; i < 100; i++)
                Log.Info($"line {i}, as long as lines of a log usually are");
            for (int i = 0; i < 50; i++)
                Log.Info("again");
        }
        Assert.Equal(["game.log", "game.log.old"], folder.Names);
        Assert.All(folder.Names, name => Assert.InRange(new FileInfo(folder[name]).Length, 1, 1200));
        Assert.Contains("(the same 49 more times)", File.ReadAllText(folder["game.log"]));
    }
}
