namespace Orvane_Tools.Core;

/// <summary>
/// Four numbers in double precision. <c>==</c> forgives rounding; <see cref="Equals(object)"/> doesn't.
/// </summary>
public readonly partial struct Vector4d(double x, double y = 0, double z = 0, double w = 0) : IFixedVector<Vector4d>
{
    public readonly double X = x;
    public readonly double Y = y;
    public readonly double Z = z;
    public readonly double W = w;

    public static Vector4d Zero => default;
    public static Vector4d One => new(1, 1, 1, 1);
    public static Vector4d NaN => new(double.NaN, double.NaN, double.NaN, double.NaN);

    public Vector4d(ValueStore info)
        : this(info.Get<double>("X"), info.Get<double>("Y"), info.Get<double>("Z"), info.Get<double>("W"))
    {
    }

    public void GetObjectData(ValueStore info)
    {
        info.Add("X", X);
        info.Add("Y", Y);
        info.Add("Z", Z);
        info.Add("W", W);
    }

    public int Dimension => 4;
    public double SqLength => this * this;
    public double Length => Math.Sqrt(SqLength);
    public bool IsNormalized => CommonUtil.Equals(SqLength, 1);
    public bool IsZero => CommonUtil.Equals(SqLength, 0);
    public bool IsNaN => double.IsNaN(X) || double.IsNaN(Y) || double.IsNaN(Z) || double.IsNaN(W);

    public bool IsInfinity =>
        double.IsInfinity(X) || double.IsInfinity(Y) || double.IsInfinity(Z) || double.IsInfinity(W);

    public double this[int index] => index switch
    {
        0 => X,
        1 => Y,
        2 => Z,
        3 => W,
        _ => Components.Beyond<double>(index),
    };

    IVectorD IVector<double, IVectorD>.Create(Func<int, double> component) =>
        new Vector4d(component(0), component(1), component(2), component(3));

    public Vector4d CompInv() => new(1 / X, 1 / Y, 1 / Z, 1 / W);

    public Vector4d Abs() => new(Math.Abs(X), Math.Abs(Y), Math.Abs(Z), Math.Abs(W));

    public static Vector4d Max(Vector4d left, Vector4d right) => new(
        Math.Max(left.X, right.X), Math.Max(left.Y, right.Y), Math.Max(left.Z, right.Z), Math.Max(left.W, right.W));

    public static Vector4d Min(Vector4d left, Vector4d right) => new(
        Math.Min(left.X, right.X), Math.Min(left.Y, right.Y), Math.Min(left.Z, right.Z), Math.Min(left.W, right.W));

    public static Vector4d ComponentProduct(Vector4d left, Vector4d right) =>
        new(left.X * right.X, left.Y * right.Y, left.Z * right.Z, left.W * right.W);

    public static Vector4d operator +(Vector4d left, Vector4d right) =>
        new(left.X + right.X, left.Y + right.Y, left.Z + right.Z, left.W + right.W);

    public static Vector4d operator -(Vector4d left, Vector4d right) =>
        new(left.X - right.X, left.Y - right.Y, left.Z - right.Z, left.W - right.W);

    public static Vector4d operator -(Vector4d vector) => new(-vector.X, -vector.Y, -vector.Z, -vector.W);

    public static double operator *(Vector4d left, Vector4d right) =>
        left.X * right.X + left.Y * right.Y + left.Z * right.Z + left.W * right.W;

    public static Vector4d operator *(Vector4d vector, double scale) =>
        new(vector.X * scale, vector.Y * scale, vector.Z * scale, vector.W * scale);

    public static Vector4d operator *(double scale, Vector4d vector) => vector * scale;

    public static Vector4d operator /(Vector4d vector, double divisor) =>
        new(vector.X / divisor, vector.Y / divisor, vector.Z / divisor, vector.W / divisor);

    public static bool operator ==(Vector4d left, Vector4d right) =>
        CommonUtil.Equals(left.X, right.X) && CommonUtil.Equals(left.Y, right.Y)
        && CommonUtil.Equals(left.Z, right.Z) && CommonUtil.Equals(left.W, right.W);

    public static bool operator !=(Vector4d left, Vector4d right) => !(left == right);

    /// <summary>Exact. A vector with an infinite component isn't even equal to itself.</summary>
    public override bool Equals(object? obj) => obj is Vector4d other
        && X - other.X == 0 && Y - other.Y == 0 && Z - other.Z == 0 && W - other.W == 0;

    public override int GetHashCode() => CommonUtil.HashCode(X, Y, Z, W);

    public override string ToString() => $"Vector[{X}, {Y}, {Z}, {W}]";
}
