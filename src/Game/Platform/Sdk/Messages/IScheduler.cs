using Host;

namespace OrvaneSDK;

/// <summary>Gets messages, on the thread of the scheduler that brings them.</summary>
public interface IMessageCallback
{
    void OnMessageReceived(Message msg);
}

/// <summary>Brings work from any thread to its own.</summary>
public interface IScheduler
{
    /// <summary>Whether the caller is on that thread already.</summary>
    bool EqSchedulerThread();

    void IntoMessageQueue(IMessageCallback? callback, Message message);

    void IntoQueue(Action? task);
}

/// <summary>The ways to the main thread.</summary>
public static class Schedulers
{
    static IScheduler? mainFrame;

    /// <summary>Brings everything with the next frame.</summary>
    public static IScheduler MainNet { get; } = new OrvaneSchedulerNet();

    /// <summary>Held while a scheduler is made.</summary>
    public static Lock SyncLock { get; } = new();

    /// <summary>Brings a few messages a frame. To be asked for on the main thread first.</summary>
    public static IScheduler MainFrame
    {
        get
        {
            lock (SyncLock)
                return mainFrame ??= new Node("MessageFlowScheduler").Under(Stage.Current.Root)
                    .Add(new OrvaneSchedulerBehaviour());
        }
    }
}
