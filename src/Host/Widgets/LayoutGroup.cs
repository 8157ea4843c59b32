using System.Numerics;

namespace Host;

/// <summary>
/// Puts its node's children side by side: in a row, in a column with <see cref="PerLine"/> 1, or as a grid with
/// <see cref="Wrap"/>. Hidden children leave no gap. It does so again when a size or a child changes; their scale
/// doesn't count, so that they may pop up.
/// </summary>
public sealed class LayoutGroup : Component
{
    int arranged;

    public Edges Padding { get; set; }

    public Vector2 Spacing { get; set; }

    /// <summary>Where each line stands in a wider node.</summary>
    public Side Across { get; set; } = Side.Middle;

    /// <summary>Where all lines stand in a higher node.</summary>
    public Side Up { get; set; }

    /// <summary>The most children in a line.</summary>
    public int PerLine { get; set; } = int.MaxValue;

    /// <summary>Goes on in a new line where the node ends.</summary>
    public bool Wrap { get; set; }

    /// <summary>The room that the children take, with gaps and padding, at the node's present width.</summary>
    public Vector2 Preferred
    {
        get
        {
            var room = Vector2.Zero;
            for (int next = 0; LineFrom(ref next, out var line);)
                room = new(Math.Max(room.X, line.Size.X), room.Y + line.Size.Y + (room.Y > 0 ? Spacing.Y : 0));
            return room + new Vector2(Padding.Across, Padding.Down);
        }
    }

    /// <summary>Puts the children in place now; else it happens at the end of the frame.</summary>
    public void Arrange()
    {
        arranged = Fingerprint();
        var area = Node.Area;
        float top = area.Top - Padding.Top - Up.Before(area.Height - Preferred.Y);
        for (int next = 0, first = 0; LineFrom(ref next, out var line); first = next)
        {
            float left = area.Left + Padding.Left + Across.Before(area.Width - Padding.Across - line.Size.X);
            foreach (var child in Node.Children[first..next])
            {
                if (!Counts(child))
                    continue;
                var size = child.Size;
                var corner = new Vector2(left, top - (line.Size.Y + size.Y) / 2);
                child.Position = new(corner + child.Pivot * size, child.Position.Z);
                left += size.X + Spacing.X;
            }
            top -= line.Size.Y + Spacing.Y;
        }
    }

    protected internal override void LateUpdate(float dt)
    {
        if (arranged != Fingerprint())
            Arrange();
    }

    static bool Counts(Node child) => child.Active && !child.IsGone;

    /// <summary>The line that begins at a child; next is then the first child of the line after it.</summary>
    bool LineFrom(ref int next, out (int Count, Vector2 Size) line)
    {
        line = default;
        float room = Wrap ? Node.Size.X - Padding.Across : float.PositiveInfinity;
        var children = Node.Children;
        for (; next < children.Length; next++)
        {
            if (!Counts(children[next]))
                continue;
            var size = children[next].Size;
            float width = line.Count == 0 ? size.X : line.Size.X + Spacing.X + size.X;
            if (line.Count == PerLine || line.Count > 0 && width > room + 0.01f)
                break;
            line = (line.Count + 1, new(width, Math.Max(line.Size.Y, size.Y)));
        }
        return line.Count > 0;
    }

    /// <summary>Changes with all that matters to the places, but not with them: children may be shaken.</summary>
    int Fingerprint()
    {
        var print = new HashCode();
        print.Add(Node.Size);
        print.Add((Padding, Spacing, Across, Up, PerLine, Wrap));
        foreach (var child in Node.Children)
            if (Counts(child))
                print.Add((child, child.Size));
        return print.ToHashCode();
    }
}
