using Orvane_Tools.Core;

namespace Library.Tests.Matrices;

public sealed class TransformTests
{
    const double Quarter = Math.PI / 2;

    public static TheoryData<Matrix4x4d, Vector4d, Vector4d> Moves => new()
    {
        { Matrix4x4d.Identity(2), new(1, 1, 1, 1), new(2, 2, 2, 2) },
        { Matrix4x4d.Translation(new(10, 20, 30)), new(1, 2, 3, 1), new(11, 22, 33, 1) },
        { Matrix4x4d.Translation(new(10, 20, 30)), new(1, 2, 3, 0), new(1, 2, 3, 0) },
        { Matrix4x4d.Scale(new Vector3d(2, 3, 4)), new(1, 1, 1, 1), new(2, 3, 4, 1) },
        { Matrix4x4d.RotationX(Quarter), new(0, 1, 0, 1), new(0, 0, 1, 1) },
        { Matrix4x4d.RotationY(Quarter), new(0, 0, 1, 1), new(1, 0, 0, 1) },
        { Matrix4x4d.RotationZ(Quarter), new(1, 0, 0, 1), new(0, 1, 0, 1) },
        { Matrix4x4d.Rotation(new(0, 0, 2), Quarter), new(1, 0, 0, 1), new(0, 1, 0, 1) },
        { Matrix4x4d.LookAt(new(0, 0, 5), new(0, 0, 0), Vector3d.Up), new(0, 0, 0, 1), new(0, 0, -5, 1) },
        { Matrix4x4d.Perspective(Quarter, 1, 1, 3), new(0, 0, -1, 1), new(0, 0, -1, 1) },
        { Matrix4x4d.Perspective(Quarter, 1, 1, 3), new(0, 0, -3, 1), new(0, 0, 3, 3) },
        { Matrix4x4d.Orthographic(2, 2, 0, 1), new(0.5, -0.5, -1, 1), new(0.5, -0.5, 1, 1) },
    };

    [Theory]
    [MemberData(nameof(Moves))]
    public void Moves_a_place(Matrix4x4d matrix, Vector4d place, Vector4d expected)
    {
        Assert.True(place * matrix == expected, $"{place * matrix}");
        Assert.True((Matrix4x4d)matrix.Transpose() * place == expected);
    }

    [Fact]
    public void An_inverse_undoes_its_matrix()
    {
        var random = new Random(3);
        for (int i = 0; i < 1000; i++)
        {
            double[] numbers = CollectionUtil.CreateArray(16, 0.5, _ => random.NextDouble() - 0.5);
            var matrix = (Matrix4x4d)MatrixFactory.Build(4, 4, numbers);
            Assert.Equal(Matrix4x4d.Identity(), matrix * matrix.Invert());
            Assert.Equal(Matrix4x4d.Identity(), matrix.Invert() * matrix);
        }
        Matrix4x4d mirror = new(0, 0, 0, 1, 0, 0, 1, 0, 0, 1, 0, 0, 1, 0, 0, 0);
        Assert.Equal(mirror, mirror.Invert());
    }

    [Fact]
    public void A_flat_matrix_has_no_inverse()
    {
        var flat = Matrix4x4d.Scale(new Vector3d(1, 0, 1));
        Assert.Throws<InvalidOperationException>(flat.Invert);
        Assert.Throws<InvalidOperationException>(((Matrix4x4f)flat).Invert);
        Assert.Throws<InvalidOperationException>(Matrix4x4d.Identity(1e-10).Invert);
    }

    /// <summary>From wherever one looks, and whatever is above, nothing is squeezed.</summary>
    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(0, -3, 0)]
    [InlineData(1, 0, 0)]
    [InlineData(-1, 0, 0)]
    [InlineData(0, 0, 2)]
    public void One_can_look_straight_up(double x, double y, double z)
    {
        var up = new Vector3d(x, y, z);
        foreach (var eye in new[] { up, -up })
        {
            var view = Matrix4x4d.LookAt(eye, Vector3d.Zero, up);
            Assert.True(new Vector4d(0, 0, 0, 1) * view == new Vector4d(0, 0, -up.Length, 1));
            view.Row3 = new(0, 0, 0, 1);
            Assert.Equal(Matrix4x4d.Identity(), view * (Matrix4x4d)view.Transpose());
        }
    }

    [Fact]
    public void Rows_and_columns()
    {
        Matrix3x3d matrix = Matrix3x3d.FromRows(new(1, 0, 0), new(0, 1, 0), new(1, 1, 1));
        Assert.Equal(matrix, Matrix3x3d.FromColumns(new(1, 0, 1), new(0, 1, 1), new(0, 0, 1)));
        Assert.Equal(new Vector3d(4, 5, 3), new Vector3d(1, 2, 3) * matrix);
        Assert.Equal(new Vector3d(1, 2, 6), matrix * new Vector3d(1, 2, 3));
        Assert.Equal((Vector3d.Zero, 1), (matrix.Row(3), matrix.X21));
        Assert.Throws<ArgumentOutOfRangeException>(() => matrix.Column(-1));
    }
}
