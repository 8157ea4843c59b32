using Orvane_Tools.Core;

namespace Library.Examples;

/// <summary>Moving places in space, and tables of numbers.</summary>
public sealed class Matrices
{
    [Fact]
    public void Turn_first_then_move()
    {
        var turn = Matrix4x4d.RotationZ(Math.PI / 2);
        var move = Matrix4x4d.Translation(new(10, 0, 0));
        var place = new Vector4d(1, 0, 0, 1);

        Assert.True(place * (turn * move) == new Vector4d(10, 1, 0, 1));
    }

    [Fact]
    public void The_way_back()
    {
        var there = Matrix4x4d.RotationY(0.3) * Matrix4x4d.Translation(new(1, 2, 3));
        var back = there.Invert();

        Assert.True(there * back == Matrix4x4d.Identity());
    }

    [Fact]
    public void A_table_of_any_size()
    {
        var pricesPerShop = MatrixFactory.Build(rows: 2, columns: 3, data: [1.0, 2, 3, 2, 2, 2]);
        var basket = new Vector3d(10, 0, 1);

        Assert.Equal(new Vector2d(13, 22), pricesPerShop * basket);
    }
}
