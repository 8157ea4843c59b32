using Host;

namespace Brast;

/// <summary>
/// The asset loader of one scope: collects loads, keeps what they gave, and lets go of all when the scope ends.
/// </summary>
public sealed class ResSubSystem(string panelLabel) : AbstractSystem
{
    readonly List<AssetHandle> assetsHandles = [];
    readonly Dictionary<string, Template> prefabWithNamePair = [];
    readonly List<Node> instanceGOs = [];
    Queue<Func<AssetHandle>> operationTaskQueue = new();
    ResSystem resSystem = null!;
    Action? loadedHandle;
    string uiLabel = panelLabel;

    protected override void OnInit() => resSystem = ThisScope.Need<ResSystem>();

    /// <summary>Queues the load of one asset; a missing one gives null.</summary>
    public void LoadAssetAsync<T>(string key, Action<T?>? completedCall) where T : class =>
        operationTaskQueue.Enqueue(() => Start(App.Current.Assets.Load<T>(key), completedCall));

    /// <summary>Queues the load of all assets with a label. Templates are found by their name from then on.</summary>
    public void LoadAssetsAsync<T>(string key, Action<IReadOnlyList<T>>? completedCall) where T : class =>
        operationTaskQueue.Enqueue(() =>
            Start(App.Current.Assets.LoadAll<T>(key), assets => Keep(key, assets ?? [], completedCall)));

    /// <summary>Queues a load that ends with a new copy of a template.</summary>
    public void InstantiateAsync(string key, Action<Node> call) =>
        LoadAssetAsync<Template>(key, template =>
        {
            if (template != null)
                call(template.Make());
        });

    /// <summary>A new copy of a loaded template, which ends with the scope.</summary>
    public Node? Instantiate(string key)
    {
        var node = GetPrefabWithPair(key)?.Make();
        if (node != null)
            instanceGOs.Add(node);
        return node;
    }

    public Template? GetPrefabWithPair(string name) => prefabWithNamePair.GetValueOrDefault(name);

    public bool AssetLocate<T>(string key) => App.Current.Assets.Has<T>(key);

    /// <summary>Called once everything queued has loaded; the same callback is kept once.</summary>
    public void AddLoadedCall(Action action)
    {
        loadedHandle -= action;
        loadedHandle += action;
    }

    public void SetUILabel(string label) => uiLabel = label;

    /// <summary>Hands everything queued over to be loaded, the scope's panels last.</summary>
    public void Loading()
    {
        if (uiLabel != "")
            LoadAssetsAsync<Template>(uiLabel, null);
        resSystem.AddLoadTask(this, operationTaskQueue, loadedHandle);
        operationTaskQueue = new Queue<Func<AssetHandle>>();
    }

    protected override void Disposeable(bool disposing)
    {
        base.Disposeable(disposing);
        if (!disposing)
            return;
        resSystem.FinishTask(this);
        operationTaskQueue.Clear();
        loadedHandle = null;
        foreach (var handle in assetsHandles.Where(handle => handle.IsValid))
            handle.Release();
        assetsHandles.Clear();
        foreach (var node in instanceGOs)
            node.Destroy();
        instanceGOs.Clear();
    }

    AssetHandle<T> Start<T>(AssetHandle<T> handle, Action<T?>? completedCall) where T : class
    {
        assetsHandles.Add(handle);
        if (completedCall != null)
            handle.WhenDone(done => completedCall(done.Result));
        return handle;
    }

    void Keep<T>(string label, IReadOnlyList<T> assets, Action<IReadOnlyList<T>>? completedCall)
    {
        foreach (var template in assets.OfType<Template>())
            if (!prefabWithNamePair.TryAdd(template.Name, template))
                Log.Error($"label '{label}': a template named '{template.Name}' is loaded already");
        completedCall?.Invoke(assets);
    }
}
