using Orvane_Tools.Core;

namespace Library.Tests.Vectors;

public sealed class VectorTests
{
    readonly Random random = new(7);

    Vector3d Next() => new(random.NextDouble() - 0.5, random.NextDouble() - 0.5, random.NextDouble() - 0.5);

    static readonly IVectorD Two = new Vector2d(1, 2);
    static readonly IVectorD Three = new Vector3d(10, 20, 30);
    static readonly IVectorD Many = new VectorNd([10, 20, 30]);

    public static TheoryData<IVectorD, IVectorD> Mixed => new()
    {
        { Two.Add(Three), new Vector3d(11, 22, 30) },
        { Two.Subtract(Three), new Vector3d(-9, -18, -30) },
        { Three.Subtract(Two), new Vector3d(9, 18, 30) },
        { Two.Subtract(Many), new VectorNd([-9, -18, -30]) },
        { Many.Subtract(Two), new VectorNd([9, 18, 30]) },
        { Three.Add(Many), new Vector3d(20, 40, 60) },
    };

    [Theory]
    [MemberData(nameof(Mixed))]
    public void The_longer_vector_decides_on_a_result(IVectorD result, IVectorD expected) =>
        Assert.Equal(expected, result);

    [Fact]
    public void Vectors_go_on_with_zeros()
    {
        Assert.Equal((50, 50), (Two.Dot(Three), Many.Dot(Two)));
        Assert.Equal((0, 0), (Two[2], Many[100]));
        Assert.Throws<ArgumentOutOfRangeException>(() => Two[-1]);
        Assert.Throws<ArgumentNullException>(() => Two.Add(null!));
        Assert.True(new VectorNd([1, 2]) == new VectorNd([1, 2, 0]));
        Assert.Equal(new VectorNd([3, 5, 0]), VectorNd.Max(new([1, 5]), new([3, 2, -1])));
        Assert.Equal(new VectorNd([0, 0, -3]), new VectorNd([1, 2]) - new VectorNd([1, 2, 3]));
    }

    [Fact]
    public void Each_vector_lies_in_its_own_direction()
    {
        for (int i = 0; i < 1000; i++)
        {
            var v = Next();
            Assert.Equal(0, Vector3d.Angle(v, v), 1e-7);
            Assert.Equal(Math.PI, Vector3d.Angle(v, -v), 1e-7);
            Assert.True(v.Normalized().IsNormalized);
            Assert.Equal(0, Vector3d.Cross(v, Next()) * v, 1e-9);
        }
        Assert.Equal(double.NaN, Vector2d.Angle(Vector2d.One, Vector2d.Zero));
    }

    [Fact]
    public void Equal_is_exact_and_the_operator_forgives_rounding()
    {
        Vector2d a = new(1, 2), b = new(1, 2 + 1e-10), far = new(double.PositiveInfinity, 0);
        Assert.Equal((true, false), (a == b, a.Equals(b)));
        Assert.Equal((true, false), (far == far + Vector2d.Zero, far.Equals(far)));
        Assert.False(new Vector3d(1, 2, 0).Equals(new Vector4d(1, 2)));
        Assert.Equal(new Vector2d(0.0, 1).GetHashCode(), new Vector2d(-0.0, 1).GetHashCode());
    }

    [Fact]
    public void Rules_that_all_sizes_share()
    {
        Assert.Equal(new Vector2d(0.6, 0.8), new Vector2d(3, 4).Inv());
        Assert.Equal(new Vector4d(1, 0.5, 0.25, 0.125), new Vector4d(1, 2, 4, 8).Inverse());
        Assert.Equal(new Vector2d(4, 8), Vector2d.Lerp(Vector2d.Zero, new(2, 4), 2));
        Assert.Equal(new Vector2d(2, 4), Vector2d.LerpC(Vector2d.Zero, new(2, 4), 2));
        Assert.Equal(new Vector2d(3, 4), Vector2d.LengthMax(new(3, 4), new(4, 3)));
        Assert.True(double.IsNaN(Vector2d.Max(new(1, double.NaN), new(2, 0)).Y));
        Assert.Equal(Vector3d.Forward, Vector3d.Cross(Vector3d.Right, Vector3d.Up));
        Assert.Equal(float.PositiveInfinity, ((HostVector3)new Vector3d(1e300)).X);
    }

    [Fact]
    public void A_factory_takes_the_smallest_class()
    {
        double[] values = [1, 2, 3, 4, 5];
        var vector = VectorFactory.Build(values);
        values[0] = 7;
        Assert.Equal(new VectorNd([1, 2, 3, 4, 5]), vector);
        Assert.Equal(new Vector2d(1, 2), VectorFactory.Build([1, 2]));
        Assert.Throws<ArgumentException>(() => VectorFactory.Build([]));
    }

    [Fact]
    public void Copies_of_a_long_vector_share_their_numbers()
    {
        var vector = new VectorNd([1, 2, 3]);
        var copy = vector;
        copy[1] = 9;
        Assert.Equal("VectorNd[1, 9, 3]", vector.ToString());
        Assert.Throws<ArgumentOutOfRangeException>(() => copy[3] = 1);
    }

    [Fact]
    public void Reads_back_what_it_stored()
    {
        ValueStore four = [], many = [];
        new Vector4d(1, 2, 3, 4).GetObjectData(four);
        new VectorNf([0.5f, 1]).GetObjectData(many);
        Assert.Equal(new Vector4d(1, 2, 3, 4), new Vector4d(four));
        Assert.Equal(new VectorNf([0.5f, 1]), new VectorNf(many));
    }
}
