using Host;
using Orvane_Tools.Core;

namespace Orvane_Tools.Pipeline.Specialized;

/// <summary>Gives other materials to each node that has a renderer.</summary>
public sealed class SetMaterial : PipelineItemWorker<Node>
{
    readonly string[]? materialPaths;
    HostMaterial?[] materials = [];

    public SetMaterial(HostMaterial[]? materials)
    {
        this.materials = materials ?? [];
    }

    /// <summary>They are loaded when the job begins; what isn't found leaves its place empty.</summary>
    public SetMaterial(string[]? materialPaths)
    {
        this.materialPaths = materialPaths ?? [];
    }

    public override void Initialize()
    {
        if (materialPaths != null)
            materials = [.. materialPaths.Select(App.Current.Assets.LoadNow<HostMaterial>)];
    }

    protected override void WorkOnItem(Node item)
    {
        if (!item.Gone() && item.Get<HostRenderer>() is { } renderer)
            renderer.sharedMaterials = materials;
    }
}
