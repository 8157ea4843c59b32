using Host;
using Utility;

namespace Library.Examples;

/// <summary>Finding a way and walking it.</summary>
public sealed class Paths
{
    [Fact]
    public void Somebody_walks_along_a_path()
    {
        var dog = new Node("Dog");
        var legs = new Agent2D(dog) { Path = [new(0, 0), new(3, 0), new(3, 4)] };
        List<PlayerDir> headings = [];
        legs.SetCall(completed: null, headings.Add, wayAction: null);
        legs.DoPath(moveSp: 1);
        legs.OnUpdate(deltaTime: 2);
        legs.OnUpdate(deltaTime: 3);

        Assert.Equal([PlayerDir.Right, PlayerDir.Up], headings);
        Assert.Equal(2, dog.Y, 0.01f);
    }

    [Fact]
    public void A_way_leads_around_a_wall()
    {
        string[] map =
        [
            "...",
            "##.",
            "...",
        ];
        var search = new AStarJob
        {
            gridMap = cell => map[cell.y][cell.x] == '.',
            size = new(3, 3),
            startGrid = new(0, 0),
            endGrid = new(0, 2),
            path = [],
        };
        search.Execute();

        Assert.Equal([new(0, 2), new(1, 2), new(2, 1), new(1, 0)], search.path);
    }

    [Fact]
    public void A_heap_hands_out_the_smallest_first()
    {
        var heap = new FTBinaryHeap<int>();
        heap.Enqueue(5);
        heap.Enqueue(1);
        heap.Enqueue(3);

        Assert.Equal(1, heap.Dequeue());
    }
}
