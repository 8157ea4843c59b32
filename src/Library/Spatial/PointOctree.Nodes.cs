using System.Diagnostics;
using System.Runtime.CompilerServices;
using Orvane_Tools.Collections.Internals;

namespace Orvane_Tools.Collections;

// Nodes and leaves stand in tables, so that a large tree is only a few objects. A child is a number: 0 is nothing, a
// positive one a node, and ~i the leaf i. What isn't needed any more waits in its place for its next use.
partial class PointOctree<T>
{
    const int MaxDepth = 16;
    const int DefaultLeafCapacity = 64;
    const int NodeCollapseCount = 32;
    const int MostRoomAtFirst = 4096;

    struct Node
    {
        public int Parent;
        public int Count;
        public Octants Children;
    }

    /// <summary>Upper x counts 4, upper y counts 2, upper z counts 1.</summary>
    [InlineArray(8)]
    struct Octants
    {
        int first;
    }

    Node[] nodes;
    int nodeCount = 1;
    readonly Stack<int> freeNodes = [];
    readonly List<List<ItemEntry<T>>> leafs;
    readonly Stack<int> freeLeafs = [];

    public void Clear()
    {
        version++;
        nodes[0] = default;
        nodeCount = 1;
        freeNodes.Clear();
        freeLeafs.Clear();
        for (int i = 0; i < leafs.Count; i++)
            RemoveLeaf(~i);
    }

    /// <summary>In which eighth of a box a position lies. The box becomes that eighth.</summary>
    static int Enter(HostVector3 position, ref HostVector3 start, ref HostVector3 halfSize)
    {
        var middle = start + halfSize;
        int octant = 0;
        if (position.X > middle.X)
        {
            octant += 4;
            start.X = middle.X;
        }
        if (position.Y > middle.Y)
        {
            octant += 2;
            start.Y = middle.Y;
        }
        if (position.Z > middle.Z)
        {
            octant += 1;
            start.Z = middle.Z;
        }
        halfSize /= 2;
        return octant;
    }

    /// <summary>The last node on the way to a position, and the octant in which the way ends.</summary>
    (int node, int octant) Locate(HostVector3 position)
    {
        var (start, halfSize) = (min, size / 2);
        int node = 0;
        while (true)
        {
            int octant = Enter(position, ref start, ref halfSize);
            int child = nodes[node].Children[octant];
            if (child <= 0)
                return (node, octant);
            node = child;
        }
    }

    List<ItemEntry<T>>? GetLeaf((int node, int octant) place)
    {
        int child = nodes[place.node].Children[place.octant];
        return child < 0 ? leafs[~child] : null;
    }

    void AddToNode(ItemEntry<T> entry, int node, int depth, HostVector3 start, HostVector3 halfSize)
    {
        while (true)
        {
            nodes[node].Count++;
            int octant = Enter(entry.Position, ref start, ref halfSize);
            int child = nodes[node].Children[octant];
            if (child == 0)
                nodes[node].Children[octant] = child = AddLeaf();
            if (child < 0)
            {
                var leaf = leafs[~child];
                if (leaf.Count < DefaultLeafCapacity || depth >= MaxDepth)
                {
                    leaf.Add(entry);
                    return;
                }
                int fullLeaf = child;
                child = AddNode(node);
                nodes[node].Children[octant] = child;
                foreach (var other in leaf)
                    AddToNode(other, child, depth + 1, start, halfSize);
                RemoveLeaf(fullLeaf);
            }
            node = child;
            depth++;
        }
    }

    void RemoveEntry((int node, int octant) place, int index)
    {
        int reference = nodes[place.node].Children[place.octant];
        var leaf = leafs[~reference];
        leaf.RemoveUnordered(index);
        if (leaf.Count == 0)
        {
            nodes[place.node].Children[place.octant] = 0;
            RemoveLeaf(reference);
        }
        for (int node = place.node; node != 0; node = nodes[node].Parent)
            nodes[node].Count--;
        nodes[0].Count--;
        CollapseNode(place.node);
    }

    /// <summary>A node with few items becomes a leaf, and so may those above it. Such a node has only leaves.</summary>
    void CollapseNode(int node)
    {
        while (node != 0 && nodes[node].Count < NodeCollapseCount)
        {
            int merged = AddLeaf();
            foreach (int child in nodes[node].Children)
            {
                if (child == 0)
                    continue;
                leafs[~merged].AddRange(leafs[~child]);
                RemoveLeaf(child);
            }
            int parent = nodes[node].Parent;
            Span<int> siblings = nodes[parent].Children;
            siblings[siblings.IndexOf(node)] = merged;
            freeNodes.Push(node);
            node = parent;
        }
    }

    int AddNode(int parent)
    {
        if (!freeNodes.TryPop(out int node))
            node = nodeCount++;
        if (node == nodes.Length)
            Array.Resize(ref nodes, node * 2);
        nodes[node] = new() { Parent = parent };
        return node;
    }

    int AddLeaf()
    {
        if (freeLeafs.TryPop(out int leaf))
            return ~leaf;
        leafs.Add([]);
        return ~(leafs.Count - 1);
    }

    void RemoveLeaf(int reference)
    {
        leafs[~reference].Clear();
        freeLeafs.Push(~reference);
    }

    /// <summary>Has no effect as long as every node knows how many items it has.</summary>
    public void TestIntegrity() => CountItems(0);

    int CountItems(int reference)
    {
        if (reference < 0)
            return leafs[~reference].Count;
        int count = 0;
        foreach (int child in nodes[reference].Children)
            count += child == 0 ? 0 : CountItems(child);
        Debug.Assert(count == nodes[reference].Count, $"Node {reference} has {count} items.");
        return count;
    }
}
