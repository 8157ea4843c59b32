using Dev.Balance;

namespace Dev.Verbs;

/// <summary>Writes all tables that follow formulas.</summary>
public sealed class TablesVerb : Verb
{
    public override string Help => "[--to content/config]: writes the tables that follow formulas (tools/Dev/Balance)";

    public override int Run(Arguments arguments)
    {
        var changed = WrittenTables.Write(arguments.Text("to", "content/config"));
        string names = string.Join(", ", changed.DefaultIfEmpty("none"));
        Console.WriteLine($"{WrittenTables.All.Length} tables, changed: {names}");
        return 0;
    }
}
