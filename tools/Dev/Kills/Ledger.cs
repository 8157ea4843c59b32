using System.Text.Json;

namespace Dev.Kills;

/// <summary>
/// Every moment of one run of the game, written at once and not by the game. It outlives the process like the records do,
/// and so tells what they must hold.
/// </summary>
sealed class Ledger : IDisposable
{
    readonly StreamWriter file;

    public Ledger(string path) =>
        file = new StreamWriter(new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.Read)) { AutoFlush = true };

    public void Add(Moment moment) => file.WriteLine(JsonSerializer.Serialize(moment));

    /// <summary>All moments of an earlier run; the last line may have been cut off.</summary>
    public static List<Moment> Read(string path)
    {
        List<Moment> moments = [];
        if (!File.Exists(path))
            return moments;
        foreach (string line in File.ReadLines(path))
            if (line.EndsWith('}') && line.Count(letter => letter == '{') == line.Count(letter => letter == '}'))
                moments.Add(JsonSerializer.Deserialize<Moment>(line)!);
        return moments;
    }

    public void Dispose() => file.Dispose();
}
