using System.Collections.ObjectModel;

namespace Orvane_Tools.Pipeline;

/// <summary>A step that passes items on to others.</summary>
public abstract class PipelineBase<TOut> : IPipelineNode
{
    readonly List<IItemReceiver<TOut>> outputs = [];

    protected PipelineBase()
    {
        FollowupSteps = outputs.AsReadOnly();
    }

    public ReadOnlyCollection<IItemReceiver<TOut>> FollowupSteps { get; }

    public void AddFollowupStep(IItemReceiver<TOut>? next)
    {
        if (next is not null && !outputs.Contains(next))
            outputs.Add(next);
    }

    public void RemoveFollowupStep(IItemReceiver<TOut> next) => outputs.Remove(next);

    public virtual void Initialize()
    {
    }

    public abstract bool ProcessNextItem();

    protected void Forward(TOut item)
    {
        foreach (var next in outputs)
            next.AddItem(item);
    }
}

/// <summary>Where items come from.</summary>
public abstract class PipelineStart<TOut> : PipelineBase<TOut>
{
    public override bool ProcessNextItem()
    {
        if (!HasItems())
            return false;
        Forward(GetNextItem());
        return true;
    }

    protected abstract TOut GetNextItem();

    protected abstract bool HasItems();
}

/// <summary>Where items end. It has no work of its own, so it needn't be in the graph.</summary>
public class PipelineEnd<T> : IItemReceiver<T>
{
    readonly List<T> collected = [];

    public PipelineEnd()
    {
        Collected = collected.AsReadOnly();
    }

    /// <summary>What has arrived since the last <see cref="Initialize"/>.</summary>
    public ReadOnlyCollection<T> Collected { get; }

    public void AddItem(T item) => collected.Add(item);

    public void Initialize() => collected.Clear();

    public bool ProcessNextItem() => false;
}
