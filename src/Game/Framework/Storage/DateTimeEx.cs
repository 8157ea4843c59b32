using System.Text.Json.Serialization;

namespace Brast;

/// <summary>A date in a save record: kept as a text that reads the same in every country.</summary>
public sealed class DateTimeEx
{
    DateTime? parsed;

    public DateTimeEx()
    {
    }

    public DateTimeEx(DateTime time) => DateTime = time;

    /// <summary>The only member in the record, to the second.</summary>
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
    public DateTime DateTime
    {
        get => parsed ??= str.ToDateTime();
        set
        {
            str = value.ToStr();
            parsed = value;
        }
    }

    public static implicit operator DateTimeEx(DateTime time) => new(time);

    public static implicit operator DateTime(DateTimeEx time) => time.DateTime;
}
