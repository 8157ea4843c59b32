namespace Orvane_Tools.Core;

/// <summary>What each vector of two, three or four components does in its own way; the rest follows from it.</summary>
public interface IFixedVector<TVector> : IVectorD where TVector : struct, IFixedVector<TVector>
{
    static abstract TVector One { get; }

    static abstract TVector operator +(TVector left, TVector right);
    static abstract TVector operator -(TVector left, TVector right);
    static abstract TVector operator -(TVector vector);
    static abstract double operator *(TVector left, TVector right);
    static abstract TVector operator *(TVector vector, double scale);
    static abstract TVector operator /(TVector vector, double divisor);

    static abstract TVector Max(TVector left, TVector right);
    static abstract TVector Min(TVector left, TVector right);

    TVector Abs();

    /// <summary>1 / x of each component.</summary>
    TVector CompInv();
}

/// <summary>
/// What <see cref="Vector2d"/>, <see cref="Vector3d"/> and <see cref="Vector4d"/> have in common, as
/// <c>Vector3d.Distance(a, b)</c> or <c>a.Normalized()</c>.
/// </summary>
public static class FixedVectors
{
    extension<TVector>(TVector vector) where TVector : struct, IFixedVector<TVector>
    {
        /// <summary>The same direction with a length of 1. The zero vector has none and gives no numbers.</summary>
        public TVector Normalized() => vector / vector.Length;

        /// <summary>The same as <c>Normalized</c>; <c>Inverse</c> turns each component over.</summary>
        public TVector Inv() => vector.Normalized();

        public TVector Inverse() => vector.CompInv();

        public TVector NegAbs() => -vector.Abs();

        /// <summary>Adds a number to each component.</summary>
        public TVector Offset(double offset) => vector + TVector.One * offset;

        public static double Dot(TVector left, TVector right) => left * right;

        public static double Distance(TVector a, TVector b) => (b - a).Length;

        public static double SqDistance(TVector a, TVector b) => (b - a).SqLength;

        /// <summary>
        /// From 0 to π. Rounding may carry the cosine of two like directions past 1, where there is no angle.
        /// </summary>
        public static double Angle(TVector first, TVector second) =>
            Math.Acos(Math.Clamp(first * second / (first.Length * second.Length), -1, 1));

        /// <summary>Goes on beyond both ends.</summary>
        public static TVector Lerp(TVector from, TVector to, double lerp) => from + (to - from) * lerp;

        /// <summary>Stops at both ends.</summary>
        public static TVector LerpC(TVector from, TVector to, double lerp) =>
            Lerp(from, to, Math.Clamp(lerp, 0, 1));

        public static TVector Clamp(TVector value, TVector min, TVector max) =>
            TVector.Min(TVector.Max(value, min), max);

        /// <summary>The longer one.</summary>
        public static TVector LengthMax(TVector left, TVector right) =>
            left.SqLength >= right.SqLength ? left : right;

        /// <summary>The shorter one.</summary>
        public static TVector LengthMin(TVector left, TVector right) =>
            left.SqLength <= right.SqLength ? left : right;
    }
}
