using Orvane_Tools.Collections;
using Orvane_Tools.Core;

namespace Library.Examples;

/// <summary>Things in space that are found by where they are.</summary>
public sealed class Spatial
{
    [Fact]
    public void Who_is_near()
    {
        var birds = new Spatial3DTree<string>(allowDuplicates: false)
        {
            { "robin", new(1, 0, 0) },
            { "wren", new(0, 2, 0) },
            { "eagle", new(80, 300, 20) },
        };

        Assert.Equal(["robin", "wren"], birds.ShapeCast(new Sphere(center: new(0, 0, 0), radius: 5)).Order());
    }

    [Fact]
    public void Who_moves_says_from_where()
    {
        var fish = new PointOctree<string>(center: new(0, 0, 0), size: new(10, 10, 10), allowDuplicates: false);
        fish.Add("carp", new(1, 0, 0));

        Assert.True(fish.MoveItem("carp", from: new(1, 0, 0), to: new(2, 0, 0)));
        Assert.True(fish.Contains("carp", new(2, 0, 0)));
    }

    [Fact]
    public void Large_things_have_boxes()
    {
        var houses = new Simple3DBoundsCollection<string>();
        houses.Add("mill", new(center: new(0, 0, 0), size: new(10, 10, 10)));

        Assert.Equal(["mill"], houses.FindInRadius(new(7, 0, 0), radius: 3));
    }
}
