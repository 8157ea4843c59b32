namespace OrvaneSDK;

/// <summary>One entry of a <see cref="StringDictNativeData"/>.</summary>
public sealed class StringKeyValueNativeData(string? key, string? value) : INativeDataReader, INativeDataWriter
{
    public StringKeyValueNativeData() : this(null, null)
    {
    }

    public string? Key { get; set; } = key;

    public string? Value { get; set; } = value;

    public void Reader(NativeDataReader reader)
    {
        Key = reader.ReadString();
        Value = reader.ReadString();
    }

    public void Writer(NativeDataWriter writer)
    {
        writer.WriteString(Key);
        writer.WriteString(Value);
    }
}

/// <summary>Texts by name.</summary>
public sealed class StringDictNativeData(Dictionary<string, string?>? data)
    : SingleNativeData<Dictionary<string, string?>>(data)
{
    public StringDictNativeData() : this(null)
    {
    }

    /// <summary>Of a name that stands there twice the last text holds.</summary>
    public override void Reader(NativeDataReader reader)
    {
        var entries = reader.ReadNativeDataArray<StringKeyValueNativeData>();
        Data = entries is null ? null : [];
        foreach (var entry in entries ?? [])
        {
            if (entry?.Key is not null)
                Data![entry.Key] = entry.Value;
        }
    }

    public override void Writer(NativeDataWriter writer) => writer.WriteNativeDataArray(
        Data?.Select(entry => new StringKeyValueNativeData(entry.Key, entry.Value)).ToArray());
}

/// <summary>Values of any known type by name.</summary>
public sealed class NativeDictNativeData(Dictionary<string, object?>? data)
    : SingleNativeData<Dictionary<string, object?>>(data)
{
    public NativeDictNativeData() : this(null)
    {
    }

    public override void Reader(NativeDataReader reader)
    {
        int count = reader.ReadCount();
        Data = count < 0 ? null : [];
        for (int i = 0; i < count; i++)
            Data![reader.ReadString()!] = AnyNativeData.Read<object>(reader);
    }

    public override void Writer(NativeDataWriter writer)
    {
        writer.Write(Data?.Count ?? -1);
        foreach (var (key, value) in Data ?? [])
        {
            writer.WriteString(key);
            AnyNativeData.Write(writer, value);
        }
    }
}
