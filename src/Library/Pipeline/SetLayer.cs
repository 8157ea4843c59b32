using Host;
using Orvane_Tools.Core;

namespace Orvane_Tools.Pipeline.Specialized;

/// <summary>Puts each node into a layer, which must have a name when the job begins.</summary>
public sealed class SetLayer(string layerName) : PipelineItemWorker<Node>
{
    int layer;

    public SetLayer(int layer) : this(HostLayer.LayerToName(layer))
    {
    }

    public override void Initialize()
    {
        if (string.IsNullOrEmpty(layerName))
            throw new ArgumentException("The layer name cannot be null or empty.");
        layer = HostLayer.NameToLayer(layerName);
        if (layer < 0)
            throw new ArgumentException("There is no layer with the given layer name.");
    }

    protected override void WorkOnItem(Node item)
    {
        if (!item.Gone())
            OrvaneObjectUtil.GetOrAddComponent<HostLayer>(item).layer = layer;
    }
}
