using System.Text.Json;

namespace Dev.Kills;

/// <summary>
/// Every moment of one run of the game, written at once and not by the game. It outlives the process like the records
/// do, and so tells what they must hold.
/// </summary>
sealed class Ledger(string data) : IDisposable
{
    public const string Name = "ledger";

    readonly StreamWriter file = new(Path.Combine(data, Name)) { AutoFlush = true };

    public void Add(Moment moment) => file.WriteLine(JsonSerializer.Serialize(moment));

    /// <summary>The moments of an earlier run, the last first.</summary>
    public static IEnumerable<Moment> FromEnd(string path) =>
        File.Exists(path) ? File.ReadAllLines(path).Reverse().Where(IsWhole).Select(Parse) : [];

    public void Dispose() => file.Dispose();

    static Moment Parse(string line) => JsonSerializer.Deserialize<Moment>(line)!;

    /// <summary>The last line may have been cut off.</summary>
    static bool IsWhole(string line) =>
        line.EndsWith('}') && line.Count(letter => letter == '{') == line.Count(letter => letter == '}');
}
