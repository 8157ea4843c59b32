namespace Orvane_Tools.Core;

/// <summary>
/// Two numbers in double precision. <c>==</c> forgives rounding; <see cref="Equals(object)"/> doesn't.
/// </summary>
public readonly partial struct Vector2d(double x, double y = 0) : IFixedVector<Vector2d>
{
    public readonly double X = x;
    public readonly double Y = y;

    public static Vector2d Zero => default;
    public static Vector2d One => new(1, 1);
    public static Vector2d NaN => new(double.NaN, double.NaN);

    public Vector2d(ValueStore info) : this(info.Get<double>("X"), info.Get<double>("Y"))
    {
    }

    public void GetObjectData(ValueStore info)
    {
        info.Add("X", X);
        info.Add("Y", Y);
    }

    public int Dimension => 2;
    public double SqLength => this * this;
    public double Length => Math.Sqrt(SqLength);
    public bool IsNormalized => CommonUtil.Equals(SqLength, 1);
    public bool IsZero => CommonUtil.Equals(SqLength, 0);
    public bool IsNaN => double.IsNaN(X) || double.IsNaN(Y);
    public bool IsInfinity => double.IsInfinity(X) || double.IsInfinity(Y);

    public double this[int index] => index switch
    {
        0 => X,
        1 => Y,
        _ => Components.Beyond<double>(index),
    };

    IVectorD IVector<double, IVectorD>.Create(Func<int, double> component) =>
        new Vector2d(component(0), component(1));

    public Vector2d CompInv() => new(1 / X, 1 / Y);

    public Vector2d Abs() => new(Math.Abs(X), Math.Abs(Y));

    public static Vector2d Max(Vector2d left, Vector2d right) =>
        new(Math.Max(left.X, right.X), Math.Max(left.Y, right.Y));

    public static Vector2d Min(Vector2d left, Vector2d right) =>
        new(Math.Min(left.X, right.X), Math.Min(left.Y, right.Y));

    public static Vector2d ComponentProduct(Vector2d left, Vector2d right) =>
        new(left.X * right.X, left.Y * right.Y);

    public static Vector2d operator +(Vector2d left, Vector2d right) => new(left.X + right.X, left.Y + right.Y);

    public static Vector2d operator -(Vector2d left, Vector2d right) => new(left.X - right.X, left.Y - right.Y);

    public static Vector2d operator -(Vector2d vector) => new(-vector.X, -vector.Y);

    public static double operator *(Vector2d left, Vector2d right) => left.X * right.X + left.Y * right.Y;

    public static Vector2d operator *(Vector2d vector, double scale) => new(vector.X * scale, vector.Y * scale);

    public static Vector2d operator *(double scale, Vector2d vector) => vector * scale;

    public static Vector2d operator /(Vector2d vector, double divisor) => new(vector.X / divisor, vector.Y / divisor);

    public static bool operator ==(Vector2d left, Vector2d right) =>
        CommonUtil.Equals(left.X, right.X) && CommonUtil.Equals(left.Y, right.Y);

    public static bool operator !=(Vector2d left, Vector2d right) => !(left == right);

    /// <summary>Exact. A vector with an infinite component isn't even equal to itself.</summary>
    public override bool Equals(object? obj) => obj is Vector2d other && X - other.X == 0 && Y - other.Y == 0;

    public override int GetHashCode() => CommonUtil.HashCode(X, Y);

    public override string ToString() => $"Vector[{X}, {Y}]";
}
