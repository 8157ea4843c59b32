namespace Orvane_Tools.Core;

partial class CollectionUtil
{
    /// <summary>
    /// The index of the last element that isn't above the value, in a sorted list: the segment in which the value lies.
    /// −1 if it lies before all of them.
    /// </summary>
    public static int BinarySearchLocation<T>(IReadOnlyList<T> items, T value) =>
        BinarySearchLocation(items, value, Comparer<T>.Default);

    public static int BinarySearchLocation<T>(IReadOnlyList<T> items, T value, IComparer<T> comparer) =>
        BinarySearchLocation<T, T>(items, value, comparer.Compare);

    public static int BinarySearchLocation<TCol, TVal>(
        IReadOnlyList<TCol> items, TVal value, Func<TCol, TVal, int> comparer)
    {
        int low = 0;
        int high = items.Count;
        while (low < high)
        {
            int middle = low + (high - low) / 2;
            if (comparer(items[middle], value) <= 0)
                low = middle + 1;
            else
                high = middle;
        }
        return low - 1;
    }
}
