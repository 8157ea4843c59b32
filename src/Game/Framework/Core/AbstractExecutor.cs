namespace Brast;

/// <summary>Base of an object that is talked to with numbered messages.</summary>
public abstract class AbstractExecutor : Scope, IExecutor
{
    void IInit.Init() => OnInit();

    /// <summary>Everything in the scope is registered by now, but not all of it is initialised.</summary>
    protected abstract void OnInit();

    public abstract void Invoke(int msgID, params object?[] args);

    public abstract object? InvokeReturn(int msgID, params object?[] args);
}
