using System.Numerics;
using System.Runtime.InteropServices;
using Host;

namespace Utility;

/// <summary>The ground of a battle as a grid of cells, and the ways across it.</summary>
public sealed class PathFinder
{
    readonly List<Vector3> tempJobPath = [];
    QuadTree<JobPathGrid>? quadTree;
    Quad ground;
    JPSJob job = null!;

    /// <summary>Columns.</summary>
    public int width { get; private set; }

    /// <summary>Rows.</summary>
    public int height { get; private set; }

    /// <summary>What places are measured in.</summary>
    public Node panelParent { get; private set; } = null!;

    /// <summary>The cells; whoever stands on one says so there.</summary>
    public GridMap jobGridMap { get; private set; } = null!;

    /// <summary>Lays a new grid, on which every cell is free.</summary>
    /// <param name="density">Columns and rows in each unit of the size.</param>
    /// <param name="centerOffSet">The grid's middle.</param>
    public void Bake(int sizeX, int sizeY, int density, Node parent, Vector2 cellSize, Vector2 centerOffSet)
    {
        panelParent = parent;
        width = sizeX * density;
        height = sizeY * density;
        jobGridMap = new GridMap(new int2(width, height));
        job = new JPSJob(jobGridMap);
        var low = Corner(0, 0);
        var high = Corner(width, height);
        ground = new Quad(low.X, low.Y, high.X, high.Y);
        quadTree?.Clear();
        quadTree = new QuadTree<JobPathGrid>(width * height, 0, ground);
        for (int column = 0; column < width; column++)
            for (int row = 0; row < height; row++)
                AddCell(column, row);

        void AddCell(int column, int row)
        {
            var from = Corner(column, row);
            var to = Corner(column + 1, row + 1);
            var middle = Corner(column + 0.5f, row + 0.5f);
            var pos = new int2(column, row);
            var cell = new JobPathGrid(pos, new Vector3(middle, row));
            jobGridMap[pos] = cell;
            quadTree.Insert(cell, new Quad(from.X, from.Y, to.X, to.Y));
        }

        // Neighbours get the very same edge, so that no place falls between them.
        Vector2 Corner(float column, float row) =>
            centerOffSet + cellSize * (new Vector2(column, row) - new Vector2(width, height) / 2);
    }

    /// <summary>The cell at a place; for one beside the grid the nearest.</summary>
    public int2 GetBorderPosByLocal(Vector2 position)
    {
        float x = Math.Clamp(position.X, ground.MinX, ground.MaxX);
        float y = Math.Clamp(position.Y, ground.MinY, ground.MaxY);
        return quadTree!.SearchPoint(new Vector2(x, y))!.Pos;
    }

    /// <summary>
    /// The turns and the end of a shortest way around cells that are taken; nothing if there is none. It holds until
    /// the next search.
    /// </summary>
    public ReadOnlySpan<Vector3> PathFind(int2 oriPos, int2 tarPos)
    {
        job.Execute(oriPos, tarPos, tempJobPath);
        return CollectionsMarshal.AsSpan(tempJobPath);
    }
}
