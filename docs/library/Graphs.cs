using Orvane_Tools.Collections;

namespace Library.Examples;

/// <summary>Ways from key to key, and keys in order.</summary>
public sealed class Graphs
{
    [Fact]
    public void The_shortest_way_begins_with_the_goal()
    {
        var map = new Graph<string>();
        map.MakeEdgeAndNodes("village", "bridge");
        map.MakeEdgeAndNodes("bridge", "castle");
        map.MakeEdgeAndNodes("village", "forest");
        List<string> way = [];

        Assert.True(map.FindShortestPath("village", "castle", way));
        Assert.Equal(["castle", "bridge", "village"], way);
    }

    [Fact]
    public void What_is_closed_is_gone_around()
    {
        var map = new Graph<string>();
        map.MakeEdgeAndNodes("village", "bridge");
        map.MakeEdgeAndNodes("bridge", "castle");
        List<string> way = [];

        Assert.False(map.FindShortestPath("village", "castle", place => place != "bridge", way));
    }

    [Fact]
    public void A_tree_finds_values_by_key()
    {
        var prices = new AvlTree<string, int>();
        prices.Add("pear", 3);
        prices.SetValue("pear", 4);

        Assert.Equal(4, prices["pear"]);
        Assert.False(prices.Remove("apple"));
    }
}
