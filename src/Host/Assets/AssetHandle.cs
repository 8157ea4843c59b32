namespace Host;

/// <summary>One running or finished load.</summary>
public abstract class AssetHandle
{
    readonly Asset[] assets;
    int finished;

    private protected AssetHandle(Asset[] assets) => this.assets = assets;

    public bool IsDone { get; private protected set; }

    /// <summary>False after <see cref="Release"/>.</summary>
    public bool IsValid { get; private set; } = true;

    /// <summary>From 0 to 1.</summary>
    public float Progress => IsDone ? 1 : (float)Volatile.Read(ref finished) / Math.Max(1, assets.Length);

    /// <summary>
    /// The assets are not needed any more; <see cref="AssetCatalogue.ReleaseUnused"/> then frees them. A load that
    /// still runs ends without telling anybody.
    /// </summary>
    public virtual void Release()
    {
        if (!IsValid)
            return;
        IsValid = false;
        if (IsDone)
            ReleaseAssets();
    }

    /// <summary>On any thread.</summary>
    internal object? Take(int index)
    {
        var asset = assets[index].Take();
        Interlocked.Increment(ref finished);
        return asset;
    }

    private protected void ReleaseAssets()
    {
        foreach (var asset in assets)
            asset.Release();
    }
}

/// <summary>A load that ends with a value, or with none when the asset is missing or failed.</summary>
public sealed class AssetHandle<T> : AssetHandle where T : class
{
    Action<AssetHandle<T>>? completed;

    internal AssetHandle(Asset[] assets) : base(assets)
    {
    }

    public T? Result { get; private set; }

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
        completed = null;
    }

    internal void Complete(T? result)
    {
        IsDone = true;
        if (!IsValid)
        {
            ReleaseAssets();
            return;
        }
        Result = result;
        var calls = completed;
        completed = null;
        calls?.Invoke(this);
    }
}
