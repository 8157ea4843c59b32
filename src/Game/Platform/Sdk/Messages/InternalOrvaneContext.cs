namespace OrvaneSDK;

/// <summary>Remembers the main thread, and numbers things.</summary>
public static class InternalOrvaneContext
{
    static long _sID = 1;

    public static SynchronizationContext? OrvaneSyncContext { get; private set; }

    /// <summary>To be called on the main thread.</summary>
    public static void Install() => OrvaneSyncContext = SynchronizationContext.Current;

    public static bool IsOrvaneThread() =>
        OrvaneSyncContext is not null && SynchronizationContext.Current == OrvaneSyncContext;

    /// <summary>From any thread; the first is 2.</summary>
    public static long NewID() => Interlocked.Increment(ref _sID);
}

/// <summary>Marks the lines of this layer in the log.</summary>
public static class InternalDebug
{
    public static void Log(string message) => Host.Log.Info($"OrvaneAgent-> {message}");
}
