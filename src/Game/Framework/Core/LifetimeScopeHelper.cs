namespace Brast;

/// <summary>All scopes that live, by their class, and the pause of them all.</summary>
public static class LifetimeScopeHelper
{
    // A game belongs to the thread of its stage, so tests can run side by side.
    [ThreadStatic] static OrderedDictionary<Type, LifetimeScope>? lifetimeScopes;
    [ThreadStatic] static bool pause;

    static OrderedDictionary<Type, LifetimeScope> LifetimeScopes => lifetimeScopes ??= [];

    /// <summary>Scopes that are made later start with this value.</summary>
    public static bool Pause
    {
        get => pause;
        set
        {
            if (pause == value)
                return;
            pause = value;
            foreach (var scope in LifetimeScopes.Values.ToArray())
                scope.Pause = value;
        }
    }

    public static LifetimeScope? GetLifeScopeByType(Type type) => LifetimeScopes.GetValueOrDefault(type);

    internal static void AddLifetimeScope(LifetimeScope scope) => LifetimeScopes.Add(scope.GetType(), scope);

    internal static void RemoveLifetimeScope(LifetimeScope scope) => LifetimeScopes.Remove(scope.GetType());
}
