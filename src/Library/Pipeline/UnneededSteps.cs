using Host;

namespace Orvane_Tools.Pipeline.Specialized;

// Jobs that were written for engines with static nodes, light maps and prefabs can keep these steps. Here there is
// nothing of that kind to change, so they pass all nodes on as they are.

/// <summary>Nodes can always move here: passes each on as it is.</summary>
public sealed class SetStaticFlag(bool flag) : PipelineItemWorker<Node>
{
    public bool Flag => flag;

    protected override void WorkOnItem(Node item)
    {
    }
}

/// <summary>There are no light maps here: passes each node on as it is.</summary>
public sealed class GenerateLightmapUvs : PipelineItemWorker<Node>
{
    protected override void WorkOnItem(Node item)
    {
    }
}

/// <summary>Nodes don't remember what they were copied from: passes each on as it is.</summary>
public sealed class RemovePrefabLink : PipelineItemWorker<Node>
{
    protected override void WorkOnItem(Node item)
    {
    }
}
