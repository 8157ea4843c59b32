/*
 * Checks collections that find items by their place in space. The main test sends the same random
 * operations to a tree and to a simple list and expects equal answers, so the list serves as the
 * rule. The other tests fix single cases where trees are easily wrong: places on the border
 * between cells, boxes that grow or shrink, coordinates out of range, many items at one point and
 * changes during a walk.
 */
using Orvane_Tools.Collections;
using Orvane_Tools.Core;

namespace Library.Tests.Spatial;

public sealed class PointCollectionTests
{
    /// <summary>
    /// Each read makes new, empty trees. The octrees have a fixed box from 0 to 10, which is just
    /// the range of the random places; the other trees fit their box to the items.
    /// </summary>
    public static TheoryData<IPoint3DCollection<int>> Trees =>
    [
        new PointOctree<int>(new(5), new(10), allowDuplicates: false),
        new PointOctree<int>(new(5), new(10), allowDuplicates: true),
        new Spatial3DTree<int>(allowDuplicates: false),
        new Spatial3DTree<int>(new(0.7f), new(5), allowDuplicates: true),
    ];

    /// <summary>Many items crowd at a few places, many places lie between cells, and at times nearly all go.</summary>
    [Theory]
    [MemberData(nameof(Trees))]
    public void A_tree_answers_like_the_list(IPoint3DCollection<int> tree)
    {
        var random = new Random(1);
        var list = new Simple3DCollection<int>(tree.AllowsDuplicates);
        // Coordinates are tenths from 0 to 10, both ends included, so places on the edge of the
        // octree's box occur too.
        HostVector3 Somewhere() => new(random.Next(101) / 10f, random.Next(101) / 10f, random.Next(101) / 10f);
        var places = CollectionUtil.CreateArray(300, Somewhere(), _ => Somewhere());
        for (int i = 0; i < 16_000; i++)
        {
            // Phases of 2000 steps alternate, beginning with growth, so trees have to cut cells
            // and join them again several times.
            bool isShrinking = i / 2000 % 2 == 1;
            int item = random.Next(4);
            // The inner draw sets a limit from 2 to 300 and the outer one picks below it, so
            // places with a low index come up far more often.
            var place = places[random.Next(random.Next(2, 301))];
            var other = places[random.Next(300)];
            // While growing, one draw in four moves and the rest add. While shrinking, one moves,
            // two remove and one does nothing.
            switch (random.Next(4))
            {
                case 0:
                    Assert.Equal(list.MoveItem(item, place, other), tree.MoveItem(item, place, other));
                    break;
                case 1 or 2 when isShrinking:
                    Assert.Equal(list.Remove(item, place), tree.Remove(item, place));
                    break;
                case 3 when isShrinking:
                    break;
                default:
                    list.Add(item, place);
                    tree.Add(item, place);
                    break;
            }
            Assert.Equal(list.Count, tree.Count);
            Assert.Equal(list.Contains(item, place), tree.Contains(item, place));
            if (i % 100 == 0)
                AssertSameItems(list, tree, place, other);
        }
        tree.Clear();
        Assert.Empty(tree);
    }

    static void AssertSameItems(
        IPoint3DCollection<int> list, IPoint3DCollection<int> tree, HostVector3 place, HostVector3 other)
    {
        // The size can be negative along an axis, and both collections must treat such a box
        // alike.
        var box = new Aabb((place + other) / 2, place - other);
        var ball = new Sphere(place, 3);
        // List and tree may hand out items in different orders, so both are sorted first.
        Assert.Equal(list.Order(), tree.Order());
        Assert.Equal(list.ShapeCast(box).Order(), tree.ShapeCast(box).Order());
        Assert.Equal(list.ShapeCast(ball).Order(), tree.ShapeCast(ball).Order());
        (tree as PointOctree<int>)?.TestIntegrity();
    }

