using Host;

namespace Utility;

/// <summary>Everything that the game leaves to chance.</summary>
public static class MathUtils
{
    static Random Random => App.Current.Random;

    /// <summary>An index, the more often the larger its weight; 0 when nothing has a weight.</summary>
    public static int GetRandomByWeight(IReadOnlyList<int> weights)
    {
        if (weights.Count <= 1)
            return 0;
        long sum = 0;
        for (int i = 0; i < weights.Count; i++)
            sum += weights[i];
        long left = Random.NextInt64(Math.Max(1, sum));
        for (int i = 0; i < weights.Count; i++)
            if ((left -= weights[i]) < 0)
                return i;
        return 0;
    }

    /// <summary>One of the ids, the more often the larger its weight.</summary>
    public static T GetRandomByWeight<T>(IReadOnlyList<T> idS, IReadOnlyList<int> weights) =>
        idS[GetRandomByWeight(weights)];

    /// <summary>True in this share of all cases; always for 1 and more, never for 0 and less.</summary>
    public static bool Chance(float share) => Random.NextSingle() < share;

    /// <summary>Numbers from 0 to below dataCount, all different where there are enough of them.</summary>
    /// <param name="repeat">They may be the same.</param>
    public static List<int> RandomNum(int wantNum, int dataCount, bool repeat)
    {
        bool mayRepeat = repeat || dataCount < wantNum;
        var drawn = new List<int>(wantNum);
        while (drawn.Count < wantNum)
            drawn.Add(mayRepeat ? Random.Next(dataCount) : DrawNew(drawn, 0, dataCount));
        return drawn;
    }

    /// <summary>
    /// Numbers from 0 to below dataCount that the caller hasn't had. When all were drawn, it begins anew.
    /// </summary>
    /// <param name="values">What was drawn so far, for the next call.</param>
    /// <param name="repeat">Draws again what was drawn before.</param>
    public static List<int> RandomNum(ISet<int> values, int wantNum, int dataCount, bool repeat)
    {
        var drawn = new List<int>(wantNum);
        while (drawn.Count < wantNum)
        {
            if (values.Count >= dataCount)
                values.Clear();
            int number = repeat ? Random.Next(dataCount) : DrawNew(values, 0, dataCount);
            values.Add(number);
            drawn.Add(number);
        }
        return drawn;
    }

    /// <summary>A number from firstNum to below dataCount, another than the last one if there is any.</summary>
    public static int RandomNum(int lastNum, int dataCount, int firstNum) =>
        DrawNew([lastNum], firstNum, dataCount);

    /// <summary>
    /// A number from firstNum to below dataCount that the values lack, and adds it to them. Any, if they have all.
    /// </summary>
    public static int RandomNum(ICollection<int> values, int dataCount, int firstNum)
    {
        int number = DrawNew(values, firstNum, dataCount);
        if (!values.Contains(number))
            values.Add(number);
        return number;
    }

    /// <summary>Every order is equally likely.</summary>
    public static void Shuffle<T>(IList<T> list)
    {
        for (int last = list.Count - 1; last > 0; last--)
        {
            int other = Random.Next(last + 1);
            (list[last], list[other]) = (list[other], list[last]);
        }
    }

    /// <summary>
    /// Each free number replaces the choice so far as often as gives all the same chance; without any it repeats one.
    /// </summary>
    static int DrawNew(ICollection<int> taken, int from, int end)
    {
        int choice = 0;
        int free = 0;
        for (int number = from; number < end; number++)
            if (!taken.Contains(number) && Random.Next(++free) == 0)
                choice = number;
        return free > 0 ? choice : Random.Next(from, Math.Max(from, end));
    }
}
