using System.Text.Json;
using Brast;
using Host;

namespace Marrowfel;

/// <summary>Reads the rows of tables and puts them into maps. Every error names the row and the field.</summary>
public static class Rows
{
    public static List<T> Read<T>(TextAsset file)
    {
        try
        {
            return JsonSerializer.Deserialize<List<T>>(file.Bytes, JsonUtils.Settings)
                ?? throw new InvalidDataException("it holds no list of rows");
        }
        catch (JsonException error)
        {
            // The message ends with the same place in another form.
            throw new InvalidDataException($"{Place(error.Path)}: {error.Message.Split(" Path:")[0]}", error);
        }
    }

    /// <summary>Rows by a key that none may share with another.</summary>
    public static OrderedDictionary<TKey, T> Map<TKey, T>(List<T> rows, Func<T, TKey> key) where TKey : notnull
    {
        var map = new OrderedDictionary<TKey, T>(rows.Count);
        AddAll(map, rows, key);
        return map;
    }

    public static void AddAll<TKey, T>(OrderedDictionary<TKey, T> map, List<T> rows, Func<T, TKey> key)
        where TKey : notnull
    {
        for (int i = 0; i < rows.Count; i++)
            if (!map.TryAdd(key(rows[i]), rows[i]))
                throw new InvalidDataException($"row {i + 1}: another {typeof(T).Name} has the key '{key(rows[i])}'");
    }

    /// <summary>Rows that share a key, in the file's order.</summary>
    public static OrderedDictionary<TKey, List<T>> Group<TKey, T>(List<T> rows, Func<T, TKey> key)
        where TKey : notnull =>
        Group(rows, key, row => row);

    public static OrderedDictionary<TKey, List<TValue>> Group<TKey, T, TValue>(
        List<T> rows, Func<T, TKey> key, Func<T, TValue> value) where TKey : notnull
    {
        var groups = new OrderedDictionary<TKey, List<TValue>>();
        foreach (var row in rows)
        {
            if (!groups.TryGetValue(key(row), out var group))
                groups[key(row)] = group = [];
            group.Add(value(row));
        }
        return groups;
    }

    /// <summary>"$[12].Weight[3]" becomes "row 13, field Weight[3]".</summary>
    static string Place(string? path)
    {
        var parts = (path ?? "").TrimStart('$', '[').Split("].", 2);
        return int.TryParse(parts[0].TrimEnd(']'), out int row)
            ? $"row {row + 1}{(parts.Length > 1 ? $", field {parts[1]}" : "")}"
            : "as a whole";
    }
}
