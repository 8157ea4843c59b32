using Orvane_Tools.Collections.Internals;

namespace Orvane_Tools.Collections;

// With each growth the box gets five times as long, so that the old one is the middle cell of the new one.
partial class Spatial3DTree<T>
{
    const int MiddleChild = 62;

    /// <summary>So many lead beyond all numbers, however small the first box is.</summary>
    const int MostGrowths = 128;

    /// <summary>
    /// The first box and those that it grows to. They stay as they are, to the last digit: the next one decides by them
    /// what belongs to its middle cell, also when it comes again.
    /// </summary>
    readonly List<(HostVector3 start, HostVector3 size)> boxes = [];

    /// <summary>How often the box has grown.</summary>
    int growths;

    Spatial3DCell<T> MakeFirstRoot()
    {
        growths = 0;
        boxes.Clear();
        var (start, size) = GetBox(0);
        return Spatial3DCell<T>.GetCell(start, size, false);
    }

    (HostVector3 start, HostVector3 size) GetBox(int growths)
    {
        while (boxes.Count <= growths)
        {
            var size = initialSize * MathF.Pow(Spatial3DCell<T>.SubdivisionAmount, boxes.Count);
            boxes.Add((center - size / 2, size));
        }
        return boxes[growths];
    }

    /// <summary>
    /// Whether the next box has a position in its middle cell. At the edge rounding decides, and what is elsewhere then
    /// wouldn't be found after the next growth.
    /// </summary>
    bool FitsInBox(HostVector3 position, int growths)
    {
        var (start, size) = GetBox(growths + 1);
        return Spatial3DCell<T>.GetChildCellIndex(position, start, size) == MiddleChild;
    }

    /// <summary>How often the box must have grown until a position fits in.</summary>
    int CountGrowths(HostVector3 position, int atLeast)
    {
        for (int count = atLeast; count < MostGrowths; count++)
        {
            if (FitsInBox(position, count))
                return count;
        }
        throw new ArgumentOutOfRangeException(nameof(position), position, "No box can be large enough for it.");
    }

    void GrowTo(int count)
    {
        while (growths < count)
        {
            growths++;
            var (start, size) = GetBox(growths);
            if (root.Children == null)
            {
                (root.Start, root.Size) = (start, size);
                continue;
            }
            var middle = root;
            root = Spatial3DCell<T>.GetCell(start, size, true);
            root.Children![MiddleChild] = middle;
            root.TotalItemAmount = middle.TotalItemAmount;
        }
    }

    void Shrink()
    {
        while (CanShrink())
        {
            growths--;
            if (root.Children == null)
            {
                (root.Start, root.Size) = GetBox(growths);
                continue;
            }
            var outer = root;
            root = outer.Children![MiddleChild]!;
            outer.Children[MiddleChild] = null;
            boxes[growths] = (root.Start, root.Size);
            Spatial3DCell<T>.Pool(outer);
        }
    }

    bool CanShrink()
    {
        if (growths == 0)
            return false;
        return root.Children == null
            ? root.Items.TrueForAll(entry => FitsInBox(entry.Position, growths - 1))
            : root.Children[MiddleChild]?.TotalItemAmount == root.TotalItemAmount;
    }
}
