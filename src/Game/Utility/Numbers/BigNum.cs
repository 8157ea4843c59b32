using System.Globalization;
using System.Text.Json.Serialization;
using Host;

namespace Utility;

/// <summary>A number without an upper end: a mantissa below 1000 and the power of 1000 that it counts.</summary>
public record struct BigNum
{
    /// <summary>Between numbers that lie further apart than this, a sum ignores the smaller one.</summary>
    public const int UnitOffLimit = 2;

    /// <summary>Decimals of the mantissa.</summary>
    public const int Digits = 6;

    public static readonly BigNum Zero;
    public static readonly BigNum KiloMax = new(float.MaxValue, 0);
    public static readonly BigNum IntMax = new(int.MaxValue);

    double tempValue;
    int unit;

    public BigNum(int value) : this(value, 0)
    {
    }

    [JsonConstructor]
    public BigNum(double tempValue, int unit)
    {
        this.unit = unit;
        TempValue = tempValue;
    }

    /// <summary>Reads a whole number of any length; digits after the sixth at most are dropped.</summary>
    public BigNum(string? value)
    {
        if (string.IsNullOrEmpty(value))
            return;
        if (value.Length <= 3)
        {
            TempValue = double.Parse(value, CultureInfo.InvariantCulture);
            unit = 0;
            return;
        }
        unit = (value.Length + 2) / 3 - 1;
        int head = value.Length - 3 * unit;
        TempValue = double.Parse($"{value.AsSpan(0, head)}.{value.AsSpan(head, 3)}", CultureInfo.InvariantCulture);
    }

    // Save records hold these two, in this order.

    public double TempValue
    {
        readonly get => tempValue;
        set => (tempValue, unit) = Normalise(value, unit);
    }

    public int Unit
    {
        readonly get => unit;
        set => unit = Math.Max(value, 0);
    }

    public void Clear() => this = Zero;

    /// <summary>Rounding comes last, so a mantissa just below 1000 may stay exactly 1000.</summary>
    static (double Mantissa, int Unit) Normalise(double mantissa, int unit)
    {
        if (!double.IsFinite(mantissa))
        {
            Log.Error($"A big number became {mantissa}");
            mantissa = double.IsNaN(mantissa) ? 0 : Math.CopySign(double.MaxValue, mantissa);
        }
        if (mantissa == 0)
            return (0, 0);
        while (Math.Abs(mantissa) >= 1000)
        {
            mantissa /= 1000;
            unit++;
        }
        while (Math.Abs(mantissa) < 1 && unit > 0)
        {
            mantissa *= 1000;
            unit--;
        }
        // Adding zero turns a rounded -0 into 0.
        return (Math.Round(mantissa, Digits) + 0.0, Math.Max(unit, 0));
    }

    static double Thousands(int count) => Math.Pow(1000, count);

    public static explicit operator BigNum(int value) => new(value);

    public static BigNum operator +(BigNum a, BigNum b)
    {
        var (big, small) = a.unit >= b.unit ? (a, b) : (b, a);
        int gap = big.unit - small.unit;
        return gap > UnitOffLimit
            ? new(big.tempValue, big.unit)
            : new(big.tempValue + small.tempValue / Thousands(gap), big.unit);
    }

    public static BigNum operator -(BigNum a, BigNum b)
    {
        b.tempValue = -b.tempValue;
        return a + b;
    }

    public static BigNum operator +(BigNum a, float b) => a + new BigNum(b, 0);

    public static BigNum operator -(BigNum a, float b) => a - new BigNum(b, 0);

    public static BigNum operator *(BigNum a, double factor) => new(a.tempValue * factor, a.unit);

    public static BigNum operator /(BigNum a, double divisor) => new(a.tempValue / divisor, a.unit);

    /// <summary>How many times b goes into a, as far as a float can tell.</summary>
    public static float operator /(BigNum a, BigNum b)
    {
        int gap = a.unit - b.unit;
        if (Math.Abs(gap) > UnitOffLimit)
            return gap > 0 ? float.MaxValue : 0;
        return gap < 0
            ? (float)(a.tempValue / Thousands(-gap) / b.tempValue)
            : (float)(a.tempValue / (b.tempValue / Thousands(gap)));
    }

    // The larger unit is the larger number: right for everything but negative numbers, which no balance is.

    public static bool operator <(BigNum a, BigNum b) =>
        a.unit == b.unit ? a.tempValue < b.tempValue : a.unit < b.unit;

    public static bool operator >(BigNum a, BigNum b) => b < a;

    public static bool operator <=(BigNum a, BigNum b) => !(b < a);

    public static bool operator >=(BigNum a, BigNum b) => !(a < b);

    /// <summary>Without the fraction that a small number would show.</summary>
    public readonly BigNum Whole() => unit == 0 ? new(Math.Floor(tempValue), 0) : this;

    public static BigNum Lerp(BigNum left, BigNum right, float ratio) =>
        left + (right - left) * Math.Clamp(ratio, 0, 1);

    /// <summary>The whole part, at most the largest int.</summary>
    public readonly int ToInt()
    {
        if (this > IntMax)
            return int.MaxValue;
        // 1.001 * 1000 lies just below 1001.
        double value = Math.Round(ToDouble(), Digits);
        return value > int.MaxValue ? int.MaxValue : (int)value;
    }

    public readonly double ToDouble() => tempValue * Thousands(unit);

    /// <summary>Thousands, the measure in which amounts are reported.</summary>
    public readonly float ToKilo()
    {
        var value = this > KiloMax ? KiloMax : this;
        return (float)(value.unit == 0 ? value.tempValue / 1000 : value.tempValue * Thousands(value.unit - 1));
    }

    /// <summary>Three to four digits and the unit, such as "12.34K"; cut, so that it never shows too much.</summary>
    public override readonly string ToString()
    {
        double scale = Math.Truncate(tempValue) switch
        {
            >= 100 => 10,
            >= 10 => 100,
            _ => 1000,
        };
        string digits = (Math.Floor(tempValue * scale) / scale).ToString(CultureInfo.InvariantCulture);
        return digits.Replace('.', BigNumUnit.I.Point) + BigNumUnit.I[unit];
    }
}
