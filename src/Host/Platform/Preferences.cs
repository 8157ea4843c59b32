using System.Text.Json;

namespace Host;

/// <summary>Small texts that outlive the program, in one file that is always whole.</summary>
public sealed class Preferences(string file)
{
    readonly Dictionary<string, string> texts = WholeFile.Read(file, Parse) ?? [];
    bool isChanged;

    public string? Get(string key) => texts.GetValueOrDefault(key);

    public void Set(string key, string text)
    {
        if (Get(key) == text)
            return;
        texts[key] = text;
        isChanged = true;
    }

    /// <summary>
    /// Writes what was changed since the last time. On a full disk the game goes on, and the next time tries again.
    /// </summary>
    public void Save()
    {
        if (!isChanged)
            return;
        try
        {
            WholeFile.Write(file, JsonSerializer.SerializeToUtf8Bytes(texts));
            isChanged = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Exception(error, $"{file} can't be written");
        }
    }

    static Dictionary<string, string> Parse(byte[] content) =>
        JsonSerializer.Deserialize<Dictionary<string, string>>(content)
            ?? throw new JsonException("the file holds no texts");
}
