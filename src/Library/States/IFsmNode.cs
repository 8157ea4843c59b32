namespace Utility;

/// <summary>What a machine does while it is in one state.</summary>
public interface IFsmNode
{
    /// <summary>By which the machine finds it.</summary>
    string Name { get; }

    void OnEnter();

    void OnUpdate(float deltaTime);

    void OnExit();

    void OnHandleMessage(object?[] datas);
}
