using Orvane_Tools.Core;

namespace Utility;

/// <summary>
/// Looks for a way across a grid, always going on from the cell that is nearest to the end. That is quick, but the way
/// needn't be the shortest.
/// </summary>
public struct AStarJob
{
    const int StraightCost = 10;
    const int TiltedCost = 14;

    /// <summary>Whether one can walk on a cell.</summary>
    public Func<HostVector2Int, bool> gridMap;

    public HostVector2Int startGrid;
    public HostVector2Int endGrid;

    /// <summary>Columns and rows.</summary>
    public HostVector2Int size;

    /// <summary>Gets the cells of the way, the end first and without the start.</summary>
    public List<HostVector2Int> path;

    /// <summary>Looks for the nearest cell on which one can walk instead, and puts that into the path.</summary>
    public bool findNearest;

    Cell[] cells;
    List<HostVector2Int> openList;

    /// <summary>What is known of a cell.</summary>
    struct Cell
    {
        public int F;
        public HostVector2Int Parent;
        public bool IsOpen, IsClosed;
    }

    public void Execute()
    {
        cells = new Cell[size.x * size.y];
        openList = [startGrid];
        At(startGrid).IsOpen = true;
        while (openList.Count > 0)
        {
            var current = TakeNearest();
            if (findNearest && gridMap(current))
            {
                path.Add(current);
                return;
            }
            if (!findNearest && current == endGrid)
            {
                WritePath();
                return;
            }
            Expand(current);
        }
    }

    readonly ref Cell At(HostVector2Int cell) => ref cells[cell.x * size.y + cell.y];

    readonly HostVector2Int TakeNearest()
    {
        int nearest = 0;
        for (int i = 1; i < openList.Count; i++)
        {
            if (At(openList[i]).F < At(openList[nearest]).F)
                nearest = i;
        }
        var cell = openList[nearest];
        openList.RemoveAt(nearest);
        At(cell).IsClosed = true;
        return cell;
    }

    readonly void WritePath()
    {
        for (var cell = endGrid; cell != startGrid; cell = At(cell).Parent)
            path.Add(cell);
    }

    readonly void Expand(HostVector2Int cell)
    {
        // A step along an axis costs more on the way to a greater column or row, whichever way it leads.
        int levelCost = StraightCost + Math.Sign(endGrid.x - cell.x);
        int uprightCost = StraightCost + Math.Sign(endGrid.y - cell.y);
        for (int x = -1; x <= 1; x++)
        {
            for (int y = 1; y >= -1; y--)
            {
                int cost = x != 0 && y != 0 ? TiltedCost : x != 0 ? levelCost : uprightCost;
                Offer(new(cell.x + x, cell.y + y), cell, cost);
            }
        }
    }

    readonly void Offer(HostVector2Int cell, HostVector2Int parent, int cost)
    {
        if ((uint)cell.x >= (uint)size.x || (uint)cell.y >= (uint)size.y)
            return;
        ref var known = ref At(cell);
        if (known.IsClosed || !findNearest && !gridMap(cell))
            return;
        known.F = (int)(10 * HostVector2.Distance(new(cell.x, cell.y), new(endGrid.x, endGrid.y))) + cost;
        if (known.IsOpen)
            return;
        known.IsOpen = true;
        known.Parent = parent;
        openList.Add(cell);
    }
}
