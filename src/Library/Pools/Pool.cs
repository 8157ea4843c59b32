namespace Orvane_Tools.Pooling;

/// <summary>A pool of things that need nothing to be made.</summary>
public class Pool<T> : PoolBase<T> where T : class, new()
{
    protected override T CreateItem() => new();
}

/// <summary>A pool whose things are made by a function.</summary>
public class SpecializedPool<T>(Func<T> constructor) : PoolBase<T> where T : class
{
    readonly Func<T> constructor = constructor ?? throw new ArgumentNullException(nameof(constructor));

    protected override T CreateItem() => constructor();
}

/// <summary>
/// The pool for such things that all share. Each thread has its own, as with <see cref="GlobalListPool{T}"/>.
/// </summary>
public static class GlobalPool<T> where T : class, new()
{
    [ThreadStatic] static Pool<T>? pool;
    static Pool<T> Pool => pool ??= new();

    public static int MaxSize
    {
        get => Pool.MaxSize;
        set => Pool.MaxSize = value;
    }

    public static T Get() => Pool.Get();

    public static void Put(T item) => Pool.Put(item);
}
