using Orvane_Tools.Collections;

namespace Library.Tests.Graphs;

public sealed class GraphTests
{
    /// <summary>Two letters for each edge.</summary>
    static Graph<char> With(GraphConnectionType type, params string[] edges)
    {
        var graph = new Graph<char>(type);
        foreach (string edge in edges)
            graph.MakeEdgeAndNodes(edge[0], edge[1]);
        return graph;
    }

    static Graph<char> Square() => With(GraphConnectionType.Undirected, "ab", "bc", "ad", "dc");

    [Theory]
    [InlineData('a', 'c', ' ', "cba")]
    [InlineData('a', 'c', 'b', "cda")]
    [InlineData('a', 'c', 'c', "cba")]
    [InlineData('a', 'a', ' ', "a")]
    [InlineData('a', 'x', ' ', "")]
    public void Finds_the_shortest_way_around_what_is_closed(char from, char to, char closed, string way)
    {
        List<char> output = [];
        Assert.Equal(way != "", Square().FindShortestPath(from, to, key => key != closed, output));
        Assert.Equal(way, string.Concat(output));
    }

    [Fact]
    public void Finds_the_nearest_goal_and_everything_that_is_connected()
    {
        var graph = With(GraphConnectionType.Undirected, "ab", "bc", "cd", "xy");
        List<char> output = [];
        Assert.True(graph.FindShortestPathToNearest('a', ['d', 'c', 'x'], output));
        Assert.True(graph.FindShortestPathToNearest('a', ['c', 'a'], output));
        Assert.False(graph.FindShortestPathToNearest('a', ['x'], output));
        Assert.Equal("cba", string.Concat(output));

        output.Clear();
        graph.FindConnectedMatches('a', canUseNode: key => key != 'c', match: key => key != 'b', output);
        Assert.Equal("ac", string.Concat(output));
    }

    [Fact]
    public void Edges_go_with_their_nodes()
    {
        var directed = With(GraphConnectionType.Directed, "ab", "cb");
        Assert.False(directed.HasEdge('b', 'a'));
        Assert.False(directed.FindShortestPath('b', 'a', new List<char>()));
        Assert.True(directed.Remove('b'));
        Assert.Empty(directed['a']);

        var undirected = With(GraphConnectionType.Undirected, "aa", "ab");
        Assert.False(undirected.TryMakeEdge('b', 'a'));
        Assert.True(undirected.Remove('a'));
        Assert.Empty(undirected['b']);
        Assert.True(undirected.TryAdd('a'));
        Assert.Empty(undirected['a']);
        Assert.Throws<InvalidOperationException>(() => undirected.Add('a'));
    }
}
