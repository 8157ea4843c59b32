using System.Numerics;

namespace Host;

/// <summary>An outline in its node's units, for things that are pressed by their shape.</summary>
public sealed class PolygonArea : Component
{
    public Vector2[] Outline = [];

    /// <summary>Counts the edges to the right of a point: an odd number means inside.</summary>
    public bool Contains(Vector2 point)
    {
        bool isInside = false;
        for (int i = 0, before = Outline.Length - 1; i < Outline.Length; before = i++)
        {
            var (a, b) = (Outline[i], Outline[before]);
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
                isInside = !isInside;
        }
        return isInside;
    }
}
