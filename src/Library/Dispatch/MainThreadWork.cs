using System.Collections.Concurrent;
using System.Diagnostics;
using Host;

namespace Orvane_Tools.Components;

/// <summary>What waits for the main thread, and how much of it is done in a frame.</summary>
sealed class MainThreadWork
{
    readonly ConcurrentQueue<MainThreadRequest> requests = [];
    readonly ConcurrentQueue<Action> callbacks = [];
    readonly ConcurrentQueue<MainThreadCondition> conditions = [];
    readonly Stopwatch timer = new();
    volatile Thread? mainThread;
    int maxTimeMs = 30;

    public int MaxTimeMs
    {
        get => maxTimeMs;
        set
        {
            if (value <= 0)
                throw new ArgumentOutOfRangeException(nameof(value), "The max work time must be larger than zero.");
            maxTimeMs = value;
        }
    }

    public void Begin()
    {
        if (mainThread != null && mainThread != Thread.CurrentThread)
        {
            throw new InvalidOperationException(
                "The main thread dispatch has already been initialized from another thread, are you sure you only " +
                "call initialize from the main thread?");
        }
        mainThread = Thread.CurrentThread;
        // Each time, since there may be a new provider; a listener that is there already isn't added again.
        CallProvider.AddUpdateListener(Run);
    }

    public bool CheckAccess() => mainThread != null
        ? mainThread == Thread.CurrentThread
        : throw new InvalidOperationException(
            "The main thread dispatcher has not been initialized. Make sure to call Initialize() at least once from " +
            "the main thread before using the dispatcher.");

    public void Add(MainThreadRequest request) => requests.Enqueue(request);

    public void Add(MainThreadCondition condition) => conditions.Enqueue(condition);

    public void Add(Action callback)
    {
        ArgumentNullException.ThrowIfNull(callback);
        CheckAccess();
        callbacks.Enqueue(callback);
    }

    bool HasTime => timer.ElapsedMilliseconds <= maxTimeMs;

    void Run()
    {
        timer.Restart();
        while (HasTime && requests.TryDequeue(out var request))
            request.Run();
        while (HasTime && callbacks.TryDequeue(out var callback))
            Call(callback);
        TestConditions();
    }

    static void Call(Action callback)
    {
        try
        {
            callback();
        }
        catch (Exception error)
        {
            Log.Error($"An asynchronous call on the main thread caused an exception:\n{error}");
        }
    }

    /// <summary>Each once.</summary>
    void TestConditions()
    {
        for (int left = conditions.Count; left > 0 && conditions.TryDequeue(out var condition); left--)
        {
            if (!condition.TryFinish())
                conditions.Enqueue(condition);
        }
    }
}
