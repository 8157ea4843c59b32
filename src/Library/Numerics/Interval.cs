namespace Orvane_Tools.Core;

/// <summary>All values from one to another, with both ends.</summary>
public readonly struct Interval<T> where T : IComparable<T>
{
    public readonly T Min;
    public readonly T Max;

    public Interval(T min, T max)
    {
        if (min.CompareTo(max) > 0)
            throw new ArgumentException("Max needs to be larger or equal than min.", nameof(max));
        Min = min;
        Max = max;
    }

    public bool Contains(T element) => Min.CompareTo(element) <= 0 && Max.CompareTo(element) >= 0;

    /// <summary>All of the interval lies below the value.</summary>
    public static bool operator <(Interval<T> interval, T value) => interval.Max.CompareTo(value) < 0;

    /// <summary>All of the interval lies above the value.</summary>
    public static bool operator >(Interval<T> interval, T value) => interval.Min.CompareTo(value) > 0;

    public static bool operator <(T value, Interval<T> interval) => interval > value;

    public static bool operator >(T value, Interval<T> interval) => interval < value;
}
