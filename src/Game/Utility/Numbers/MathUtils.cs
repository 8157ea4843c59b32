using Host;

namespace Utility;

/// <summary>Everything that the game leaves to chance.</summary>
public static class MathUtils
{
    static Random Random => App.Current.Random;

    /// <summary>An index, the more often the larger its weight.</summary>
    public static int GetRandomByWeight(IReadOnlyList<int> weights)
    {
        if (weights.Count <= 1)
            return 0;
        long left = Random.NextInt64(Math.Max(1, weights.Sum(weight => (long)weight)));
        for (int i = 0; i < weights.Count; i++)
            if ((left -= weights[i]) < 0)
                return i;
        return 0;
    }

    /// <summary>One of the ids, the more often the larger its weight.</summary>
    public static T GetRandomByWeight<T>(IReadOnlyList<T> ids, IReadOnlyList<int> weights) =>
        ids[GetRandomByWeight(weights)];

    /// <summary>True in this share of all cases; always for 1 and more, never for 0 and less.</summary>
    public static bool Chance(float share) => Random.NextSingle() < share;
}
