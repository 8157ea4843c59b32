using Host;

namespace Brast;

/// <summary>
/// Runs the loads of all scopes, one loader after another, and tells how far they are. Their completion callbacks wait
/// until the loading screen has closed its bar.
/// </summary>
public sealed class ResSystem : AbstractSystem
{
    /// <summary>The progress of a loading walk that has ended.</summary>
    public const float LoadFinished = 2;

    readonly OrderedDictionary<ResSubSystem, LoadTaskData?> loadTaskDataWithSubSys = [];
    readonly List<AssetHandle> inFlight = [];
    LifetimeMonoUtility monoUtility = null!;
    Action? loadCompletedHandle;
    bool isRunning;

    /// <summary>The largest number of loads at the same time.</summary>
    public int LoadTaskCount { get; set; } = 10;

    /// <summary>From 0 to 1 in each phase; <see cref="LoadFinished"/> at the end.</summary>
    public BindableProperty<float> Process { get; } = new(0);

    public AssetCatalogue? ResourceLocator { get; private set; }

    protected override void OnInit() => monoUtility = ThisScope.Need<LifetimeMonoUtility>();

    /// <summary>
    /// Opens the catalogue, runs one action a frame and then loads what they asked for. An empty entry waits a frame.
    /// </summary>
    public void CatalogInit(Queue<Action?> actions)
    {
        isRunning = true;
        monoUtility.Run(Initialize(actions));
    }

    /// <summary>Takes over a loader's queue; loading starts at once unless something loads already.</summary>
    public void AddLoadTask(ResSubSystem subSystem, Queue<Func<AssetHandle>> taskQueue, Action? completedCall)
    {
        loadTaskDataWithSubSys[subSystem] = new LoadTaskData(taskQueue, completedCall);
        if (isRunning)
            return;
        isRunning = true;
        monoUtility.Run(LoadAll());
    }

    /// <summary>Forgets what a loader still wanted.</summary>
    public void FinishTask(ResSubSystem subSystem)
    {
        if (loadTaskDataWithSubSys.ContainsKey(subSystem))
            loadTaskDataWithSubSys[subSystem] = null;
    }

    /// <summary>Runs the callbacks of all loaders that have finished.</summary>
    public void UILoadFinish()
    {
        var calls = loadCompletedHandle;
        loadCompletedHandle = null;
        calls?.Invoke();
    }

    IEnumerator<float> Initialize(Queue<Action?> actions)
    {
        float taskCount = actions.Count + 1;
        int finished = 0;
        Process.Value = 0;
        ResourceLocator = App.Current.Assets;
        yield return 0;
        finished++;
        while (actions.TryDequeue(out var action))
        {
            finished++;
            Process.Value = finished / taskCount;
            action?.Invoke();
            yield return 0;
        }
        var loading = LoadAll();
        while (loading.MoveNext())
            yield return loading.Current;
    }

    IEnumerator<float> LoadAll()
    {
        Process.Value = 0;
        App.Current.Assets.ReleaseUnused();
        Housekeeping.Clear();
        yield return 0;
        while (FindWaiting() is { } loader)
        {
            var loading = Load(loader, loadTaskDataWithSubSys[loader]!);
            while (loading.MoveNext())
                yield return loading.Current;
        }
        loadTaskDataWithSubSys.Clear();
        // Drawing pictures and computing sounds leaves hundreds of megabytes that the game never needs again.
        Housekeeping.Clear();
        isRunning = false;
        Process.Value = LoadFinished;
    }

    ResSubSystem? FindWaiting()
    {
        foreach (var (loader, task) in loadTaskDataWithSubSys)
            if (task != null)
                return loader;
        return null;
    }

    /// <summary>Ends early when the loader was disposed or got another task meanwhile.</summary>
    IEnumerator<float> Load(ResSubSystem loader, LoadTaskData task)
    {
        float taskCount = task.taskQueue.Count;
        int completedCount = 0;
        inFlight.Clear();
        Process.Value = 0;
        while (loadTaskDataWithSubSys[loader] == task)
        {
            if (inFlight.Count == 0 && task.taskQueue.Count == 0)
            {
                loadCompletedHandle += task.completedCall;
                loadTaskDataWithSubSys[loader] = null;
                yield break;
            }
            while (inFlight.Count < LoadTaskCount && task.taskQueue.TryDequeue(out var operation))
                inFlight.Add(operation());
            completedCount += inFlight.RemoveAll(handle => handle.IsDone);
            Process.Value = (completedCount + inFlight.Sum(handle => handle.Progress)) / taskCount;
            yield return 0;
        }
    }
}
