using Host;

namespace Marrowfel;

/// <summary>Keeps a number of things for another use, as they are. For one thread.</summary>
public sealed class SimplePool<T> where T : class, new()
{
    readonly Stack<T> m_Stack = [];
    int m_MaxSize;

    public SimplePool(int maxSize)
    {
        this.maxSize = maxSize;
    }

    /// <summary>How many it keeps at most; what is above that is dropped at once.</summary>
    public int maxSize
    {
        get => m_MaxSize;
        set
        {
            m_MaxSize = Math.Max(0, value);
            while (m_Stack.Count > m_MaxSize)
                m_Stack.Pop();
        }
    }

    public int Size() => m_Stack.Count;

    public void Clear() => m_Stack.Clear();

    public T Get() => m_Stack.TryPop(out var element) ? element : new();

    /// <summary>Notices when the last thing comes back twice, but not an earlier one.</summary>
    public void Recycle(T element)
    {
        if (m_Stack.TryPeek(out var last) && ReferenceEquals(last, element))
            Log.Info("Internal error. Trying to destroy object that is already released to pool.");
        else if (m_Stack.Count < m_MaxSize)
            m_Stack.Push(element);
    }
}

/// <summary>Empty lists for another use. Each thread has its own.</summary>
public static class ListPool<T>
{
    [ThreadStatic] static SimplePool<List<T>>? _listPool;
    static SimplePool<List<T>> Lists => _listPool ??= new(maxSize: 100);

    public static List<T> Get() => Lists.Get();

    public static void Recycle(List<T>? list)
    {
        if (list is null)
            return;
        list.Clear();
        Lists.Recycle(list);
    }
}
