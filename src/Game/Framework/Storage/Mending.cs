using Host;

namespace Brast;

/// <summary>Puts records right that name things or levels which the game's tables don't have.</summary>
public static class Mending
{
    /// <summary>Takes out what the game doesn't have, and says so.</summary>
    /// <param name="what">What the list holds, as the log names it.</param>
    public static void DropUnknown<T>(this List<T> list, Func<T, bool> isKnown, string what)
    {
        T[] unknown = [.. list.Where(one => !isKnown(one))];
        if (unknown.Length == 0)
            return;
        Log.Warning($"The saved game names {what} that the game doesn't have: {string.Join(", ", unknown)}");
        list.RemoveAll(one => !isKnown(one));
    }

    /// <summary>The nearest number that the game has; another one is told.</summary>
    public static int Within(this int value, int low, int high, string what)
    {
        int mended = Math.Clamp(value, low, high);
        if (mended != value)
            Log.Warning($"The saved game has {what} {value}; the game goes from {low} to {high}");
        return mended;
    }
}
