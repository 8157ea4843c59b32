using Host;

namespace Brast;

/// <summary>
/// A record may read well, and still nobody can start with it. Then the one before takes its place and the game starts
/// over; if that one fails too, it starts without any. A record that wasn't to blame comes back.
/// </summary>
public sealed class RecordTrial
{
    /// <summary>The files of the records that each manager has read in this start, in their order.</summary>
    readonly Dictionary<string, List<string>> read = [];

    /// <summary>Where the files lie now that were taken away.</summary>
    readonly List<(string File, string Aside)> refused = [];
    Stack<string> suspects = [];
    string starting = "";
    string failing = "";

    /// <summary>A manager starts now without the record that it had.</summary>
    public bool HasLost => refused.Exists(static record => !WholeFile.Exists(record.File));

    /// <summary>What is read from now on is this manager's, and so is what goes wrong.</summary>
    public void Begin(string manager) => starting = manager;

    public void HasRead(string file)
    {
        read.TryAdd(starting, []);
        read[starting].Add(file);
    }

    /// <summary>The start has failed: takes a record away from whoever couldn't.</summary>
    /// <returns>False when there is none to blame; all that was tried in vain is in its place again.</returns>
    public bool Refuse()
    {
        // When another one fails, what was refused before has helped.
        if (failing != starting)
            suspects = new(read.GetValueOrDefault(starting, []));
        failing = starting;
        read.Clear();
        for (; suspects.TryPeek(out string? file); suspects.Pop())
        {
            if (WholeFile.SetAside(file) is { } aside)
            {
                refused.Add((file, aside));
                Log.Warning($"{failing} can't start with {file}, which now lies in {aside}");
                return true;
            }
            GiveBack(file);
        }
        return false;
    }

    void GiveBack(string file)
    {
        foreach (var record in refused.FindAll(record => record.File == file))
            WholeFile.TakeBack(record.Aside);
        refused.RemoveAll(record => record.File == file);
    }
}
