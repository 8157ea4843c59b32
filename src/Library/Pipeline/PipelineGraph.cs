using System.Diagnostics;

namespace Orvane_Tools.Pipeline;

/// <summary>Gives every step of a long job its turns, for a few milliseconds a frame.</summary>
public class PipelineGraph
{
    readonly List<IPipelineNode> nodes = [];
    readonly Stopwatch stopwatch = new();

    public void AddNode(IPipelineNode? node)
    {
        if (node is not null && !nodes.Contains(node))
            nodes.Add(node);
    }

    /// <summary>The last step takes its place.</summary>
    public void RemoveNode(IPipelineNode node)
    {
        int index = nodes.IndexOf(node);
        if (index < 0)
            return;
        nodes[index] = nodes[^1];
        nodes.RemoveAt(nodes.Count - 1);
    }

    public void Initialize()
    {
        foreach (var node in nodes)
            node.Initialize();
    }

    /// <returns>Whether there may be more to do; false when all is done.</returns>
    public bool DoWork(float maxMilliseconds)
    {
        stopwatch.Restart();
        while (stopwatch.Elapsed.TotalMilliseconds < maxMilliseconds)
        {
            if (!GiveEachATurn())
                return false;
        }
        return true;
    }

    bool GiveEachATurn()
    {
        bool hasWorked = false;
        foreach (var node in nodes)
            hasWorked |= node.ProcessNextItem();
        return hasWorked;
    }
}
