using Host;
using Orvane_Tools.Core;

namespace Orvane_Tools.Pipeline.Specialized;

/// <summary>Gives each node the simplest collider for the shape of its mesh, instead of those that it had.</summary>
public sealed class AddCollider : PipelineItemWorker<Node>
{
    protected override void WorkOnItem(Node item)
    {
        if (item.Gone())
            return;
        OrvaneObjectUtil.RemoveComponents<HostCollider>(item);
        if (item.Get<HostMeshFilter>() is not { } filter)
            Log.Warning("Item has no mesh filter, can't generate a collider without mesh.");
        else if (filter.sharedMesh is not { } mesh)
            Log.Warning("There is no mesh defined in the item, can't generate a collider without mesh.");
        else
            item.Add(MakeCollider(mesh));
    }

    static HostCollider MakeCollider(HostMesh mesh)
    {
        if (mesh.subMeshCount > 1)
            return new HostMeshCollider { sharedMesh = mesh };
        int[] triangles = mesh.GetTriangles(0);
        if (MeshUtil.IsCuboid(mesh.vertices, triangles))
            return new HostBoxCollider { center = mesh.bounds.center, size = mesh.bounds.size };
        return new HostMeshCollider { sharedMesh = mesh, convex = MeshUtil.IsConvex(mesh.vertices, triangles) };
    }
}
