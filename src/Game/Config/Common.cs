using Brast;
using SkiaSharp;

namespace Marrowfel;

/// <summary>Constants of the whole game.</summary>
public static class Common
{
    /// <summary>Separates values that share one text of a table.</summary>
    public const char PoolSplit = '_';

    public const string DT_FORMAT_MINUTE = DTCommon.DT_FORMAT_MINUTE;
    public const string DT_FORMAT_HOUR = DTCommon.DT_FORMAT_HOUR;
    public const string DT_FORMAT_HOUR_DAY = @"dd\.hh\:mm\:ss";
    public const string DT_FORMAT_DAY = DTCommon.DT_FORMAT_DAY;
    public const int MinusPerSecond = 60;
    public const int HourPerSecond = 3600;

    public static readonly SKColor ColorClear = new(255, 255, 255, 0);
    public static readonly SKColor ColorGrayText = new(89, 89, 89);
}
