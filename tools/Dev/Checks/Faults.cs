namespace Dev.Checks;

/// <summary>Everything that a check has found, in the order of the files.</summary>
public sealed class Faults
{
    readonly record struct Fault(string File, int Row, string Text)
    {
        public override string ToString() => Row == 0 ? $"{File}: {Text}" : $"{File} row {Row}: {Text}";
    }

    readonly HashSet<Fault> faults = [];

    public int Count => faults.Count;

    /// <param name="row">Counted from 1; 0 is the file as a whole.</param>
    public void Add(string file, int row, string text) => faults.Add(new Fault(file, row, text));

    public IEnumerable<string> Lines => faults
        .OrderBy(fault => fault.File, StringComparer.Ordinal)
        .ThenBy(fault => fault.Row)
        .Select(fault => $"{fault}");
}