    /// <summary>Rounding may put them on the wrong side.</summary>
    [Fact]
    public void Items_between_two_cells_are_found()
    {
        var tree = new Spatial3DTree<int>(new(0.2f), default, allowDuplicates: false);
        int[] items = [.. Enumerable.Range(0, 1000)];
        var places = CollectionUtil.Map(items, i => new HostVector3(i % 10, i / 10 % 10, i / 100) / 10);
        tree.AddRange(items, places);
        // The 1000 places are all different, so a box without extent must find exactly one item at
        // each.
        Assert.All(places, place => Assert.Single(tree.ShapeCast(new Aabb(place, default))));
    }

    /// <summary>The numbers of a large box are too rough to tell on which side they are.</summary>
    [Fact]
    public void Items_between_two_cells_near_zero_are_found_in_a_large_box()
    {
        var octree = new PointOctree<int>(new(-64.143364f), new(128.2782f), allowDuplicates: true);
        var grid = new Spatial3DTree<int>(new(0.5f), new(-1.2f), allowDuplicates: true);
        // The upper corner of the octree's box lies at about -0.004, the small difference of two
        // numbers near 64. Floats of that size are about 0.000008 apart, so little precision is
        // left there.
        HostVector3 end = new(-64.143364f + 128.2782f / 2);
        HostVector3 border = new(0.05f);
        for (int i = 0; i < 100; i++)
        {
            octree.Add(i, end);
            grid.Add(i, border);
            grid.Add(i, grid.Center);
        }
        // One far item makes the box grow enormously, after which the items at the small border
        // must still be found.
        grid.Add(100, new(5000));
        Assert.Equal(100, octree.ShapeCast(new Aabb(end, default)).Count());
        Assert.Equal(100, grid.ShapeCast(new Aabb(border, default)).Count());
    }

    [Fact]
    public void Items_in_the_corner_of_the_box_are_found_after_it_has_grown()
    {
        var tree = new Spatial3DTree<int>(new(0.1f), new(0.3f), allowDuplicates: true);
        // Taken before the box grows; the 9 added later forces that, and the items at the old
        // corner must still be reached.
        var corner = tree.Root.Start;
        for (int i = 0; i < 100; i++)
            tree.Add(i, corner);
        tree.Add(100, new(9));
        Assert.True(tree.Remove(0, corner));
    }

    [Theory]
    [MemberData(nameof(Trees))]
    public void A_walk_ends_when_something_changes(IPoint3DCollection<int> tree)
    {
        for (int i = 0; i < 200; i++)
            tree.Add(i, new(i / 20f, 5, 5));
        foreach (var walk in new[] { tree, tree.ShapeCast(new Sphere(new(5), 3)) })
        {
            using var steps = walk.GetEnumerator();
            Assert.True(steps.MoveNext());
            // No item -1 exists, so nothing is removed, yet even this call ends a walk that has
            // begun.
            tree.Remove(-1, new(5));
            Assert.Throws<InvalidOperationException>(() => steps.MoveNext());
        }
    }

    [Theory]
    [InlineData(float.NaN)]
    [InlineData(float.PositiveInfinity)]
    [InlineData(float.MaxValue)]
    public void No_tree_takes_what_no_box_can_hold(float x)
    {
        var grid = new Spatial3DTree<string>(allowDuplicates: true) { { "a", default } };
        Assert.Throws<ArgumentOutOfRangeException>(() => grid.Add("b", new(x, 0, 0)));
        Assert.Throws<ArgumentOutOfRangeException>(() => grid.MoveItem("a", default, new(x, 0, 0)));
        // The first pair would be fine, but one bad place rejects the whole range: the count stays
        // 1 and the box keeps its size of 3.
        Assert.Throws<ArgumentOutOfRangeException>(() => grid.AddRange(["b", "c"], [default, new(x, 0, 0)]));
        Assert.Equal((1, new(3)), (grid.Count, grid.Root.Size));
        var octree = new PointOctree<string>(default, new(2), allowDuplicates: true);
        Assert.Throws<ArgumentOutOfRangeException>(() => octree.Add("b", new(x, 0, 0)));
        // Asking about an impossible place is no error, unlike adding there.
        Assert.False(octree.Contains("b", new(x, 0, 0)));
    }

