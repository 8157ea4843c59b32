using System.Globalization;
using Marrowfel;

namespace Dev.Checks;

/// <summary>Values that share one text, such as "2_50".</summary>
static class Joined
{
    public static int[] Numbers(string text, int count)
    {
        string[] parts = text.Split(Common.PoolSplit);
        return parts.Length == count
            ? [.. parts.Select(part => int.Parse(part, CultureInfo.InvariantCulture))]
            : throw new FormatException($"'{text}' should hold {count} values");
    }

    /// <summary>The smaller value first.</summary>
    public static bool IsRange(string text)
    {
        int[] ends = Numbers(text, 2);
        return ends[0] <= ends[1];
    }
}
