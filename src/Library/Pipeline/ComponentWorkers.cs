using Host;
using Orvane_Tools.Core;

namespace Orvane_Tools.Pipeline.Specialized;

/// <summary>Gives each node another component, even if it has such a one.</summary>
public sealed class AddComponent<T> : PipelineItemWorker<Node> where T : Component, new()
{
    protected override void WorkOnItem(Node item)
    {
        if (!item.Gone())
            item.Add<T>();
    }
}

/// <summary>Takes all components of a kind from each node.</summary>
public sealed class RemoveComponents<T> : PipelineItemWorker<Node> where T : Component
{
    protected override void WorkOnItem(Node item) => OrvaneObjectUtil.RemoveComponents<T>(item);
}
