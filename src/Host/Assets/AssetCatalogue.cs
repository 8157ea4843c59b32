namespace Host;

/// <summary>
/// Everything that the game loads, by address or by label. What an asset is, its recipe says; it is made once and
/// shared by all who load it.
/// </summary>
public sealed class AssetCatalogue
{
    readonly OrderedDictionary<(string Address, Type Type), Asset> assets = [];

    /// <summary>Loads at once instead of on other threads; results still arrive between two frames.</summary>
    public bool IsImmediate { get; set; }

    /// <summary>The recipe runs when the asset is loaded, on any thread.</summary>
    public void Add<T>(string address, Func<T> make, params string[] labels) where T : class =>
        assets.Add((address, typeof(T)), new Asset(address, typeof(T), make, labels));

    public bool Has<T>(string address) => assets.ContainsKey((address, typeof(T)));

    /// <summary>For the few things that are needed before anything else loads; null when missing. They stay.</summary>
    public T? LoadNow<T>(string address) where T : class =>
        assets.TryGetValue((address, typeof(T)), out var asset) ? (T?)asset.Take() : null;

    /// <summary>A missing asset ends done, without a result.</summary>
    public AssetHandle<T> Load<T>(string address) where T : class
    {
        Asset[] wanted = [];
        if (assets.TryGetValue((address, typeof(T)), out var asset))
            wanted = [asset];
        else
            Log.Warning($"no asset '{address}' of type {typeof(T).Name}");
        var handle = new AssetHandle<T>(wanted);
        Work(() => wanted.Length == 0 ? null : (T?)handle.Take(0), handle.Complete);
        return handle;
    }

    /// <summary>All assets of a type that carry the label, in the catalogue's order; there may be none.</summary>
    public AssetHandle<IReadOnlyList<T>> LoadAll<T>(string label) where T : class
    {
        var wanted = assets.Values.Where(asset => asset.Has(typeof(T), label)).ToArray();
        var handle = new AssetHandle<IReadOnlyList<T>>(wanted);
        Work(() => TakeAll<T>(handle, wanted.Length), handle.Complete);
        return handle;
    }

    /// <summary>Frees what no handle holds any more.</summary>
    public void ReleaseUnused()
    {
        int count = assets.Values.Count(asset => asset.Forget());
        if (count > 0)
            Log.Info($"{count} unused assets released");
    }

    /// <summary>One core stays free for the game, which goes on meanwhile.</summary>
    static IReadOnlyList<T> TakeAll<T>(AssetHandle handle, int count) where T : class
    {
        var taken = new T?[count];
        var cores = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount - 1) };
        Parallel.For(0, count, cores, i => taken[i] = (T?)handle.Take(i));
        return [.. taken.OfType<T>()];
    }

    void Work<T>(Func<T> make, Action<T> finish)
    {
        var stage = Stage.Current;
        if (IsImmediate)
            Run();
        else
            Task.Run(Run);

        void Run()
        {
            var made = make();
            stage.Post(_ => finish(made), null);
        }
    }
}
