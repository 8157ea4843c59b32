/*
 * Picks the largest or smallest of some values and sorts two to five variables in place, by
 * CompareTo alone. The longer sorts rest on the shorter ones: they bring the smallest value to the
 * front, then sort the others in the same way. Since everything is passed by ref down to Swap, it
 * is the caller's own variables that change.
 */
namespace Orvane_Tools.Core;

partial class CommonUtil
{
    /// <summary>
    /// If both are equal the second is returned, here and in Min, which matters for objects that
    /// compare as equal but differ.
    /// </summary>
    public static T Max<T>(T a, T b) where T : IComparable<T> => a.CompareTo(b) > 0 ? a : b;

    public static T Max<T>(T a, T b, T c) where T : IComparable<T> => Max(Max(a, b), c);

    /// <summary>The first of the largest.</summary>
    public static T Max<T>(T[] values) where T : IComparable<T>
    {
        CheckValues(values);
        var largest = values[0];
        // Only a strictly larger value takes over, so the first of several equal ones stays.
        foreach (var value in values)
            largest = value.CompareTo(largest) > 0 ? value : largest;
        return largest;
    }

    public static T Min<T>(T a, T b) where T : IComparable<T> => a.CompareTo(b) < 0 ? a : b;

    public static T Min<T>(T a, T b, T c) where T : IComparable<T> => Min(Min(a, b), c);

    /// <summary>The first of the smallest, but the second if the first two are equal.</summary>
    public static T Min<T>(T[] values) where T : IComparable<T>
    {
        CheckValues(values);
        // Min returns its second argument on a tie, hence the second of two equal values; a single
        // value has no partner and is taken as it is.
        var smallest = values.Length == 1 ? values[0] : Min(values[0], values[1]);
        foreach (var value in values.AsSpan(1))
            smallest = value.CompareTo(smallest) < 0 ? value : smallest;
        return smallest;
    }

    static void CheckValues<T>(T[] values)
    {
        // The pattern fails for null as well as for an empty array, so values[0] exists once this
        // has passed.
        if (values is not { Length: > 0 })
            throw new ArgumentException("Values cannot be null or empty.", nameof(values));
        foreach (var value in values)
        {
            if (value is null)
                throw new ArgumentNullException(nameof(values), "All items must not be null.");
        }
    }

    public static void Sort<T>(ref T t0, ref T t1) where T : IComparable<T>
    {
        if (t0.CompareTo(t1) > 0)
            Swap(ref t0, ref t1);
    }

    public static void Sort<T>(ref T t0, ref T t1, ref T t2) where T : IComparable<T>
    {
        // After two steps t0 is the smallest: 3, 1, 2 becomes 1, 3, 2, and the last step gives 1,
        // 2, 3. Equal values may change their order, as the first 2 in 2, 2, 1 ends up last.
        Sort(ref t0, ref t1);
        Sort(ref t0, ref t2);
        Sort(ref t1, ref t2);
    }

    public static void Sort<T>(ref T t0, ref T t1, ref T t2, ref T t3) where T : IComparable<T>
    {
        Sort(ref t0, ref t1);
        Sort(ref t0, ref t2);
        Sort(ref t0, ref t3);
        // By now t0 is the smallest of the four and is left out.
        Sort(ref t1, ref t2, ref t3);
    }

    public static void Sort<T>(ref T t0, ref T t1, ref T t2, ref T t3, ref T t4) where T : IComparable<T>
    {
        Sort(ref t0, ref t1);
        Sort(ref t0, ref t2);
        Sort(ref t0, ref t3);
        Sort(ref t0, ref t4);
        Sort(ref t1, ref t2, ref t3, ref t4);
    }

    public static void SortDescending<T>(ref T t0, ref T t1) where T : IComparable<T> =>
        Sort(ref t1, ref t0);

    /// <summary>
    /// Sorts upwards from the last variable to the first: 1, 3, 2 leaves 1 in t2, 2 in t1 and 3 in
    /// t0.
    /// </summary>
    public static void SortDescending<T>(ref T t0, ref T t1, ref T t2) where T : IComparable<T> =>
        Sort(ref t2, ref t1, ref t0);

    public static void SortDescending<T>(ref T t0, ref T t1, ref T t2, ref T t3) where T : IComparable<T> =>
        Sort(ref t3, ref t2, ref t1, ref t0);

    public static void SortDescending<T>(ref T t0, ref T t1, ref T t2, ref T t3, ref T t4)
        where T : IComparable<T> =>
        Sort(ref t4, ref t3, ref t2, ref t1, ref t0);

    public static void Swap<T>(ref T a, ref T b) => (a, b) = (b, a);

    public static void Revert<T>(ref T t0, ref T t1) => Swap(ref t0, ref t1);

    public static void Revert<T>(ref T t0, ref T t1, ref T t2, ref T t3)
    {
        // The outer pair and then the inner one: 1, 2, 3, 4 becomes 4, 3, 2, 1, without comparing
        // anything.
        Swap(ref t0, ref t3);
        Swap(ref t1, ref t2);
    }
}
