using System.Text.Json.Serialization;

namespace Brast;

/// <summary>A duration in a save record: kept as a text that reads the same in every country.</summary>
public sealed class TimeSpanEx
{
    TimeSpan? parsed;

    public TimeSpanEx()
    {
    }

    public TimeSpanEx(TimeSpan span) => TimeSpan = span;

    /// <summary>The only member in the record.</summary>
    public string? str
    {
        get;
        set
        {
            field = value;
            parsed = null;
        }
    }

    [JsonIgnore]
    public TimeSpan TimeSpan
    {
        get => parsed ??= str.ToTimeSpan();
        set
        {
            str = value.ToStr();
            parsed = value;
        }
    }

    public static implicit operator TimeSpanEx(TimeSpan span) => new(span);

    public static implicit operator TimeSpan(TimeSpanEx span) => span.TimeSpan;
}
