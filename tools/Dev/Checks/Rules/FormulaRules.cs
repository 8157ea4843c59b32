using Dev.Balance;

namespace Dev.Checks.Rules;

/// <summary>Tables that are written by formulas agree with them.</summary>
public sealed class FormulaRules : Rule
{
    public override void Check(Content content)
    {
        foreach (var (file, row, found, expected) in WrittenTables.Differences(content.TableFolder))
            content.Faults.Add(file, row, $"{found} should be {expected} Change its formula and run 'tables'");
    }
}
