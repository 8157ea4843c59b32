using System.Numerics;
using Host;
using Utility;

namespace Game.Tests.Utility.Paths;

public class PathFinderTests
{
    const int Size = 7;

    /// <summary>Cells of 2 x 1 around (10, 5).</summary>
    static PathFinder Bake()
    {
        var finder = new PathFinder();
        finder.Bake(Size, Size, 1, new Node(), new Vector2(2, 1), new Vector2(10, 5));
        return finder;
    }

    static int2[] Find(PathFinder finder, int2 from, int2 to)
    {
        var cells = new List<int2>();
        foreach (var place in finder.PathFind(from, to))
            cells.Add(finder.GetBorderPosByLocal(new Vector2(place.X, place.Y)));
        return [.. cells];
    }

    [Fact]
    public void Goes_on_a_slant_first_and_tells_only_where_it_turns()
    {
        var finder = Bake();
        Assert.Equal([new(6, 6)], Find(finder, new(0, 0), new(6, 6)));
        Assert.Equal([new(3, 3), new(3, 6)], Find(finder, new(0, 0), new(3, 6)));
        Assert.Empty(Find(finder, new(2, 2), new(2, 2)));
        Assert.Equal(new Vector3(10, 8, 6), finder.PathFind(new(0, 0), new(3, 6))[^1]);
    }

    /// <summary>Every way must exist, be free and be as short as one found by looking at every cell.</summary>
    [Fact]
    public void Finds_a_shortest_way_wherever_there_is_one()
    {
        var random = new Random(5);
        var finder = Bake();
        for (int round = 0; round < 20_000; round++)
        {
            foreach (var cell in finder.jobGridMap.Cells)
                cell.Walkable = random.Next(100) >= round % 60;
            var from = new int2(random.Next(Size), random.Next(Size));
            var to = new int2(random.Next(Size), random.Next(Size));
            finder.jobGridMap[from].Walkable = true;

            if (from != to)
                Assert.Equal(ShortestWay(finder.jobGridMap, from, to),
                    LengthOf(finder.jobGridMap, from, Find(finder, from, to)));
        }
    }

    /// <summary>Steps cell by cell; -1 when there is no way.</summary>
    static int LengthOf(GridMap map, int2 from, int2[] turns)
    {
        int length = turns.Length == 0 ? -1 : 0;
        foreach (var turn in turns)
            while (from != turn)
            {
                var step = new int2(Math.Sign(turn.x - from.x), Math.Sign(turn.y - from.y));
                from += step;
                length += CostOf(step);
                Assert.True(map.IsFree(from));
            }
        return length;
    }

    static int ShortestWay(GridMap map, int2 from, int2 to)
    {
        var lengths = new Dictionary<int2, int>();
        var open = new PriorityQueue<int2, int>([(from, 0)]);
        while (open.TryDequeue(out var cell, out int length))
        {
            if (!lengths.TryAdd(cell, length))
                continue;
            for (int x = -1; x <= 1; x++)
                for (int y = -1; y <= 1; y++)
                    if (map.IsFree(cell + new int2(x, y)))
                        open.Enqueue(cell + new int2(x, y), length + CostOf(new int2(x, y)));
        }
        return lengths.GetValueOrDefault(to, -1);
    }

    static int CostOf(int2 step) => step.x != 0 && step.y != 0 ? 14 : 10;

    [Fact]
    public void Every_place_has_a_cell()
    {
        var finder = Bake();
        foreach (var cell in finder.jobGridMap.Cells)
            Assert.Equal(cell.Pos, finder.GetBorderPosByLocal(new Vector2(cell.Position.X, cell.Position.Y)));
        Assert.Equal(new(0, 0), finder.GetBorderPosByLocal(new Vector2(5, 2.5f)));        // on a corner of four
        Assert.Equal(new(0, 6), finder.GetBorderPosByLocal(new Vector2(-100, 100)));
        Assert.Equal(new(6, 3), finder.GetBorderPosByLocal(new Vector2(17.01f, 5)));
    }

    [Fact]
    public void A_search_leaves_no_garbage()
    {
        var finder = Bake();
        finder.jobGridMap[new(3, 3)].Walkable = false;
        Search();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++)
            Search();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        void Search()
        {
            finder.GetBorderPosByLocal(finder.PathFind(new(1, 3), new(5, 4))[0].AsVector2());
            finder.PathFind(new(6, 6), new(0, 1));
        }
    }
}
