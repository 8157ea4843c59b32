namespace Orvane_Tools.Components;

/// <summary>Something that the main thread shall do while somebody waits for it.</summary>
abstract class MainThreadRequest
{
    int isTaken;

    /// <summary>Only the first succeeds: the main thread, which does it, or who asked for it and gives up.</summary>
    public bool TryTake() => Interlocked.Exchange(ref isTaken, 1) == 0;

    public abstract void Run();
}

/// <inheritdoc/>
sealed class MainThreadRequest<T>(Func<T> function) : MainThreadRequest
{
    // What waits for it must not go on in the middle of the main thread's work.
    readonly TaskCompletionSource<T> outcome = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public Task<T> Outcome => outcome.Task;

    public override void Run()
    {
        if (!TryTake())
            return;
        try
        {
            outcome.SetResult(function());
        }
        catch (Exception error)
        {
            outcome.SetException(error);
        }
    }
}

/// <summary>Something that the main thread shall do as soon as a condition holds.</summary>
sealed class MainThreadCondition(Func<bool> tester, Action awaiter)
{
    readonly TaskCompletionSource outcome = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public Task Outcome => outcome.Task;

    /// <returns>False if it must be tested again.</returns>
    public bool TryFinish()
    {
        try
        {
            if (!tester())
                return false;
            awaiter();
            outcome.SetResult();
        }
        catch (Exception error)
        {
            outcome.SetException(error);
        }
        return true;
    }
}
