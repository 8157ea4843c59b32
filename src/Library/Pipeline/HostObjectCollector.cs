using Host;
using Orvane_Tools.Core;

namespace Orvane_Tools.Pipeline.Specialized;

/// <summary>Brings everything that is shown on the stage at the beginning, parents first.</summary>
public sealed class HostObjectCollector : PipelineStart<Node>
{
    List<Node> allHostObjects = [];
    int index;

    public int AmountLeft => allHostObjects.Count - index;

    /// <summary>The stage's own branches, the field and the canvases, don't count as things on it.</summary>
    public override void Initialize()
    {
        var stage = Stage.Current;
        Node[] own = [stage.Field, .. Stage.Layers.Select((_, layer) => stage.Canvas(layer))];
        allHostObjects = OrvaneObjectUtil.FindShown(stage.Root);
        allHostObjects.RemoveAll(own.Contains);
        index = 0;
    }

    protected override bool HasItems() => AmountLeft > 0;

    protected override Node GetNextItem() => allHostObjects[index++];
}
