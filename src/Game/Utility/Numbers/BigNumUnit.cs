namespace Utility;

/// <summary>What numbers are written with: the suffixes of the powers of 1000, "", K, M, B, T, then aa to zz.</summary>
public sealed class BigNumUnit
{
    readonly string[] units =
    [
        "", "K", "M", "B", "T",
        .. from first in Enumerable.Range('a', 26)
           from second in Enumerable.Range('a', 26)
           select $"{(char)first}{(char)second}",
    ];

    BigNumUnit()
    {
    }

    public static BigNumUnit I { get; } = new();

    /// <summary>Stands before decimals; many languages have a comma there.</summary>
    public char Point { get; set; } = '.';

    public string this[int index] => units[Math.Min(index, units.Length - 1)];
}
