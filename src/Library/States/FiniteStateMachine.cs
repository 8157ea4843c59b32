namespace Utility;

/// <summary>Is always in one of its states and hands on to it what happens.</summary>
public sealed class FiniteStateMachine
{
    readonly Dictionary<string, IFsmNode> _nodePairs = [];
    IFsmNode? _curNode;
    IFsmNode? _preNode;

    /// <summary>Without one, every state may follow every other.</summary>
    public FsmGraph? Graph { get; set; }

    /// <summary>"" before the start.</summary>
    public string CurrentNodeName => _curNode?.Name ?? "";

    /// <summary>Right after the start it is the current one.</summary>
    public string PreviousNodeName => _preNode?.Name ?? "";

    /// <summary>The first of a name stays.</summary>
    public void AddNode(IFsmNode node)
    {
        ArgumentNullException.ThrowIfNull(node);
        _nodePairs.TryAdd(node.Name, node);
    }

    public IFsmNode? GetNode(string nodeName) => _nodePairs.GetValueOrDefault(nodeName);

    public bool IsContains(string nodeName) => _nodePairs.ContainsKey(nodeName);

    /// <summary>Starts in a state; in none if there is none of that name.</summary>
    public void Run(string entryNode)
    {
        _curNode = _preNode = GetNode(entryNode);
        _curNode?.OnEnter();
    }

    public void Update(float deltaTime) => _curNode?.OnUpdate(deltaTime);

    public void HandleMessage(params object?[] msg) => _curNode?.OnHandleMessage(msg);

    /// <summary>
    /// Goes over to a state that exists and may follow. From a state to itself it is left and entered again.
    /// </summary>
    public void Transition(string nodeName)
    {
        if (string.IsNullOrEmpty(nodeName))
            throw new ArgumentNullException(nameof(nodeName));
        var next = GetNode(nodeName);
        if (next is null || Graph?.CanTransition(CurrentNodeName, nodeName) == false)
            return;
        _preNode = _curNode;
        _curNode?.OnExit();
        _curNode = next;
        next.OnEnter();
    }

    public void RevertToPreviousNode() => Transition(PreviousNodeName);
}
