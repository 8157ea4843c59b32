namespace OrvaneSDK;

/// <summary>What a native library calls with an address and a size.</summary>
public interface ITaskRun
{
    void Run(nint ptr, int size);

    IOrvaneAgentDisposable Disposable { get; }
}

/// <summary>Calls without a value, on the scheduler's thread or, without a scheduler, at once.</summary>
public sealed class RunT0(Action call, IOrvaneAgentDisposable disposable, IScheduler? scheduler) : ITaskRun
{
    readonly Action _call = call ?? throw new ArgumentNullException(nameof(call));

    public IOrvaneAgentDisposable Disposable => disposable;

    public void Run(nint ptr, int size)
    {
        if (scheduler is null || scheduler.EqSchedulerThread())
            _call();
        else
            scheduler.IntoQueue(_call);
    }
}

/// <summary>Calls with the record that stands at the address.</summary>
public sealed class RunT1<T>(Action<T?> call, IOrvaneAgentDisposable disposable, IScheduler? scheduler) : ITaskRun
    where T : class, INativeDataReader, new()
{
    readonly Action<T?> _call = call ?? throw new ArgumentNullException(nameof(call));

    public IOrvaneAgentDisposable Disposable => disposable;

    /// <summary>The memory is read at once; it may be gone when the call comes.</summary>
    public void Run(nint ptr, int size)
    {
        var record = ptr == 0 ? null : size <= 0 ? new T() : Message.ReadRecord<T>(Message.Copy(ptr, size)!);
        new RunT0(() => _call(record), disposable, scheduler).Run(ptr, size);
    }
}
