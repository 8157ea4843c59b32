using System.Numerics;

namespace Orvane_Tools.Core;

/// <summary>A vector of whatever size and precision.</summary>
public interface IVector
{
    int Dimension { get; }

    bool IsNormalized { get; }

    bool IsZero { get; }
}

/// <summary>
/// A vector whose size needn't be known. Vectors of different sizes go together: the shorter one reads as if it went on
/// with zeros, and a result is like the longer one.
/// </summary>
public interface IVector<T, TVector> : IVector
    where T : IFloatingPointIeee754<T>
    where TVector : IVector<T, TVector>
{
    bool IsInfinity { get; }

    bool IsNaN { get; }

    /// <summary>0 beyond the last component.</summary>
    T this[int index] { get; }

    T Length { get; }

    T SqLength { get; }

    /// <summary>A vector of the same type and size with other components.</summary>
    TVector Create(Func<int, T> component);

    TVector Add(TVector other)
    {
        ArgumentNullException.ThrowIfNull(other);
        T Sum(int index) => this[index] + other[index];
        return other.Dimension > Dimension ? other.Create(Sum) : Create(Sum);
    }

    T Dot(TVector other)
    {
        ArgumentNullException.ThrowIfNull(other);
        var sum = T.Zero;
        for (int i = 0; i < Math.Min(Dimension, other.Dimension); i++)
            sum += this[i] * other[i];
        return sum;
    }

    TVector Subtract(TVector other)
    {
        ArgumentNullException.ThrowIfNull(other);
        T Difference(int index) => this[index] - other[index];
        return other.Dimension > Dimension ? other.Create(Difference) : Create(Difference);
    }
}

/// <summary>A vector in double precision.</summary>
public interface IVectorD : IVector<double, IVectorD>;

/// <summary>A vector in single precision.</summary>
public interface IVectorF : IVector<float, IVectorF>;
