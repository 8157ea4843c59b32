using SkiaSharp;

namespace Utility;

/// <summary>Sets a value and tells whether that changed anything.</summary>
public static class SetPropertyUtilityExt
{
    public static bool SetColor(ref SKColor currentValue, SKColor newValue) => Set(ref currentValue, newValue);

    public static bool SetClass<T>(ref T? currentValue, T? newValue) where T : class =>
        Set(ref currentValue, newValue);

    static bool Set<T>(ref T currentValue, T newValue)
    {
        if (EqualityComparer<T>.Default.Equals(currentValue, newValue))
            return false;
        currentValue = newValue;
        return true;
    }
}
