using Orvane_Tools.Collections.Internals;

namespace Orvane_Tools.Collections;

// With each growth the box gets five times as long, so that the old one is the middle cell of the new one.
partial class Spatial3DTree<T>
{
    const int MiddleChild = 62;

    /// <summary>So many lead beyond all numbers, however small the first box is.</summary>
    const int MostGrowths = 128;

    /// <summary>How often the box has grown. Sizes come from it, so that rounding doesn't add up.</summary>
    int growths;

    Spatial3DCell<T> MakeFirstRoot()
    {
        growths = 0;
        var (start, size) = GetBox(0);
        return Spatial3DCell<T>.GetCell(start, size, false);
    }

    (HostVector3 start, HostVector3 size) GetBox(int growths)
    {
        var size = initialSize * MathF.Pow(Spatial3DCell<T>.SubdivisionAmount, growths);
        return (center - size / 2, size);
    }

    bool FitsInBox(HostVector3 position, int growths)
    {
        var (start, size) = GetBox(growths);
        return HostVector3.LessThanOrEqualAll(start, position) && HostVector3.LessThanAll(position, start + size);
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
