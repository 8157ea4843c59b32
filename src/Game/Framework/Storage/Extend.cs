using System.Globalization;
using Host;

namespace Brast;

/// <summary>Dates and durations as texts that read the same in every country.</summary>
public static class Extend
{
    const string TIMESPAN_FORMAT = "c";

    /// <summary>Such as "03/18/2024 14:05:09".</summary>
    public static string ToStr(this DateTime time) => time.ToString(CultureInfo.InvariantCulture);

    /// <summary>Such as "1.02:00:00" for a day and two hours.</summary>
    public static string ToStr(this TimeSpan ts) => ts.ToString(TIMESPAN_FORMAT, CultureInfo.InvariantCulture);

    /// <summary>A damaged text is reported and, like none, gives the earliest date.</summary>
    public static DateTime ToDateTime(this string? str)
    {
        if (!DateTime.TryParse(str, CultureInfo.InvariantCulture, out var time) && str != null)
            Log.Error($"'{str}' is no date");
        return time;
    }

    /// <summary>A text that is no duration gives none.</summary>
    public static TimeSpan ToTimeSpan(this string? str)
    {
        TimeSpan.TryParseExact(str, TIMESPAN_FORMAT, CultureInfo.InvariantCulture, out var span);
        return span;
    }

    public static string ToStrFormat(this TimeSpan timeSpan, string format) =>
        timeSpan.ToString(format, CultureInfo.InvariantCulture);

    public static string ToStrFormat(this DateTime dateTime, string format) =>
        dateTime.ToString(format, CultureInfo.InvariantCulture);
}
