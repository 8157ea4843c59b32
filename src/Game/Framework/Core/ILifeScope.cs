namespace Brast;

/// <summary>One area of the program: its objects, its place in the tree of scopes and its pause.</summary>
public interface ILifeScope : IDisposable
{
    ILifeScope? Parent { get; }

    /// <summary>Stops <see cref="ITick"/> and <see cref="ILateTick"/>; everything else goes on.</summary>
    bool Pause { get; set; }

    void SetParent(ILifeScope parent);

    void AddChild(ILifeScope child);

    void RemoveChild(ILifeScope child);

    /// <summary>What was registered under exactly this type, here or, when asked, in the nearest parent.</summary>
    T? Get<T>(bool findInParent = false) where T : class;

    void RegisterPauseEvent(Action<bool> action);

    void UnRegisterPauseEvent(Action<bool> action);
}

/// <summary>Shorter ways to ask a scope.</summary>
public static class LifeScopeExtensions
{
    /// <summary>An object that the caller can't do without, from this scope or a parent.</summary>
    public static T Need<T>(this ILifeScope scope) where T : class =>
        scope.Get<T>(findInParent: true)
        ?? throw new InvalidOperationException(
            $"{scope.GetType().Name} and its parents have no {typeof(T).Name}: register it in one of them");
}
