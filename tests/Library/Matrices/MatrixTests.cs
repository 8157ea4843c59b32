using System.Globalization;
using System.Runtime.Serialization;
using Orvane_Tools.Core;

namespace Library.Tests.Matrices;

public sealed class MatrixTests
{
    static readonly MatrixD Wide = MatrixFactory.Build(2, 3, [1.0, 2, 3, 4, 5, 6]);

    [Fact]
    public void A_size_decides_on_the_class()
    {
        Assert.IsType<Matrix3x3d>(MatrixFactory.ZeroD(3, 3));
        Assert.IsType<Matrix4x4f>(MatrixFactory.IdentityF(4));
        Assert.IsType<MatrixMxNd>(Wide.Transpose());
        Assert.IsType<Matrix3x3d>(Wide.Transpose() * Wide);
        Assert.IsType<Matrix4x4d>(new MatrixMxNd(4, 4).Clone());
        Assert.IsType<Matrix3x3f>((MatrixF)new Matrix3x3d());
    }

    [Fact]
    public void Arithmetic_of_any_size()
    {
        Assert.Equal(MatrixFactory.Build(2, 2, [14.0, 32, 32, 77]), Wide * Wide.Transpose());
        Assert.Equal(Wide * 2, Wide + Wide);
        Assert.Equal(-Wide, Wide - 2 * Wide);
        Assert.Equal(new Vector3d(9, 12, 15), new Vector2d(1, 2) * Wide);
        Assert.Equal(new Vector2d(6, 15), Wide * new Vector3d(1, 1, 1));
        Assert.Equal(new VectorNf([6, 15]), (MatrixF)Wide * new VectorNf([1, 1, 1]));
        Assert.Equal(new Vector2d(3, 6), Wide.Column(2));
        Assert.Equal((6, 6), (Wide[5], Wide[1, 2]));
    }

    public static TheoryData<Action, string> Faults => new()
    {
        { () => _ = Wide[6], "The index must be between 0 (inclusive) and rows*columns = 6 (exclusive)." },
        { () => _ = Wide[-1, 7], "The row must be between 0 (inclusive) and 2 (exclusive)." },
        { () => _ = Wide * Wide, "The amount of columns of the left matrix mismatch the amount of rows" },
        { () => Wide.Add(Wide.Transpose()), "The other matrix has the wrong size (Size: 3x2, Required: 2x3" },
        { () => _ = Wide * new Vector2d(1, 1), "The dimension of the vector must match the amount of columns" },
        { () => MatrixFactory.ZeroD(2, -1), "At least one column is required." },
        { () => MatrixFactory.Build(0, 5, Array.Empty<double>()), "A matrix needs at least one row." },
        { () => MatrixFactory.Build(2, 3, [1f]), "The data doesn't match the dimension of the matrix.." },
        { () => MatrixFactory.Build(2, [[1.0, 2, 3]]), "No row can be longer than the provided column amount." },
        { () => new MatrixMxNd(2, 2, [1]), "The data length must be equal to rows*columns." },
    };

    [Theory]
    [MemberData(nameof(Faults))]
    public void Wrong_sizes_are_told(Action action, string message) =>
        Assert.StartsWith(message, Assert.ThrowsAny<ArgumentException>(action).Message);

    [Fact]
    public void Equality_forgives_rounding_but_not_null()
    {
        MatrixD? none = null;
        Assert.False(none == null);
        var almost = Wide + MatrixFactory.OneD(2, 3, 5e-10);
        Assert.True(Wide == almost);
        Assert.False(Wide == MatrixFactory.OneD(2, 3, double.NaN) + Wide);
        var general = new MatrixMxNd(3, 3);
        var small = new Matrix3x3d();
        Assert.Equal((true, true, false), (general == small, general.Equals(small), small.Equals(general)));
    }

    [Fact]
    public void Rows_may_be_short_or_missing() =>
        Assert.Equal(MatrixFactory.Build(new double[,] { { 0, 0, 0 }, { 1, 0, 0 }, { 3, 4, 5 } }),
            MatrixFactory.Build(3, [null, [1.0], [3.0, 4, 5]]));

    [Fact]
    public void A_table_for_people()
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        var matrix = MatrixFactory.Build(2, 2, [1.5, -20, 300, 12345]);
        Assert.Equal("MatrixUtil 2x2 (Double)\n 1.5       -20\n 300  1.2345e4", matrix.ToString());
    }

    [Fact]
    public void Small_values_become_zero()
    {
        var matrix = MatrixFactory.Build(1, 3, [-0.05, double.NaN, 2]);
        matrix.CoerceZero(0.1);
        Assert.Equal([0, double.NaN, 2], new[] { matrix[0], matrix[1], matrix[2] });
    }

    static ValueStore Store(MatrixD matrix)
    {
        ValueStore store = [];
        matrix.GetObjectData(store);
        return store;
    }

    [Fact]
    public void Reads_back_what_it_stored()
    {
        var store = Store(MatrixFactory.Build(2, 3, [1, 2.5, -3, 4, 5, 1 / 3.0]));
        Assert.Equal("1 2.5 -3;4 5 0.3333333333333333", store["data"]);
        Assert.Equal(1 / 3.0, new MatrixMxNd(store)[1, 2]);
        var turn = Matrix4x4d.RotationX(1);
        Assert.Equal(turn, new Matrix4x4d(Store(turn)));
        Assert.Throws<SerializationException>(() => new Matrix3x3d(Store(turn)));
    }

    [Theory]
    [InlineData(2, 2, "1 2;3")]
    [InlineData(2, 2, "1 2;3 4;")]
    [InlineData(2, 2, "1 x;3 4")]
    [InlineData(1, int.MaxValue, "1")]
    [InlineData(65536, 65536, null)]
    [InlineData(-1, -1, null)]
    public void Refuses_a_damaged_store(int rows, int columns, string? data) => Assert.Throws<SerializationException>(
        () => new MatrixMxNd(new ValueStore { { "rows", rows }, { "columns", columns }, { "data", data } }));
}
