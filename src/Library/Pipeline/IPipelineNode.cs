namespace Orvane_Tools.Pipeline;

/// <summary>A step of a long job that is done bit by bit.</summary>
public interface IPipelineNode
{
    void Initialize();

    /// <returns>Whether there was something to do.</returns>
    bool ProcessNextItem();
}

/// <summary>A step that others give items to.</summary>
public interface IItemReceiver<in T> : IPipelineNode
{
    void AddItem(T item);
}
