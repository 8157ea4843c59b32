namespace Utility;

/// <summary>Which state may follow which.</summary>
/// <param name="globalNode">May follow every state that is in the graph.</param>
public sealed class FsmGraph(string globalNode)
{
    readonly Dictionary<string, List<string>> _graph = [];
    readonly string _globalNode = globalNode;

    /// <summary>A state keeps what it was given first.</summary>
    public void AddTransition(string nodeName, List<string> transitionNodes)
    {
        ArgumentNullException.ThrowIfNull(transitionNodes);
        _graph.TryAdd(nodeName, transitionNodes);
    }

    public bool CanTransition(string from, string to) =>
        _graph.TryGetValue(from, out var targets) && (to == _globalNode || targets.Contains(to));
}
