namespace Utility;

/// <summary>States that follow each other in the order in which they were added.</summary>
public sealed class ProcedureFsm
{
    readonly List<string> _nodeNames = [];
    readonly FiniteStateMachine _fsm = new();

    public string Current => _fsm.CurrentNodeName;

    public string Previous => _fsm.PreviousNodeName;

    public void AddNode(IFsmNode node)
    {
        _fsm.AddNode(node);
        if (!_nodeNames.Contains(node.Name))
            _nodeNames.Add(node.Name);
    }

    /// <summary>Begins with the first.</summary>
    public void Run()
    {
        if (_nodeNames.Count > 0)
            _fsm.Run(_nodeNames[0]);
    }

    public void Update(float deltaTime) => _fsm.Update(deltaTime);

    public void Switch(string nodeName) => _fsm.Transition(nodeName);

    /// <summary>At the last one nothing happens.</summary>
    public void SwitchNext() => SwitchTo(_nodeNames.IndexOf(Current) + 1);

    /// <summary>At the first one nothing happens.</summary>
    public void SwitchLast() => SwitchTo(_nodeNames.IndexOf(Current) - 1);

    void SwitchTo(int index)
    {
        if (index >= 0 && index < _nodeNames.Count)
            Switch(_nodeNames[index]);
    }
}
