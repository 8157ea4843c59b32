/*
 * Checks pools that lend objects and take them back. One lends the last returned first and
 * disposes of what exceeds its limit, another chooses lists by their capacity. A last test calls
 * shared helpers from many threads and checks that no result is disturbed.
 */
using Orvane_Tools.Collections;
using Orvane_Tools.Core;
using Orvane_Tools.Experimental;
using Orvane_Tools.Pooling;

namespace Library.Tests.Pools;

public sealed class PoolTests
{
    sealed class Item : IReusable, IDisposable
    {
        public int Reused;
        public bool Gone;

        public void Reuse() => Reused++;

        public void Dispose() => Gone = true;
    }

    [Fact]
    public void Lends_the_last_first_and_disposes_of_what_has_no_room()
    {
        var pool = new Pool<Item>();
        Item a = new(), b = new(), c = new(), d = new();
        pool.Put(a);
        pool.Put(b);
        pool.Put(c);
        // Lowering the limit drops from the end, so c goes. After that the pool is full and d is
        // disposed of at once, without being reused.
        pool.MaxSize = 2;
        Assert.Equal((false, false, true), (a.Gone, b.Gone, c.Gone));
        pool.Put(d);
        Assert.Equal((true, 0), (d.Gone, d.Reused));
        Assert.Same(b, pool.Get());
        Assert.Same(a, pool.Get());
        Assert.Equal(1, a.Reused);
        // The limit can't fall below 1.
        pool.MaxSize = -3;
        Assert.Equal(1, pool.MaxSize);
    }

    /// <summary>Lists with room for so many, returned in this order.</summary>
    static ListPool<int> With(params int[] capacities)
    {
        var pool = new ListPool<int>();
        foreach (int capacity in capacities)
            pool.Put(new(capacity));
        return pool;
    }

    [Fact]
    public void Lends_the_smallest_list_that_is_large_enough()
    {
        var pool = With(8, 16, 32, 16);
        // The first three requests for 10 take 16, 16 and 32. The fourth finds only the 8, which
        // is too small, and gets a new list without room; the 8 is left for the request of 0.
        Assert.Equal([16, 16, 32, 0, 8], new[] { 10, 10, 10, 10, 0 }.Select(room => pool.Get(room).Capacity));
    }

    [Fact]
    public void Keeps_the_largest_lists_but_no_huge_ones()
    {
        var pool = With(4, 8, 16, 32, 10_000);
        pool.MaxSize = 2;
        // The limit keeps the two largest. The list of 10,000 comes back cut to 4096, and the
        // third request gets a new one.
        Assert.Equal([32, 4096, 0], new[] { 0, 0, 0 }.Select(room => pool.Get(room).Capacity));
    }

    /// <summary>What borrows from them looks harmless: assets are made on all cores.</summary>
    [Fact]
    public void Pools_that_all_share_serve_every_thread() => Parallel.For(0, 20_000, _ =>
    {
        Assert.Equal([2, 4], CollectionUtil.Filter([1, 2, 3, 4], number => number % 2 == 0));
        var graph = new Graph<int>();
        graph.MakeEdgeAndNodes(1, 2);
        Assert.True(graph.HasEdge(2, 1));
        graph.Clear();
        var mesh = new MeshBuilder();
        mesh.AddFace(mesh.AddVertex(new(0, 0, 0)), mesh.AddVertex(new(1, 0, 0)), mesh.AddVertex(new(0, 1, 0)));
        // Removing vertex 0 leaves two, which close the gap, so the next one gets index 2.
        mesh.RemoveVertex(0, true);
        Assert.Equal(2, mesh.AddVertex(new(2, 2, 2)));
    });
}
