namespace Brast;

/// <summary>Objects by the exact type under which they were registered.</summary>
public sealed class IOCContainer
{
    readonly Dictionary<Type, object> instances = [];

    public void Register<T>(T instance) where T : class => instances[typeof(T)] = instance;

    public T? Get<T>() where T : class => instances.GetValueOrDefault(typeof(T)) as T;

    internal void Clear() => instances.Clear();
}
