using System.Reflection;
using System.Runtime.ExceptionServices;
using Host;

namespace Orvane_Tools.Components;

/// <summary>
/// Lets any thread have something done on the main thread, which alone may touch nodes and components. It is done
/// between two frames; what the main thread itself asks for is done at once.
/// </summary>
public static class MainThreadDispatch
{
    static MainThreadWork Work => App.Current.Single<MainThreadWork>();

    /// <summary>The thread that calls this is the main thread from now on.</summary>
    public static void Initialize() => Work.Begin();

    /// <summary>Whether this is the main thread.</summary>
    public static bool CheckAccess() => Work.CheckAccess();

    /// <summary>Milliseconds a frame. What has begun is finished, so that a frame may take longer.</summary>
    public static int MaxWorkTimeMs
    {
        get => Work.MaxTimeMs;
        set => Work.MaxTimeMs = value;
    }

    /// <summary>Nobody waits for it, so it is done after what others wait for. Its errors are in the log.</summary>
    public static void InvokeAsync(Action action) => Work.Add(action);

    /// <inheritdoc cref="InvokeAsync(Action)"/>
    public static void InvokeAsync(Delegate callable, params object?[] arguments) =>
        InvokeAsync(() => { Call(callable, arguments); });

    /// <summary>The task ends when it is done, with the same error if it fails.</summary>
    public static Task Invoke(Action action) => Invoke(action, Timeout.InfiniteTimeSpan);

    /// <inheritdoc cref="Invoke{T}(Func{T}, TimeSpan)"/>
    public static Task Invoke(Action action, TimeSpan timeout)
    {
        return Invoke<object?>(Act, timeout);

        object? Act()
        {
            action();
            return null;
        }
    }

    /// <inheritdoc cref="Invoke(Action)"/>
    public static Task<T> Invoke<T>(Func<T> function) => Invoke(function, Timeout.InfiniteTimeSpan);

    /// <summary>What hasn't begun within this time is never done: the task ends with a timeout error.</summary>
    public static async Task<T> Invoke<T>(Func<T> function, TimeSpan timeout)
    {
        if (CheckAccess())
            return function();
        var request = new MainThreadRequest<T>(function);
        var outcome = request.Outcome.WaitAsync(timeout);       // first: it refuses times that can't be
        Work.Add(request);
        try
        {
            return await outcome.ConfigureAwait(false);
        }
        catch (TimeoutException)
        {
            if (request.TryTake())
                throw;
            return await request.Outcome.ConfigureAwait(false);     // it has begun, or failed with such an error itself
        }
    }

    /// <inheritdoc cref="Invoke(Action)"/>
    public static Task<object?> Invoke(Delegate callable, params object?[] arguments) =>
        Invoke(() => Call(callable, arguments));

    /// <inheritdoc cref="Invoke{T}(Func{T}, TimeSpan)"/>
    public static Task<object?> Invoke(Delegate callable, TimeSpan timeout, params object?[] arguments) =>
        Invoke(() => Call(callable, arguments), timeout);

    /// <summary>
    /// Stops this thread until a condition holds, which is tested on the main thread in every frame, and then does
    /// something there. There is no time limit: the main thread must not wait for this thread meanwhile, and only a
    /// background thread lets the program end.
    /// </summary>
    public static void Await(Func<bool> tester, Action awaiter)
    {
        if (CheckAccess())
        {
            awaiter();
            return;
        }
        var wait = new MainThreadCondition(tester, awaiter);
        Work.Add(wait);
        wait.Outcome.GetAwaiter().GetResult();
    }

    /// <summary>Errors come as they are, not wrapped as those of reflection.</summary>
    static object? Call(Delegate callable, object?[] arguments)
    {
        try
        {
            return callable.DynamicInvoke(arguments);
        }
        catch (TargetInvocationException error) when (error.InnerException != null)
        {
            ExceptionDispatchInfo.Throw(error.InnerException);
            throw;
        }
    }
}
