namespace Orvane_Tools.Core;

/// <summary>
/// Three numbers in double precision. <c>==</c> forgives rounding; <see cref="Equals(object)"/> doesn't.
/// </summary>
public readonly partial struct Vector3d(double x, double y = 0, double z = 0) : IFixedVector<Vector3d>
{
    public readonly double X = x;
    public readonly double Y = y;
    public readonly double Z = z;

    public static Vector3d Zero => default;
    public static Vector3d One => new(1, 1, 1);
    public static Vector3d NaN => new(double.NaN, double.NaN, double.NaN);
    public static Vector3d Right => new(1, 0, 0);
    public static Vector3d Left => new(-1, 0, 0);
    public static Vector3d Up => new(0, 1, 0);
    public static Vector3d Down => new(0, -1, 0);
    public static Vector3d Forward => new(0, 0, 1);
    public static Vector3d Back => new(0, 0, -1);

    public Vector3d(ValueStore info) : this(info.Get<double>("X"), info.Get<double>("Y"), info.Get<double>("Z"))
    {
    }

    public void GetObjectData(ValueStore info)
    {
        info.Add("X", X);
        info.Add("Y", Y);
        info.Add("Z", Z);
    }

    public int Dimension => 3;
    public double SqLength => this * this;
    public double Length => Math.Sqrt(SqLength);
    public bool IsNormalized => CommonUtil.Equals(SqLength, 1);
    public bool IsZero => CommonUtil.Equals(SqLength, 0);
    public bool IsNaN => double.IsNaN(X) || double.IsNaN(Y) || double.IsNaN(Z);
    public bool IsInfinity => double.IsInfinity(X) || double.IsInfinity(Y) || double.IsInfinity(Z);

    public double this[int index] => index switch
    {
        0 => X,
        1 => Y,
        2 => Z,
        _ => Components.Beyond<double>(index),
    };

    IVectorD IVector<double, IVectorD>.Create(Func<int, double> component) =>
        new Vector3d(component(0), component(1), component(2));

    public Vector3d CompInv() => new(1 / X, 1 / Y, 1 / Z);

    public Vector3d Abs() => new(Math.Abs(X), Math.Abs(Y), Math.Abs(Z));

    public static Vector3d Max(Vector3d left, Vector3d right) =>
        new(Math.Max(left.X, right.X), Math.Max(left.Y, right.Y), Math.Max(left.Z, right.Z));

    public static Vector3d Min(Vector3d left, Vector3d right) =>
        new(Math.Min(left.X, right.X), Math.Min(left.Y, right.Y), Math.Min(left.Z, right.Z));

    public static Vector3d ComponentProduct(Vector3d left, Vector3d right) =>
        new(left.X * right.X, left.Y * right.Y, left.Z * right.Z);

    /// <summary>Stands upright on both: <see cref="Right"/> and <see cref="Up"/> give <see cref="Forward"/>.</summary>
    public static Vector3d Cross(Vector3d left, Vector3d right) => new(
        left.Y * right.Z - left.Z * right.Y,
        left.Z * right.X - left.X * right.Z,
        left.X * right.Y - left.Y * right.X);

    /// <summary>The place that lies so far from a towards b, and so far towards c.</summary>
    public static Vector3d BaryCentric(Vector3d a, Vector3d b, Vector3d c, double u, double v) =>
        a + (b - a) * u + (c - a) * v;

    public static Vector3d operator +(Vector3d left, Vector3d right) =>
        new(left.X + right.X, left.Y + right.Y, left.Z + right.Z);

    public static Vector3d operator -(Vector3d left, Vector3d right) =>
        new(left.X - right.X, left.Y - right.Y, left.Z - right.Z);

    public static Vector3d operator -(Vector3d vector) => new(-vector.X, -vector.Y, -vector.Z);

    public static double operator *(Vector3d left, Vector3d right) =>
        left.X * right.X + left.Y * right.Y + left.Z * right.Z;

    public static Vector3d operator *(Vector3d vector, double scale) =>
        new(vector.X * scale, vector.Y * scale, vector.Z * scale);

    public static Vector3d operator *(double scale, Vector3d vector) => vector * scale;

    public static Vector3d operator /(Vector3d vector, double divisor) =>
        new(vector.X / divisor, vector.Y / divisor, vector.Z / divisor);

    public static bool operator ==(Vector3d left, Vector3d right) =>
        CommonUtil.Equals(left.X, right.X) && CommonUtil.Equals(left.Y, right.Y) && CommonUtil.Equals(left.Z, right.Z);

    public static bool operator !=(Vector3d left, Vector3d right) => !(left == right);

    /// <summary>Exact. A vector with an infinite component isn't even equal to itself.</summary>
    public override bool Equals(object? obj) =>
        obj is Vector3d other && X - other.X == 0 && Y - other.Y == 0 && Z - other.Z == 0;

    public override int GetHashCode() => CommonUtil.HashCode(X, Y, Z);

    public override string ToString() => $"Vector[{X}, {Y}, {Z}]";
}
