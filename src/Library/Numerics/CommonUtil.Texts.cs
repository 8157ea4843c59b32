using System.Numerics;

namespace Orvane_Tools.Core;

partial class CommonUtil
{
    /// <summary>From here on numbers are written with an exponent.</summary>
    public const int SmallestScientificNumber = 1000;

    /// <summary>Short, in the way of the current culture: 999, but 2e4 for 15000.</summary>
    public static string NumberString(int number) => Write(number, "0", "0e0");

    public static string NumberString(long number) => Write(number, "0", "0e0");

    /// <summary>Short, in the way of the current culture: 2.5, but 1.2345e4 for 12345.</summary>
    public static string NumberString(float number) => NumberString<float>(number);

    public static string NumberString(double number) => NumberString<double>(number);

    internal static string NumberString<T>(T number) where T : IFloatingPointIeee754<T> =>
        Write(number, "0.####", "0.####e0");

    static string Write<T>(T number, string plain, string scientific) where T : INumber<T>
    {
        // Unlike T.Abs this doesn't fail for the lowest integer, which has no positive twin and is written in full.
        var size = number < T.Zero ? -number : number;
        return number.ToString(size < T.CreateChecked(SmallestScientificNumber) ? plain : scientific, null);
    }
}
