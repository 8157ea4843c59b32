/*
 * Checks a heap, an agent that walks along points and a path search on a grid. Time passes for the
 * agent only through OnUpdate, so every position follows from speed and seconds given. The search
 * is set up through the job's fields, and its path is read after Execute.
 */
using Host;
using Orvane_Tools.Core;
using Utility;

namespace Library.Tests.Paths;

public sealed class PathTests
{
    [Fact]
    public void Hands_out_everything_in_order()
    {
        var random = new Random(5);
        // 500 numbers below 200 must contain duplicates, and the fixed seed makes a failure
        // repeatable.
        int[] numbers = [.. Enumerable.Range(0, 500).Select(_ => random.Next(200))];
        var heap = new FTBinaryHeap<int>(0);
        foreach (int number in numbers)
            heap.Enqueue(number);
        // The number itself is ignored: each one just triggers a Dequeue, so the heap is empty
        // afterwards and the next call throws.
        Assert.Equal(numbers.Order(), numbers.Select(_ => heap.Dequeue()));
        Assert.Throws<InvalidOperationException>(() => heap.Dequeue());
        heap.Enqueue(5);
        heap.Enqueue(1);
        Assert.Equal(5, heap.RemoveAtEnd());
    }

    sealed class Guest(int age) : IComparable<Guest>
    {
        public int Age = age;

        public int CompareTo(Guest? other) => Age.CompareTo(other!.Age);
    }

    [Fact]
    public void Notices_who_has_become_smaller()
    {
        var heap = new FTBinaryHeap<Guest>();
        Guest a = new(1), b = new(2), c = new(3);
        foreach (var guest in new[] { a, b, c })
            heap.Enqueue(guest);
        // The heap can't see that an age has changed, so it must be told. The second call passes a
        // guest who was never enqueued and must leave the heap as it is.
        c.Age = 0;
        heap.TryUpAdjust(c);
        heap.TryUpAdjust(new(0));
        Assert.Equal([c, a, b], new[] { heap.Dequeue(), heap.Dequeue(), heap.Dequeue() });
    }

    [Fact]
    public void Walks_stops_and_arrives()
    {
        var walker = new Node { Position = new(9, 9, 5) };
        var agent = new Agent2D(walker) { Path = [new(0, 0), new(3, 0), new(3, 4)] };
        List<string> heard = [];
        agent.SetCall(() => heard.Add("there"), way => heard.Add($"{way}"), point => heard.Add($"{point}"));
        // The walk starts on the first point, not at (9, 9), and leaves the depth of 5 alone. At
        // speed 1, 1.5 seconds lead to x = 1.5; the 3 seconds while stopped don't count; 3.5 more
        // make 5, which is 3 to the right and 2 up.
        agent.DoPath(1);
        agent.OnUpdate(1.5f);
        Assert.Equal(new(1.5f, 0, 5), walker.Position);
        agent.Stop();
        agent.OnUpdate(3);
        agent.Continue();
        agent.OnUpdate(3.5f);
        Assert.Equal(2, walker.Position.Y, 0.001f);
        // Only 2 of the 3 seconds are needed; the agent halts at the last point, and Continue
        // doesn't set it going again.
        agent.OnUpdate(3);
        Assert.Equal(new(3, 4, 5), walker.Position);
        Assert.Equal(["0", "Right", "1", "Up", "there"], heard);
        agent.Continue();
        Assert.False(agent.Moving);

        // A path of one point puts the walker there and arrives without announcing a direction.
        agent.Path = [new(7, 7)];
        agent.DoPath(1);
        agent.OnUpdate(1);
        Assert.Equal(new(7, 7, 5), walker.Position);
        Assert.Equal(["0", "there"], heard[^2..]);
        agent.Path = [];
        Assert.Throws<IndexOutOfRangeException>(() => agent.DoPath(1));
    }

    /// <summary>From S to E; # can't be walked on.</summary>
    [Theory]
    [InlineData(false, "S..E", "3,0 2,0 1,0")]
    [InlineData(false, "S#E", "")]
    [InlineData(false, "S#E/...", "2,0 1,1")]
    [InlineData(true, "S..", "0,0")]
    [InlineData(true, "#E./###/S##", "1,0")]
    public void Finds_a_way_or_the_nearest_free_cell(bool findNearest, string picture, string way)
    {
        // Rows are parted by a slash and x counts along a row. The expected way runs from the end
        // back to the start and leaves the start out; "2,0 1,1" shows that diagonal steps are
        // allowed.
        string[] rows = picture.Split('/');
        HostVector2Int Find(char what)
        {
            int y = Array.FindIndex(rows, row => row.Contains(what));
            return y < 0 ? default : new(rows[y].IndexOf(what), y);
        }

        // True just for the last picture, where S is blocked too. Its only free cells are 1,0 and
        // 2,0, and the nearer one is the answer.
        bool isBlockedStart = findNearest && rows.Length > 1;
        var job = new AStarJob
        {
            gridMap = cell => rows[cell.y][cell.x] != '#' && !(isBlockedStart && rows[cell.y][cell.x] == 'S'),
            size = new(rows[0].Length, rows.Length),
            startGrid = Find('S'),
            endGrid = Find('E'),
            path = [],
            findNearest = findNearest,
        };
        job.Execute();
        Assert.Equal(way, string.Join(" ", job.path.Select(cell => $"{cell.x},{cell.y}")));
    }
}
