namespace Host;

/// <summary>Everything that the game loads, by address or by label. What an asset is, its recipe says.</summary>
public sealed class AssetCatalogue
{
    sealed record Entry(string Address, Type Type, Func<object> Make, string[] Labels);

    readonly Dictionary<(string Address, Type Type), Entry> entries = [];

    /// <summary>Loads at once instead of on other threads; results still arrive between two frames.</summary>
    public bool IsImmediate { get; set; }

    /// <summary>The recipe runs when the asset is loaded, on any thread.</summary>
    public void Add<T>(string address, Func<T> make, params string[] labels) where T : class =>
        entries.Add((address, typeof(T)), new Entry(address, typeof(T), make, labels));

    public bool Has<T>(string address) => entries.ContainsKey((address, typeof(T)));

    /// <summary>A missing asset ends done, without a result.</summary>
    public AssetHandle<T> Load<T>(string address) where T : class
    {
        var handle = new AssetHandle<T>(1);
        var entry = entries.GetValueOrDefault((address, typeof(T)));
        if (entry == null)
            Log.Warning($"no asset '{address}' of type {typeof(T).Name}");
        Work(() => entry == null ? null : Make<T>(entry), handle.Complete);
        return handle;
    }

    /// <summary>For the few small things that the loading screen itself is made of; null when missing.</summary>
    public T? LoadNow<T>(string address) where T : class =>
        entries.TryGetValue((address, typeof(T)), out var entry) ? Make<T>(entry) : null;

    /// <summary>All assets of a type that carry the label, in the order in which they were added; an unknown label has none.</summary>
    public AssetHandle<IReadOnlyList<T>> LoadAll<T>(string label) where T : class
    {
        var wanted = entries.Values.Where(e => e.Type == typeof(T) && e.Labels.Contains(label)).ToArray();
        var handle = new AssetHandle<IReadOnlyList<T>>(wanted.Length);
        Work(() => MakeAll(wanted, handle), handle.Complete);
        return handle;
    }

    static IReadOnlyList<T> MakeAll<T>(Entry[] wanted, AssetHandle<IReadOnlyList<T>> handle) where T : class
    {
        var made = new List<T>();
        foreach (var entry in wanted)
        {
            if (Make<T>(entry) is { } asset)
                made.Add(asset);
            handle.Advance();
        }
        return made;
    }

    static T? Make<T>(Entry entry) where T : class
    {
        try
        {
            return (T)entry.Make();
        }
        catch (Exception error)
        {
            Log.Exception(error, $"asset '{entry.Address}' failed to load");
            return null;
        }
    }

    void Work<T>(Func<T> make, Action<T> finish)
    {
        var stage = Stage.Current;
        if (IsImmediate)
        {
            var made = make();
            stage.Post(_ => finish(made), null);
            return;
        }
        Task.Run(() =>
        {
            var made = make();
            stage.Post(_ => finish(made), null);
        });
    }
}
