using System.Text.Json;
using System.Text.Json.Serialization;
using Host;

namespace Brast;

/// <summary>The one way to and from JSON, for save records, tables and reports alike.</summary>
public static class JsonUtils
{
    /// <summary>
    /// Fields count like properties, and what a constructor has already made is filled, not replaced. A damaged sum in
    /// a record ("NaN") must not keep the rest from being saved.
    /// </summary>
    internal static readonly JsonSerializerOptions Settings = new()
    {
        IncludeFields = true,
        PreferredObjectCreationHandling = JsonObjectCreationHandling.Populate,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    public static string ToJson(this object? obj) => JsonSerializer.Serialize(obj, Settings);

    /// <summary>No text and a text that doesn't fit give the type's default; the latter is reported.</summary>
    public static T? ToObject<T>(this string? data)
    {
        if (string.IsNullOrEmpty(data))
            return default;
        try
        {
            return JsonSerializer.Deserialize<T>(data, Settings);
        }
        catch (JsonException error)
        {
            Log.Exception(error, $"A text can't be read as {typeof(T)}");
            return default;
        }
    }
}
