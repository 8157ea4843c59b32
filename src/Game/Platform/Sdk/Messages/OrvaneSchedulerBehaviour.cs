using System.Collections.Concurrent;
using Host;

namespace OrvaneSDK;

/// <summary>
/// Hands out a few messages a frame, in their order. It keeps no receiver alive: what was meant for one that is gone is
/// dropped.
/// </summary>
public sealed class OrvaneSchedulerBehaviour : Component, IScheduler
{
    const int MessagesPerFrame = 3;

    readonly ConcurrentQueue<Wrap> _messageQueue = [];
    readonly Thread _mainThread = Thread.CurrentThread;

    readonly record struct Wrap(WeakReference<IMessageCallback> WeakCall, Message Msg);

    public bool EqSchedulerThread() => Thread.CurrentThread == _mainThread;

    public void IntoMessageQueue(IMessageCallback? callback, Message message)
    {
        if (callback is not null)
            _messageQueue.Enqueue(new(new(callback), message));
    }

    public void IntoQueue(Action? task) =>
        throw new NotSupportedException("UnSupported, Please use Schedulers.MainNet.");

    protected override void Update(float dt)
    {
        for (int i = 0; i < MessagesPerFrame && _messageQueue.TryDequeue(out var next); i++)
        {
            if (next.WeakCall.TryGetTarget(out var callback))
                callback.OnMessageReceived(next.Msg);
        }
    }
}
