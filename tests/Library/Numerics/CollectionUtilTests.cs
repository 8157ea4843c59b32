using Orvane_Tools.Core;

namespace Library.Tests.Numerics;

public sealed class CollectionUtilTests
{
    [Theory]
    [InlineData(0, -1)]
    [InlineData(1, 0)]
    [InlineData(2, 0)]
    [InlineData(3, 2)]
    [InlineData(9, 3)]
    public void Finds_the_segment_of_a_value(int value, int index) =>
        Assert.Equal(index, CollectionUtil.BinarySearchLocation([1, 3, 3, 5], value));

    [Fact]
    public void Makes_series()
    {
        Assert.Equal([1, 2, 4, 8], CollectionUtil.CreateArray(4, 1, last => last * 2));
        Assert.Equal([1, 2, 4, 8], CollectionUtil.CreateList(4, 1, last => last * 2));
        Assert.Empty(CollectionUtil.CreateArray<int>(0, 1, _ => throw new InvalidOperationException()));
        Assert.Throws<ArgumentOutOfRangeException>(() => CollectionUtil.CreateList(-1, 1, last => last));
    }

    [Fact]
    public void Takes_from_both_ends()
    {
        List<string> items = ["a", "b", "c"];
        Assert.Equal("ca", CollectionUtil.ExtractLast(items) + CollectionUtil.ExtractFirst(items));
        Assert.True(CollectionUtil.TryExtractLast(items, out string? last) && last == "b");
        Assert.False(CollectionUtil.TryExtractFirst(items, out _));
        Assert.Throws<InvalidOperationException>(() => CollectionUtil.ExtractLast(items));
    }

    [Fact]
    public void Changes_and_picks()
    {
        List<int> items = [1, 2, 3, 4];
        CollectionUtil.ForAll(items, (item, index) => item * index);
        Assert.Equal([0, 2, 6, 12], items);
        Assert.Equal([6, 12], CollectionUtil.Filter(items, item => item > 2));
        Assert.Equal(["0", "2", "6", "12"], CollectionUtil.Map(items, item => $"{item}"));
        CollectionUtil.Shuffle(items);
        Assert.Equal([0, 2, 6, 12], items.Order());
    }

    [Fact]
    public void An_interval_needs_its_ends_in_order()
    {
        Assert.True(new Interval<int>(1, 1).Contains(1));
        Assert.False(new Interval<float>(0, 1).Contains(float.NaN));
        Assert.False(new Interval<int>(0, 1) < 1);
        Assert.Equal("max", Assert.Throws<ArgumentException>(() => new Interval<int>(2, 1)).ParamName);
    }
}
