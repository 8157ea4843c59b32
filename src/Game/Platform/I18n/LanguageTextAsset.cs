using System.Text;

namespace OrvaneSDK.IO;

/// <summary>
/// The file of one language: "QLTA", a version, then one record after another with a key and its text.
/// </summary>
public static class LanguageTextAsset
{
    public const uint CurrentVersion = 1;
    const int RecordHead = 4;

    static ReadOnlySpan<byte> StrChecked => "QLTA"u8;

    /// <summary>Adds the texts of a file; a newer version than ours adds none.</summary>
    public static void Reader(Stream stream, IDictionary<string, string?> texts)
    {
        using var memory = new MemoryStream();
        using (stream)
            stream.CopyTo(memory);
        var data = memory.GetBuffer().AsSpan(0, (int)memory.Length);
        if (data.Length < 8 || !data[..4].SequenceEqual(StrChecked))
            throw new BadLanguageTextAsset();
        if (BitConverter.ToUInt32(data[4..]) > CurrentVersion)
            return;
        data = data[8..];
        while (data.Length > 0)
            data = data[ReadItem(data, texts)..];
    }

    public static void Writer(BinaryWriter writer, IEnumerable<KeyValuePair<string, string?>> texts)
    {
        writer.Write(StrChecked);
        writer.Write(CurrentVersion);
        foreach (var (key, text) in texts)
            WriteItem(writer, key, text);
    }

    /// <summary>
    /// Returns the record's length. A record with a flag is of a kind that we don't know and holds nothing more.
    /// </summary>
    static int ReadItem(ReadOnlySpan<byte> data, IDictionary<string, string?> texts)
    {
        if (data.Length < RecordHead)
            throw new BadLanguageTextAsset();
        if (data[0] != 0)
            return RecordHead;
        int keyLength = data[1];
        int code = BitConverter.ToUInt16(data[2..]);
        int textLength = Math.Max(0, code - 1);
        int length = RecordHead + keyLength + textLength;
        if (data.Length < length)
            throw new BadLanguageTextAsset();
        string key = Encoding.UTF8.GetString(data.Slice(RecordHead, keyLength));
        texts[key] = code == 0 ? null : Encoding.UTF8.GetString(data.Slice(RecordHead + keyLength, textLength));
        return length;
    }

    static void WriteItem(BinaryWriter writer, string key, string? text)
    {
        byte[] keyBytes = Encoding.UTF8.GetBytes(key);
        if (keyBytes.Length > byte.MaxValue)
            throw new ArgumentException($"Key length: {keyBytes.Length}, It is bigger.");
        byte[] textBytes = Encoding.UTF8.GetBytes(text ?? "");
        int code = text == null ? 0 : textBytes.Length + 1;
        if (code > ushort.MaxValue)
            throw new ArgumentException($"Value length: {code}, It is bigger.");
        writer.Write((byte)0);
        writer.Write((byte)keyBytes.Length);
        writer.Write((ushort)code);
        writer.Write(keyBytes);
        writer.Write(textBytes);
    }
}
