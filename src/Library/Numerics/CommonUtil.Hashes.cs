/*
 * Combines the hash codes of several values into one that depends on their order. Every overload
 * starts from HashStart and folds in one element after another through Mix, so two to four
 * separate values give the same result as an array that holds them.
 */
namespace Orvane_Tools.Core;

partial class CommonUtil
{
    /// <summary>What a missing element counts.</summary>
    public const int NullHashCode = 999983;

    /// <summary>
    /// Lies above int.MaxValue, so unchecked is needed to let it wrap to a negative number.
    /// </summary>
    const int HashStart = unchecked((int)2166136261);
    const int HashFactor = 16777619;

    public static int HashCode<T>(T v0, T v1) where T : notnull =>
        Mix(Mix(HashStart, v0.GetHashCode()), v1.GetHashCode());

    public static int HashCode<T>(T v0, T v1, T v2) where T : notnull =>
        Mix(HashCode(v0, v1), v2.GetHashCode());

    public static int HashCode<T>(T v0, T v1, T v2, T v3) where T : notnull =>
        Mix(HashCode(v0, v1, v2), v3.GetHashCode());

    public static int HashCode<T>(T[] values)
    {
        ArgumentNullException.ThrowIfNull(values);
        return HashCode((ReadOnlySpan<T>)values);
    }

    public static int HashCode<T>(ReadOnlySpan<T> values)
    {
        int hash = HashStart;
        // Without elements the result is HashStart itself.
        foreach (var value in values)
            hash = Mix(hash, value?.GetHashCode() ?? NullHashCode);
        return hash;
    }

    public static int HashCode<T>(IEnumerable<T> values)
    {
        ArgumentNullException.ThrowIfNull(values);
        int hash = HashStart;
        foreach (var value in values)
            hash = Mix(hash, value?.GetHashCode() ?? NullHashCode);
        return hash;
    }

    /// <summary>
    /// Multiplying before the XOR is what makes the order count; an overflow wraps even where the
    /// build checks arithmetic.
    /// </summary>
    static int Mix(int hash, int next) => unchecked(hash * HashFactor) ^ next;
}
