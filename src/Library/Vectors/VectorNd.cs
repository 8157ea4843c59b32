namespace Orvane_Tools.Core;

/// <summary>
/// Any number of components in double precision. A copy shares its components with the original: who writes one writes
/// both.
/// </summary>
public readonly partial struct VectorNd : IVectorD
{
    public static readonly VectorNd Zero = new([0]);

    double[] Values { get; init; }

    public VectorNd(double[] values) => Values = Components.Copy(values);

    public VectorNd(ValueStore info) => Values = info.Get<double[]>("values");

    /// <summary>Takes the array itself, which nobody else may write then.</summary>
    internal static VectorNd Adopt(double[] values) => new() { Values = values };

    public void GetObjectData(ValueStore info) => info.Add("values", Values);

    public int Dimension => Values.Length;
    public double SqLength => Components.Dot(Values, Values);
    public double Length => Math.Sqrt(SqLength);
    public bool IsNormalized => CommonUtil.Equals(SqLength, 1);
    public bool IsZero => CommonUtil.Equals(SqLength, 0);
    public bool IsNaN => Array.Exists(Values, double.IsNaN);
    public bool IsInfinity => Array.Exists(Values, double.IsInfinity);

    public double this[int index]
    {
        get => Components.At(Values, index);
        set => Components.Set(Values, index, value);
    }

    IVectorD IVector<double, IVectorD>.Create(Func<int, double> component) =>
        Adopt(Components.Create(Dimension, component));

    /// <summary>The same direction with a length of 1; <see cref="CompInv"/> turns each component over.</summary>
    public VectorNd Inv()
    {
        double length = Length;
        return Adopt(Array.ConvertAll(Values, value => value / length));
    }

    /// <summary>1 / x of each component.</summary>
    public VectorNd CompInv() => Adopt(Array.ConvertAll(Values, value => 1 / value));

    public VectorNd Abs() => Adopt(Array.ConvertAll(Values, Math.Abs));

    public VectorNd NegAbs() => -Abs();

    public static double DotP(VectorNd left, VectorNd right) => Components.Dot(left.Values, right.Values);

    public static VectorNd Max(VectorNd left, VectorNd right) =>
        Adopt(Components.Combine(left.Values, right.Values, Math.Max));

    public static VectorNd Min(VectorNd left, VectorNd right) =>
        Adopt(Components.Combine(left.Values, right.Values, Math.Min));

    public static VectorNd operator +(VectorNd left, VectorNd right) =>
        Adopt(Components.Combine(left.Values, right.Values, (a, b) => a + b));

    public static VectorNd operator -(VectorNd left, VectorNd right) =>
        Adopt(Components.Combine(left.Values, right.Values, (a, b) => a - b));

    public static VectorNd operator -(VectorNd vector) => vector * -1;

    public static double operator *(VectorNd left, VectorNd right) => DotP(left, right);

    public static VectorNd operator *(VectorNd vector, double scale) =>
        Adopt(Array.ConvertAll(vector.Values, value => value * scale));

    public static VectorNd operator *(double scale, VectorNd vector) => vector * scale;

    public static VectorNd operator /(VectorNd vector, double divisor) => vector * (1 / divisor);

    /// <summary>Forgives rounding, and zeros that only one of them has at its end.</summary>
    public static bool operator ==(VectorNd left, VectorNd right) => Components.AreClose(left.Values, right.Values);

    public static bool operator !=(VectorNd left, VectorNd right) => !(left == right);

    public override bool Equals(object? obj) => obj is VectorNd other && this == other;

    /// <summary>Of the exact components: vectors that are equal but for rounding may differ here.</summary>
    public override int GetHashCode() => CommonUtil.HashCode(Values);

    public override string ToString() => $"VectorNd[{string.Join(", ", Values)}]";
}
