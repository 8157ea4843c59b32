using System.Text.Json;

namespace Host;

/// <summary>Small texts that outlive the program, in one file that is always whole.</summary>
public sealed class Preferences(string file)
{
    readonly Dictionary<string, string> texts = Read(file);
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

    /// <summary>Nobody should miss the game because of them, so a file that can't be opened makes way.</summary>
    static Dictionary<string, string> Read(string file)
    {
        try
        {
            return WholeFile.Read(file, Parse) ?? [];
        }
        catch (UnauthorizedAccessException error)
        {
            Log.Exception(error, $"{file} can't be opened and now lies in {WholeFile.SetAside(file)}");
            return WholeFile.Read(file, Parse) ?? [];
        }
    }

    static Dictionary<string, string> Parse(byte[] content) =>
        JsonSerializer.Deserialize<Dictionary<string, string>>(content)
            ?? throw new JsonException("the file holds no texts");
}
