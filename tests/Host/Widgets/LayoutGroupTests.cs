using System.Numerics;
using Host;

namespace Tests.Host;

/// <summary>Children of 100 x 50 units, 10 apart, 5 from the edges.</summary>
public sealed class LayoutGroupTests
{
    readonly Stage stage = new();

    [Theory]
    [InlineData(int.MaxValue, false, "-110,0 0,0 110,0", 330, 60)]
    [InlineData(1, false, "0,60 0,0 0,-60", 110, 180)]
    [InlineData(int.MaxValue, true, "-55,30 55,30 0,-30", 220, 120)]
    public void Children_stand_in_rows_columns_and_grids(
        int perLine, bool wrap, string places, float width, float height)
    {
        var node = new Node { Size = new(300, 200) }.Under(stage.Canvas(0));
        var group = node.Add(new LayoutGroup
        {
            Padding = new(5),
            Spacing = new(10),
            Up = Side.Middle,
            PerLine = perLine,
            Wrap = wrap,
        });
        for (int i = 0; i < 4; i++)
            new Node { Size = new(100, 50), Pivot = new(i % 2) }.Under(node);
        stage.Play(0.1f);
        node.Children[1].Active = false;
        stage.Play(0.1f);
        var seen = node.Children.ToArray().Where(child => child.Active)
            .Select(child => child.Position + new Vector3(child.Area.Middle, 0))
            .Select(middle => $"{middle.X:0},{middle.Y:0}");
        Assert.Equal(places, string.Join(' ', seen));
        Assert.Equal(new Vector2(width, height), group.Preferred);
    }
}
