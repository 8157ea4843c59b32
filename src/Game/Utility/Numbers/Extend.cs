namespace Utility;

/// <summary>Turns plain numbers into big ones and into percentages.</summary>
public static class Extend
{
    public static BigNum ToBigNum(this int value) => new(value);

    public static BigNum ToBigNum(this float value) => new(value, 0);

    /// <summary>0.256789 becomes 25.68.</summary>
    public static float ToPercent(this float value) => (float)Math.Round(value * 100, 2);
}
