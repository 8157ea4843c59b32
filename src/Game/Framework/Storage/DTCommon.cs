namespace Brast;

/// <summary>How countdowns and dates are shown.</summary>
public static class DTCommon
{
    public const string DT_FORMAT_MINUTE = @"mm\:ss";
    public const string DT_FORMAT_HOUR = @"hh\:mm\:ss";
    public const string DT_FORMAT_DAY = @"yyyy\/MM\/dd";
}
