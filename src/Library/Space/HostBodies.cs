using Host;

namespace Orvane_Tools.Core;

/// <summary>Gives a node a body.</summary>
public sealed class HostMeshFilter : Component
{
    public HostMesh? sharedMesh;
}

/// <summary>What a part of a mesh looks like. Whoever draws meshes adds what that takes.</summary>
public class HostMaterial
{
    public string name = "";
}

/// <summary>Says what a body looks like: a material for each part of its mesh.</summary>
public sealed class HostRenderer : Component
{
    public HostMaterial?[] sharedMaterials = [];
}

/// <summary>The shape of a node for whoever wants to know what touches it.</summary>
public abstract class HostCollider : Component;

/// <summary>A box, in the node's own units.</summary>
public sealed class HostBoxCollider : HostCollider
{
    public HostVector3 center;
    public HostVector3 size = HostVector3.One;
}

/// <summary>The shape of a mesh.</summary>
public sealed class HostMeshCollider : HostCollider
{
    public HostMesh? sharedMesh;

    /// <summary>It has no dents, so that questions about it are answered faster.</summary>
    public bool convex;
}
