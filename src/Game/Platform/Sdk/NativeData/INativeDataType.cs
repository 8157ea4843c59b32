namespace OrvaneSDK;

/// <summary>Reads and writes the values of one type, wherever a value may be of any type.</summary>
public interface INativeDataType
{
    /// <summary>The number that stands before such a value.</summary>
    int Type { get; }

    Type ValueType { get; }

    object? Read(NativeDataReader reader);

    void Write(NativeDataWriter writer, object? value);
}

/// <summary>Is made of a function that reads and one that writes.</summary>
public abstract class NativeDataType<T>(
    int type, Func<NativeDataReader, T?> read, Action<NativeDataWriter, T?> write) : INativeDataType
{
    public int Type => type;

    public Type ValueType => typeof(T);

    public object? Read(NativeDataReader reader) => read(reader);

    public void Write(NativeDataWriter writer, object? value) => write(writer, (T?)value);
}

public sealed class ByteNativeDataType()
    : NativeDataType<byte>(1, data => data.ReadByte(), (data, value) => data.Write(value));

public sealed class BoolNativeDataType()
    : NativeDataType<bool>(2, data => data.ReadBool(), (data, value) => data.Write(value));

public sealed class Int16NativeDataType()
    : NativeDataType<short>(3, data => data.ReadShort(), (data, value) => data.Write(value));

public sealed class Int32NativeDataType()
    : NativeDataType<int>(4, data => data.ReadInt(), (data, value) => data.Write(value));

public sealed class Int64NativeDataType()
    : NativeDataType<long>(5, data => data.ReadLong(), (data, value) => data.Write(value));

public sealed class Float32NativeDataType()
    : NativeDataType<float>(6, data => data.ReadFloat(), (data, value) => data.Write(value));

public sealed class Float64NativeDataType()
    : NativeDataType<double>(7, data => data.ReadDouble(), (data, value) => data.Write(value));

public sealed class StringNativeDataType()
    : NativeDataType<string>(8, data => data.ReadString(), (data, value) => data.WriteString(value));

public sealed class BytesNativeDataType()
    : NativeDataType<byte[]>(9, data => data.ReadBytes(), (data, value) => data.WriteBytes(value));

/// <summary>A record that was registered under a number of its own.</summary>
public sealed class NativeNativeDataType<T>(int type)
    : NativeDataType<T>(type, data => data.ReadNativeData<T>(), (data, value) => data.WriteNativeData(value))
    where T : class, INativeDataReader, INativeDataWriter, new();
