using System.Numerics;

namespace Orvane_Tools.Core;

/// <summary>Small helpers for numbers and other values: what is equal, hashes, order, texts.</summary>
public static partial class CommonUtil
{
    public const float FloatEpsilon = 1e-6f;
    public const double DoubleEpsilon = 1e-9;

    public static bool Equals(float a, float b) => AreClose(a, b);

    public static bool Equals(float a, float b, float epsilon) => AreClose(a, b, epsilon);

    public static bool Equals(double a, double b) => AreClose(a, b);

    public static bool Equals(double a, double b, double epsilon) => AreClose(a, b, epsilon);

    internal static bool AreClose<T>(T a, T b) where T : IFloatingPointIeee754<T> =>
        AreClose(a, b, T.CreateTruncating(typeof(T) == typeof(float) ? FloatEpsilon : DoubleEpsilon));

    /// <summary>An infinity is equal to itself, though their difference isn't a number.</summary>
    internal static bool AreClose<T>(T a, T b, T epsilon) where T : IFloatingPointIeee754<T> =>
        T.IsInfinity(a) && a == b || T.Abs(a - b) <= epsilon;

    /// <summary>The rest of a division, from 0 up to below <paramref name="m"/> for negative numbers too.</summary>
    public static int Mod(int x, int m)
    {
        if (m == 0)
            return x;
        int rest = (int)((long)x % m);
        return rest < 0 ? rest + m : rest;
    }
}
