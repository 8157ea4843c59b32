using System.Numerics;

namespace Host;

/// <summary>
/// Keeps its node on a bone of a figure and turns with it: muzzles, hats, things in a hand. Without a bone it stays
/// put.
/// </summary>
public sealed class BoneFollower : Component
{
    public Puppet? Figure { get; set; }

    /// <summary>Empty for none.</summary>
    public string Bone { get; set; } = "";

    /// <summary>In art units of the rest pose, y down.</summary>
    public Vector2 Point { get; set; }

    protected internal override void LateUpdate(float dt) => Follow();

    /// <summary>Called in every frame; call it where the place is needed at once.</summary>
    public void Follow()
    {
        if (Figure.Gone() || !Figure.TryFindArt(Bone, out var toWorld))
            return;
        toWorld *= Figure.Node.World;
        var place = Vector2.Transform(Point, toWorld);
        Node.WorldPosition = new Vector3(place, Node.WorldPosition.Z);
        var parent = Node.Parent?.World ?? Matrix3x2.Identity;
        if (Matrix3x2.Invert(parent, out var toParent))
        {
            var way = Vector2.TransformNormal(Vector2.TransformNormal(Vector2.UnitX, toWorld), toParent);
            Node.Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        }
    }
}
