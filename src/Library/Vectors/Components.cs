using System.Numerics;

namespace Orvane_Tools.Core;

/// <summary>Arithmetic with vectors of any size. A shorter one goes on with zeros.</summary>
static class Components
{
    public static T[] Copy<T>(T[] values)
    {
        ArgumentNullException.ThrowIfNull(values);
        if (values.Length == 0)
            throw new ArgumentException("A vector needs at least one dimension.", nameof(values));
        return [.. values];
    }

    public static T At<T>(T[] values, int index) where T : INumber<T> =>
        (uint)index < (uint)values.Length ? values[index] : Beyond<T>(index);

    public static void Set<T>(T[] values, int index, T value) where T : INumber<T>
    {
        if (index >= values.Length)
            throw new ArgumentOutOfRangeException(nameof(index), "The index must be less than the dimension.");
        if (index < 0)
            throw new ArgumentOutOfRangeException(nameof(index), "The index must be positive.");
        values[index] = value;
    }

    /// <summary>What a vector reads where it has no component.</summary>
    public static T Beyond<T>(int index) where T : INumber<T>
    {
        if (index < 0)
            throw new ArgumentOutOfRangeException(nameof(index), "The index must be positive.");
        return T.Zero;
    }

    public static T[] Create<T>(int dimension, Func<int, T> component)
    {
        var values = new T[dimension];
        for (int i = 0; i < dimension; i++)
            values[i] = component(i);
        return values;
    }

    public static T[] Combine<T>(T[] left, T[] right, Func<T, T, T> rule) where T : INumber<T>
    {
        var values = new T[Math.Max(left.Length, right.Length)];
        for (int i = 0; i < values.Length; i++)
            values[i] = rule(At(left, i), At(right, i));
        return values;
    }

    public static T Dot<T>(T[] left, T[] right) where T : INumber<T>
    {
        var sum = T.Zero;
        for (int i = 0; i < Math.Min(left.Length, right.Length); i++)
            sum += left[i] * right[i];
        return sum;
    }

    public static bool AreClose<T>(T[] left, T[] right) where T : IFloatingPointIeee754<T>
    {
        for (int i = 0; i < Math.Max(left.Length, right.Length); i++)
        {
            if (!CommonUtil.AreClose(At(left, i), At(right, i)))
                return false;
        }
        return true;
    }
}
