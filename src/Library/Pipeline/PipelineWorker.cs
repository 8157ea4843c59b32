namespace Orvane_Tools.Pipeline;

/// <summary>A step where items wait until it is their turn. An item at which it fails is lost.</summary>
public abstract class PipelineWorker<Tin, Tout> : PipelineBase<Tout>, IItemReceiver<Tin>
{
    readonly Queue<Tin> queue = [];

    public bool HasWaitingItems => queue.Count > 0;

    public int WaitingItemCount => queue.Count;

    public void AddItem(Tin item) => queue.Enqueue(item);

    protected Tin GetNextItem() => queue.Dequeue();
}

/// <summary>Passes on only the items that stand a test.</summary>
public abstract class PipelineFilter<T> : PipelineWorker<T, T>
{
    public override bool ProcessNextItem()
    {
        if (!HasWaitingItems)
            return false;
        var item = GetNextItem();
        if (Test(item))
            Forward(item);
        return true;
    }

    protected abstract bool Test(T item);
}

/// <summary>Does something with each item and passes it on.</summary>
public abstract class PipelineItemWorker<T> : PipelineWorker<T, T>
{
    public override bool ProcessNextItem()
    {
        if (!HasWaitingItems)
            return false;
        var item = GetNextItem();
        WorkOnItem(item);
        Forward(item);
        return true;
    }

    protected abstract void WorkOnItem(T item);
}

/// <summary>Makes another item of each.</summary>
public abstract class PipelineItemFactory<Tin, Tout> : PipelineWorker<Tin, Tout>
{
    public override bool ProcessNextItem()
    {
        if (!HasWaitingItems)
            return false;
        Forward(GetItem(GetNextItem()));
        return true;
    }

    protected abstract Tout GetItem(Tin item);
}
