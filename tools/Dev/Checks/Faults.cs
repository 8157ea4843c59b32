namespace Dev.Checks;

/// <summary>Everything that a check has found, in the order of the files.</summary>
public sealed class Faults
{
    readonly record struct Fault(string File, int Row, string Text)
    {
        public override string ToString() => Row == 0 ? $"{File}: {Text}" : $"{File} row {Row}: {Text}";
    }

    readonly HashSet<Fault> faults = [];
    readonly SortedSet<string> later = new(StringComparer.Ordinal);

    public int Count => faults.Count;

    /// <param name="row">Counted from 1; 0 is the file as a whole.</param>
    public void Add(string file, int row, string text) => faults.Add(new Fault(file, row, text));

    /// <summary>Something that isn't built yet.</summary>
    public void AddLater(string text) => later.Add(text);

    public IEnumerable<string> Lines => faults
        .OrderBy(fault => fault.File, StringComparer.Ordinal)
        .ThenBy(fault => fault.Row)
        .Select(fault => $"{fault}");

    public IEnumerable<string> Later => later;
}
