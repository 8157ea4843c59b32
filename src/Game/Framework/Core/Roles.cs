namespace Brast;

/// <summary>Something that belongs to a scope and finds its neighbours through it.</summary>
public interface IBindLifeScope
{
    ILifeScope ThisScope { get; }

    void SetLifeScope(ILifeScope scope);
}

/// <summary>Called once when the scope is built, after everything in it was registered.</summary>
public interface IInit
{
    void Init();
}

/// <summary>Role of an object that does the work of one area.</summary>
public interface ISystem : IBindLifeScope, IDisposable, IInit;

/// <summary>Role of an object that owns a part of the game's state.</summary>
public interface IModel : IBindLifeScope, IDisposable, IInit;

/// <summary>Role of an object that helps the others.</summary>
public interface IUtility : IBindLifeScope, IDisposable, IInit;

/// <summary>Role of an object that is talked to with numbered messages.</summary>
public interface IExecutor : IBindLifeScope, IDisposable, IInit
{
    object? InvokeReturn(int msgID, params object?[] args);

    void Invoke(int msgID, params object?[] args);
}
