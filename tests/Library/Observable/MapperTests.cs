/*
 * Checks two wrappers that show a collection through a conversion and pass changes on to the
 * source, so the tests change the wrapper and then look at the source.
 */
using Orvane_Tools.Collections;

namespace Library.Tests.Observable;

public sealed class MapperTests
{
    [Fact]
    public void A_list_without_a_way_back_can_be_searched_and_emptied_but_not_filled()
    {
        List<int> source = [1, 2, 3];
        var tens = new ListMapper<int, int>(source, one => one * 10);
        Assert.Equal((20, 2, -1), (tens[1], tens.IndexOf(30), tens.IndexOf(25)));
        Assert.True(tens.IsReadOnly);
        Assert.Throws<NotSupportedException>(() => tens.Add(40));
        Assert.True(tens.Remove(10));
        Assert.Equal([2, 3], source);

        // With a way back the list becomes writable: 40 is stored as 4 after [2, 3], and 70
        // replaces the first item as 7.
        tens.ReverseMapping = ten => ten / 10;
        tens.Add(40);
        tens[0] = 70;
        Assert.Equal([7, 3, 4], source);
        Assert.False(tens.IsReadOnly);
    }

    [Fact]
    public void A_collection_is_copied_only_when_there_is_room()
    {
        var source = new HashSet<int> { 1, 2 };
        var tens = new CollectionMapper<int, int>(source, one => one * 10);
        int[] array = new int[3];
        tens.CopyTo(array, 1);
        Assert.Equal([0, 10, 20], array);
        // Two items from index 2 would need a length of 4, but the array has 3.
        Assert.Throws<ArgumentException>(() => tens.CopyTo(array, 2));
        Assert.False(tens.Remove(50));
        Assert.True(tens.Remove(20));
        Assert.Equal([1], source);
    }
}
