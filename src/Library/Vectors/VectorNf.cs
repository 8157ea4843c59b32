namespace Orvane_Tools.Core;

/// <summary>Any number of components in single precision; they never change.</summary>
public readonly partial struct VectorNf : IVectorF
{
    public static readonly VectorNf Zero = new([0]);

    float[] Values { get; init; }

    public VectorNf(float[] values) => Values = Components.Copy(values);

    public VectorNf(ValueStore info) => Values = info.Get<float[]>("values");

    /// <summary>Takes the array itself, which nobody else may write then.</summary>
    internal static VectorNf Adopt(float[] values) => new() { Values = values };

    public void GetObjectData(ValueStore info) => info.Add("values", Values);

    public int Dimension => Values.Length;
    public float SqLength => Components.Dot(Values, Values);
    public float Length => MathF.Sqrt(SqLength);
    public bool IsNormalized => CommonUtil.Equals(SqLength, 1);
    public bool IsZero => CommonUtil.Equals(SqLength, 0);
    public bool IsNaN => Array.Exists(Values, float.IsNaN);
    public bool IsInfinity => Array.Exists(Values, float.IsInfinity);

    public float this[int index] => Components.At(Values, index);

    IVectorF IVector<float, IVectorF>.Create(Func<int, float> component) =>
        Adopt(Components.Create(Dimension, component));

    /// <summary>The same direction with a length of 1; <see cref="CompInv"/> turns each component over.</summary>
    public VectorNf Inv()
    {
        float length = Length;
        return Adopt(Array.ConvertAll(Values, value => value / length));
    }

    /// <summary>1 / x of each component.</summary>
    public VectorNf CompInv() => Adopt(Array.ConvertAll(Values, value => 1 / value));

    public VectorNf Abs() => Adopt(Array.ConvertAll(Values, MathF.Abs));

    public VectorNf NegAbs() => -Abs();

    public static float DotP(VectorNf left, VectorNf right) => Components.Dot(left.Values, right.Values);

    public static VectorNf Max(VectorNf left, VectorNf right) =>
        Adopt(Components.Combine(left.Values, right.Values, MathF.Max));

    public static VectorNf Min(VectorNf left, VectorNf right) =>
        Adopt(Components.Combine(left.Values, right.Values, MathF.Min));

    public static VectorNf operator +(VectorNf left, VectorNf right) =>
        Adopt(Components.Combine(left.Values, right.Values, (a, b) => a + b));

    public static VectorNf operator -(VectorNf left, VectorNf right) =>
        Adopt(Components.Combine(left.Values, right.Values, (a, b) => a - b));

    public static VectorNf operator -(VectorNf vector) => vector * -1;

    public static float operator *(VectorNf left, VectorNf right) => DotP(left, right);

    public static VectorNf operator *(VectorNf vector, float scale) =>
        Adopt(Array.ConvertAll(vector.Values, value => value * scale));

    public static VectorNf operator *(float scale, VectorNf vector) => vector * scale;

    public static VectorNf operator /(VectorNf vector, float divisor) => vector * (1 / divisor);

    /// <summary>Forgives rounding, and zeros that only one of them has at its end.</summary>
    public static bool operator ==(VectorNf left, VectorNf right) => Components.AreClose(left.Values, right.Values);

    public static bool operator !=(VectorNf left, VectorNf right) => !(left == right);

    public override bool Equals(object? obj) => obj is VectorNf other && this == other;

    /// <summary>Of the exact components: vectors that are equal but for rounding may differ here.</summary>
    public override int GetHashCode() => CommonUtil.HashCode(Values);

    public override string ToString() => $"VectorNf[{string.Join(", ", Values)}]";
}
