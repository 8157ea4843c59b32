namespace OrvaneSDK;

/// <summary>
/// Writes and reads values of any known type: a number says what follows. It is 0 for null and below 0 for an array.
/// Types of one's own are registered before anybody writes or reads.
/// </summary>
public sealed class AnyNativeData
{
    const int FirstFreeType = 256;

    /// <summary>The known types by number and by what they hold. Bytes are an array with a number of its own.</summary>
    readonly Dictionary<int, INativeDataType> _index = [];
    readonly Dictionary<Type, INativeDataType> _types = [];
    readonly INativeDataType _bytes = new BytesNativeDataType();

    AnyNativeData()
    {
        INativeDataType[] types =
        [
            new ByteNativeDataType(), new BoolNativeDataType(), new Int16NativeDataType(), new Int32NativeDataType(),
            new Int64NativeDataType(), new Float32NativeDataType(), new Float64NativeDataType(),
            new StringNativeDataType(),
        ];
        foreach (var type in types)
            Add(type);
    }

    static class Holder
    {
        public static readonly AnyNativeData Instance = new();
    }

    /// <summary>Makes a record known under a number.</summary>
    /// <returns>False when the number or the type is taken.</returns>
    public static bool Register<T>(int index) where T : class, INativeDataReader, INativeDataWriter, new()
    {
        if (index < FirstFreeType)
            throw new ArgumentException("Id range [256, 2147483647)");
        var known = Holder.Instance;
        if (known._index.ContainsKey(index) || known._types.ContainsKey(typeof(T)))
            return false;
        known.Add(new NativeNativeDataType<T>(index));
        return true;
    }

    public static void Write(NativeDataWriter writer, object? value) => Holder.Instance.WriteAny(writer, value);

    /// <returns>The default for null; a value of another type is an error.</returns>
    public static T? Read<T>(NativeDataReader reader) =>
        Holder.Instance.ReadAny(reader) is { } value ? (T)value : default;

    void Add(INativeDataType type)
    {
        _index.Add(type.Type, type);
        _types.Add(type.ValueType, type);
    }

    void WriteAny(NativeDataWriter writer, object? value)
    {
        switch (value)
        {
            case null:
                writer.Write(0);
                break;
            case byte[]:
                writer.Write(_bytes.Type);
                _bytes.Write(writer, value);
                break;
            case Array { Rank: 1 } array:
                WriteArray(writer, array);
                break;
            default:
                var type = Find(value.GetType());
                writer.Write(type.Type);
                type.Write(writer, value);
                break;
        }
    }

    void WriteArray(NativeDataWriter writer, Array array)
    {
        var elementType = array.GetType().GetElementType()!;
        var type = elementType == typeof(object) ? null : Find(elementType);
        writer.Write(-(type ?? _bytes).Type);
        writer.Write(array.Length);
        foreach (object? element in array)
        {
            if (type is null)
                WriteAny(writer, element);
            else
                type.Write(writer, element);
        }
    }

    INativeDataType Find(Type type) =>
        _types.GetValueOrDefault(type) ?? throw new NotSupportedException($"Unknown type: {type.Name}");

    object? ReadAny(NativeDataReader reader)
    {
        int tag = reader.ReadInt();
        if (tag == 0)
            return null;
        if (tag == _bytes.Type)
            return _bytes.Read(reader);
        if (tag == -_bytes.Type)
            return ReadArray(reader, typeof(object), ReadAny);
        if (!_index.TryGetValue(tag < 0 ? -tag : tag, out var type))
            throw new NotSupportedException($"Unknown type id: {tag}");
        return tag > 0 ? type.Read(reader) : ReadArray(reader, type.ValueType, type.Read);
    }

    static Array? ReadArray(NativeDataReader reader, Type elementType, Func<NativeDataReader, object?> readElement)
    {
        int count = reader.ReadCount();
        if (count < 0)
            return null;
        var array = Array.CreateInstance(elementType, count);
        for (int i = 0; i < count; i++)
            array.SetValue(readElement(reader), i);
        return array;
    }
}
