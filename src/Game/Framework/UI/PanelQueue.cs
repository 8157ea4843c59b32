namespace Brast.UI;

/// <summary>One place on a layer that shows one panel at a time; the others wait in line.</summary>
sealed class PanelQueue
{
    readonly Queue<PanelPopData> waiting = new();

    public UIExecutor? Current { get; private set; }

    public void Add(PanelPopData request) => waiting.Enqueue(request);

    /// <summary>Gives the place to the next in line, or frees it.</summary>
    public bool TryAdvance(out PanelPopData next)
    {
        bool found = waiting.TryDequeue(out next);
        Current = found ? next.Executor : null;
        return found;
    }
}
