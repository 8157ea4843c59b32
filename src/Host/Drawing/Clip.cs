using System.Numerics;

namespace Host;

/// <summary>Children are seen and hit only inside the node's rectangle.</summary>
public sealed class Clip : Component
{
    /// <summary>How far outlines and shadows may hang over its edges, across and up.</summary>
    public Vector2 Overhang { get; init; }

    internal Area Opening
    {
        get
        {
            var area = Node.Area;
            return new Area(
                area.Left - Overhang.X, area.Bottom - Overhang.Y, area.Right + Overhang.X, area.Top + Overhang.Y);
        }
    }
}
