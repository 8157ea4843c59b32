using System.Numerics;

namespace Host;

/// <summary>Finds what lies in front at a point.</summary>
sealed class HitTest
{
    Node? held;
    Vector2 heldScale;

    /// <summary>
    /// A held node keeps the size that it has now, as far as the pointer is concerned: a button that shrinks under the
    /// finger must not slip away from it.
    /// </summary>
    public void Hold(Node? node)
    {
        held = node;
        heldScale = node?.Scale ?? default;
    }

    /// <summary>The front-most node here and below whose graphic catches the pointer.</summary>
    /// <param name="isWanted">Looks through all others.</param>
    public Node? Find(Node node, Vector2 world, Predicate<Node>? isWanted)
    {
        if (node == held)
            world = AtHeldSize(world);
        if (!node.Active || node.IsGone || node.Clip is { Enabled: true } && !Covers(node, world))
            return null;
        var children = node.Children;
        for (int i = children.Length - 1; i >= 0; i--)
            if (Find(children[i], world, isWanted) is { } hit)
                return hit;
        bool isHit = node.Graphic is { Enabled: true, Catches: true } graphic
            && IsOn(node, world, out var point) && graphic.Hit(point);
        return isHit && isWanted?.Invoke(node) != false ? node : null;
    }

    public bool IsOver(Node node, Vector2 world) => Covers(node, node == held ? AtHeldSize(world) : world);

    bool Covers(Node node, Vector2 world) => IsOn(node, world, out var point) && node.Area.Has(point);

    /// <summary>The point in the node's units; a node that is squeezed to nothing has none.</summary>
    bool IsOn(Node node, Vector2 world, out Vector2 point)
    {
        bool hasSize = Matrix3x2.Invert(node.World, out var back);
        point = Vector2.Transform(world, back);
        return hasSize;
    }

    /// <summary>The point that would be hit if the held node, with all on it, still had its size.</summary>
    Vector2 AtHeldSize(Vector2 world) => IsOn(held!, world, out var point)
        ? Vector2.Transform(point * held!.Scale / heldScale, held.World)
        : world;
}
