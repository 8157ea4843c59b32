namespace OrvaneSDK;

/// <summary>Something of a native library that has to be given back.</summary>
public interface IOrvaneAgentDisposable
{
    bool Disposed { get; }

    void Dispose();
}

/// <summary>Stands for nothing to give back.</summary>
public sealed class NullOrvaneAgentDisposable : IOrvaneAgentDisposable
{
    public bool Disposed => true;

    public void Dispose()
    {
    }
}

/// <summary>Gives everything back at once. Any thread may use it.</summary>
public sealed class DisposableManager
{
    readonly HashSet<IOrvaneAgentDisposable> _disposables = [];

    public void Add(IOrvaneAgentDisposable? disposable)
    {
        if (disposable is null)
            return;
        lock (_disposables)
            _disposables.Add(disposable);
    }

    public void Remove(IOrvaneAgentDisposable? disposable)
    {
        if (disposable is null)
            return;
        lock (_disposables)
            _disposables.Remove(disposable);
    }

    public void Clear()
    {
        IOrvaneAgentDisposable[] all;
        lock (_disposables)
        {
            all = [.. _disposables];
            _disposables.Clear();
        }
        // Whoever is disposed of may well take itself out here.
        foreach (var disposable in all)
        {
            if (!disposable.Disposed)
                disposable.Dispose();
        }
    }
}
