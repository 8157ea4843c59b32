using System.Numerics;
using Host;

namespace Tests.Host;

public sealed class NodeTests
{
    [Theory]
    [InlineData(1, 1)]
    [InlineData(-1, 1)]
    [InlineData(1, -2)]
    public void Another_parent_leaves_a_node_as_it_is_seen_if_asked(float mirrorX, float mirrorY)
    {
        var old = new Node { Position = new(3, 4, 1), Angle = 30, Scale = new(2) };
        var next = new Node { Position = new(-5, 1, -2), Angle = -70, Scale = new(0.5f) };
        var node = new Node { Position = new(1, 2, 3), Angle = 20, Scale = new(mirrorX, mirrorY) }.Under(old);
        var (corner, depth) = (node.ToWorld(new(1, 1)), node.WorldDepth);
        node.Under(next, stay: true);
        Assert.Equal(0, Vector2.Distance(corner, node.ToWorld(new(1, 1))), 0.0001);
        Assert.Equal(depth, node.WorldDepth);
        Assert.Equal(mirrorX, MathF.Sign(node.Scale.X));
        Assert.Equal(120, node.Angle, 0.001);

        var place = node.Position;
        node.Under(old);
        Assert.Equal(place, node.Position);
    }

    [Fact]
    public void A_stretched_rectangle_keeps_its_size_under_another_parent_if_asked()
    {
        var (small, large) = (new Node { Size = new(100) }, new Node { Size = new(400), Pivot = new(0) });
        var node = new Node { AnchorMin = new(0), AnchorMax = new(1), SizeDelta = new(-10) }.Under(small);
        node.Under(large, stay: true);
        Assert.Equal((new Vector2(90), Vector3.Zero), (node.Size, node.WorldPosition));
        large.Size = new(500);
        Assert.Equal(new Vector2(190), node.Size);
    }

    [Fact]
    public void Descendants_are_found_by_path_and_a_missing_one_is_named()
    {
        var root = new Node("root");
        var text = root.Child("row").Child("button").Child("Text");
        Assert.Same(text, root.Find("row/button/Text"));
        var fault = Assert.Throws<KeyNotFoundException>(() => root.Find("row/button/text"));
        Assert.Equal("'button' has no child 'text' (path 'row/button/text')", fault.Message);
        Assert.Throws<ArgumentException>(() => root.Under(text));
    }

    [Fact]
    public void Children_keep_the_order_that_they_are_given()
    {
        var root = new Node();
        foreach (char name in "abcd")
            root.Child($"{name}");
        root.Find("b").MoveLast();
        root.Find("d").MoveToPlace(0);
        root.Find("a").Under(root);
        Assert.Equal("dacb", string.Concat(root.Children.ToArray().Select(child => child.Name)));
    }
}
