using Host;

namespace Brast;

/// <summary>What one loader still has to load, and what to call once it has.</summary>
public sealed class LoadTaskData(Queue<Func<AssetHandle>> taskQueue, Action? completedCall)
{
    public readonly Queue<Func<AssetHandle>> taskQueue = taskQueue;
    public readonly Action? completedCall = completedCall;
}
