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

    /// <summary>Writes what was changed since the last time.</summary>
    public void Save()
    {
        if (!isChanged)
            return;
        WholeFile.Write(file, JsonSerializer.SerializeToUtf8Bytes(texts));
        isChanged = false;
    }

    static Dictionary<string, string> Parse(byte[] content) =>
        JsonSerializer.Deserialize<Dictionary<string, string>>(content)
            ?? throw new JsonException("the file holds no texts");
}
