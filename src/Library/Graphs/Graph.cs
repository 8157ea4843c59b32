using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Orvane_Tools.Pooling;

namespace Orvane_Tools.Collections;

/// <summary>Keys, the edges between them, and the shortest ways along those. For one thread.</summary>
public partial class Graph<T>(GraphConnectionType connectionType) : IEnumerable<IGraphNode<T>> where T : notnull
{
    [ThreadStatic] static Pool<GraphNode>? graphNodePool;
    static Pool<GraphNode> GraphNodePool => graphNodePool ??= new();

    readonly Dictionary<T, GraphNode> itemToGraphNodes = [];

    public Graph() : this(GraphConnectionType.Undirected)
    {
    }

    sealed class GraphNode : IGraphNode<T>
    {
        public readonly List<GraphNode> Edges = [];

        /// <summary>From where a search came here; the first node points to itself.</summary>
        public GraphNode? Previous;

        public T Key { get; set; } = default!;

        public int Count => Edges.Count;

        public bool HasEdgeTo(IGraphNode<T>? node) => node is GraphNode other && Edges.Contains(other);

        public IEnumerator<IGraphNode<T>> GetEnumerator() => Edges.GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }

    public GraphConnectionType ConnectionType { get; } = connectionType;

    public IGraphNode<T> this[T key] => itemToGraphNodes[key];

    public bool TryGetNode(T key, [MaybeNullWhen(false)] out IGraphNode<T> node)
    {
        bool isThere = itemToGraphNodes.TryGetValue(key, out var found);
        node = found;
        return isThere;
    }

    public IEnumerator<IGraphNode<T>> GetEnumerator() => itemToGraphNodes.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public bool Contains(T key) => itemToGraphNodes.ContainsKey(key);

    public void Add(T key)
    {
        if (!TryAdd(key))
            throw new InvalidOperationException("The key already exists in the graph.");
    }

    public bool TryAdd(T key)
    {
        if (Contains(key))
            return false;
        var node = GraphNodePool.Get();
        node.Key = key;
        itemToGraphNodes.Add(key, node);
        return true;
    }

    public bool Remove(T key)
    {
        if (!itemToGraphNodes.Remove(key, out var node))
            return false;
        if (ConnectionType == GraphConnectionType.Directed)
        {
            foreach (var other in itemToGraphNodes.Values)
                other.Edges.Remove(node);
        }
        else
        {
            // An edge may lead back to the node itself, whose list is being walked.
            foreach (var neighbour in node.Edges)
            {
                if (neighbour != node)
                    neighbour.Edges.Remove(node);
            }
        }
        PoolNode(node);
        return true;
    }

    public void Clear()
    {
        foreach (var node in itemToGraphNodes.Values)
            PoolNode(node);
        itemToGraphNodes.Clear();
    }

    static void PoolNode(GraphNode node)
    {
        node.Edges.Clear();
        node.Previous = null;
        node.Key = default!;
        GraphNodePool.Put(node);
    }

    public bool HasEdge(T from, T to) =>
        itemToGraphNodes.TryGetValue(from, out var start) && itemToGraphNodes.TryGetValue(to, out var end) &&
        start.HasEdgeTo(end);

    /// <summary>Adds those of the keys that aren't there yet.</summary>
    public void MakeEdgeAndNodes(T from, T to)
    {
        TryAdd(from);
        TryAdd(to);
        TryMakeEdge(from, to);
    }

    /// <returns>False when one of the keys isn't there, or the edge is.</returns>
    public bool TryMakeEdge(T from, T to)
    {
        if (!itemToGraphNodes.TryGetValue(from, out var start) || !itemToGraphNodes.TryGetValue(to, out var end))
            return false;
        if (start.HasEdgeTo(end))
            return false;
        start.Edges.Add(end);
        if (ConnectionType == GraphConnectionType.Undirected)
            end.Edges.Add(start);
        return true;
    }

    public bool RemoveEdge(T from, T to)
    {
        if (!itemToGraphNodes.TryGetValue(from, out var start) || !itemToGraphNodes.TryGetValue(to, out var end))
            return false;
        if (!start.Edges.Remove(end))
            return false;
        if (ConnectionType == GraphConnectionType.Undirected)
            end.Edges.Remove(start);
        return true;
    }
}
