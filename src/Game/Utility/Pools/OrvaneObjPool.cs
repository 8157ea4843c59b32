using Host;

namespace Utility;

/// <summary>
/// Things of one template that are used again and again, the longest idle first. Whoever returns one hides it, and
/// whoever takes one shows and places it.
/// </summary>
public sealed class OrvaneObjPool<T>(Func<Node> o) where T : class
{
    /// <summary>Makes a new one when none is idle.</summary>
    public Func<Node> Obj => o;

    /// <summary>Those that are idle.</summary>
    public Queue<T> Queue { get; } = [];

    public int Count() => Queue.Count;

    public void Preload(int count, Node parent)
    {
        for (int i = 0; i < count; i++)
            PushOne(Obj().Under(parent).Need<T>());
    }

    public T PopOne() => Queue.TryDequeue(out var idle) ? idle : Obj().Need<T>();

    public void PushOne(T option) => Queue.Enqueue(option);

    /// <summary>Forgets those that are idle; they stay where they are.</summary>
    public void Dispose() => Queue.Clear();
}
