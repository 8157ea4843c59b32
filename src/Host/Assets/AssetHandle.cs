namespace Host;

/// <summary>One running or finished load.</summary>
public abstract class AssetHandle
{
    public bool IsDone { get; private protected set; }

    /// <summary>False after <see cref="Release"/>.</summary>
    public bool IsValid { get; private set; } = true;

    /// <summary>From 0 to 1.</summary>
    public abstract float Progress { get; }

    public virtual void Release() => IsValid = false;
}

/// <summary>A load that ends with a value, or with none when the asset is missing or failed.</summary>
public sealed class AssetHandle<T>(int steps) : AssetHandle where T : class
{
    int finished;
    Action<AssetHandle<T>>? completed;

    public T? Result { get; private set; }
    public override float Progress => IsDone ? 1 : (float)finished / Math.Max(1, steps);

    /// <summary>Called on the stage's thread, at once when the load is already done.</summary>
    public void WhenDone(Action<AssetHandle<T>> call)
    {
        if (IsDone)
            call(this);
        else
            completed += call;
    }

    public override void Release()
    {
        base.Release();
        Result = null;
    }

    internal void Advance() => finished++;

    internal void Complete(T? result)
    {
        Result = result;
        IsDone = true;
        completed?.Invoke(this);
        completed = null;
    }
}
