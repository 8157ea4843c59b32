using System.Numerics;

namespace Utility;

/// <summary>
/// Things by the rectangles that they cover. A branch that holds many of them hands new ones down to its quarters.
/// All trees share their used branches and leaves, so they belong to the main thread.
/// </summary>
/// <param name="splitCount">Things in a branch from which on it has quarters.</param>
/// <param name="depthLimit">Branches at this depth never have any; the root's is 0.</param>
public sealed partial class QuadTree<T>(int splitCount, int depthLimit, Quad region) where T : class
{
    readonly Branch root = Branch.Take(null, region);
    readonly Dictionary<T, Leaf> leafLookup = [];

    public QuadTree(int splitCount, int depthLimit, float x, float y, float width, float height)
        : this(splitCount, depthLimit, new Quad(x, y, x + width, y + height))
    {
    }

    /// <summary>Adds a thing, or moves one that is there.</summary>
    public void Insert(T value, Quad quad)
    {
        if (leafLookup.Remove(value, out var old))
            old.Drop();
        var branch = root;
        while (branch.QuarterFor(quad) is { } quarter)
            branch = quarter;
        leafLookup.Add(value, Leaf.Take(branch, value, quad));
        branch.Split |= branch.Leaves.Count >= splitCount && branch.Depth < depthLimit;
    }

    public void Insert(T value, float x, float y, float width, float height) =>
        Insert(value, new Quad(x, y, x + width, y + height));

    /// <summary>Puts all that overlaps an area into the list, and tells whether there is any.</summary>
    public bool SearchArea(Quad quad, List<T> values)
    {
        values.Clear();
        root.AddWithin(quad, values);
        return values.Count > 0;
    }

    public bool SearchArea(float x, float y, float width, float height, List<T> values) =>
        SearchArea(new Quad(x, y, x + width, y + height), values);

    /// <summary>Puts all that covers a point into the list, and tells whether there is any.</summary>
    public bool SearchPoint(Vector2 pos, List<T> values)
    {
        values.Clear();
        root.AddAt(pos, values);
        return values.Count > 0;
    }

    public bool SearchPoint(float x, float y, List<T> values) => SearchPoint(new Vector2(x, y), values);

    /// <summary>The first thing that covers a point.</summary>
    public T? SearchPoint(Vector2 pos) => root.FirstAt(pos);

    /// <summary>Puts all others that overlap a thing into the list, and tells whether there is any.</summary>
    public bool FindCollisions(T value, List<T> values)
    {
        values.Clear();
        if (!leafLookup.TryGetValue(value, out var leaf))
            return false;
        leaf.Branch.AddWithin(leaf.Quad, values);
        for (var branch = leaf.Branch.Parent; branch != null; branch = branch.Parent)
            branch.AddOwnWithin(leaf.Quad, values);
        values.Remove(value);
        return values.Count > 0;
    }

    public int CountBranches() => root.Count();

    public void Clear()
    {
        root.Clear();
        leafLookup.Clear();
    }

    /// <summary>Lets go of the branches and leaves that no tree uses any more.</summary>
    public static void ClearPools()
    {
        Branch.Pool.Clear();
        Leaf.Pool.Clear();
    }
}