    /// <summary>Though the middle between them can't be told to the last digit.</summary>
    [Theory]
    [InlineData(0.1f, 0.3f)]
    [InlineData(1.4f, 1.7f)]
    public void A_box_around_points_holds_them_and_so_does_an_octree_of_its_size(float from, float to)
    {
        HostVector3[] ends = [new(from), new(to)];
        var box = VectorUtil.Bounds(ends);
        Assert.All(ends, end => Assert.True(box.Contains(end)));
        var octree = new PointOctree<int>(box.center, box.size, allowDuplicates: true);
        // An end that rounding had put outside the octree's box would make Add throw.
        Assert.All(ends, end => octree.Add(0, end));
    }

    [Fact]
    public void A_box_that_takes_in_points_one_after_another_stays_tight()
    {
        var box = new HostBounds(new(1000), default);
        // No point after the first touches the lowest corner, so it may only move by rounding, and
        // such errors must not add up over 1000 steps.
        for (int i = 0; i < 1000; i++)
            box.Encapsulate(new(1000 + i * 0.37f));
        Assert.Equal(1000, box.min.X, 0.1f);
    }

    [Fact]
    public void The_box_around_all_grows_and_shrinks()
    {
        var tree = new Spatial3DTree<int>(allowDuplicates: false) { { 1, new(1.5f, 0, 0) } };
        // A box of size 3 around zero reaches to 1.5, and a point on that edge already needs the
        // next size. Sizes grow fivefold: 15, 75, then 375, the first to hold 100.
        Assert.Equal((new(-7.5f), new(7.5f)), (tree.Root.Start, tree.Root.End));
        tree.Add(2, new(100, 0, 0));
        Assert.Equal((new(375), 1), (tree.Root.Size, tree.TotalCellCount));
        Assert.True(tree.MoveItem(2, new(100, 0, 0), default));
        Assert.Equal(new(15), tree.Root.Size);
        Assert.True(tree.Remove(1, new(1.5f, 0, 0)));
        // The item left lies at zero, where the smallest box is enough.
        Assert.Equal(new(3), tree.Root.Size);
    }

    [Fact]
    public void Items_at_one_point_stop_the_cutting()
    {
        var tree = new Spatial3DTree<int>(allowDuplicates: true);
        var octree = new PointOctree<int>(default, new(3), allowDuplicates: true);
        for (int i = 0; i < 1000; i++)
        {
            tree.Add(i, new(1, 0.1f, 0));
            octree.Add(i, new(1, 0.1f, 0));
        }
        // Cutting can't part items at one point, so it has to end at a fixed depth, here 16.
        Assert.Equal((1000, 16), (tree.Count, tree.Depth));
        Assert.Equal(Enumerable.Range(0, 1000), octree);
    }

    [Fact]
    public void Items_with_boxes_and_balls_are_found_where_they_touch()
    {
        var boxes = new Simple3DBoundsCollection<string>
        {
            { "left", new(new(0), new(2)) },
            { "right", new(new(4, 0, 0), new(2)) },
        };
        // Touching counts: the left box spans -1 to 1, so a ball without radius at its corner
        // finds it. The next box spans 1 to 3 along x and touches both.
        Assert.Equal(["left"], boxes.FindInRadius(new(1, 1, 1), 0));
        Assert.Equal(["left", "right"], boxes.FindInBounds(new(new(2, 0, 0), new(2))));
        Assert.True(boxes.MoveItem("left", new(new(0), new(2)), new(new(9), new(2))));
        Assert.Empty(boxes.FindInRadius(default, 1));

        // The second ball differs by a millionth and counts as the same, so it isn't added.
        // Removal below allows a similar difference in the radius.
        var balls = new Simple3DSphereCollection<string> { { "a", new(1, 2, 3), 1 }, { "a", new(1, 2, 3.000001f), 1 } };
        Assert.Single(balls);
        // The centres are 2 apart, exactly the sum of both radii.
        Assert.Equal(["a"], balls.FindInRadius(new(3, 2, 3), 1));
        Assert.Equal(["a"], balls.FindInBounds(new(new(1, 2, 5), new(2))));
        Assert.True(balls.Remove("a", new(1, 2, 3), 1.0000005f));
    }
}
