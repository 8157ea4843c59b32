using System.Runtime.InteropServices;
using System.Text;

namespace OrvaneSDK;

/// <summary>What a native library has to say: a number, a state, and bytes of one kind.</summary>
public sealed class Message(int key, int state, byte type, byte[]? data)
{
    /// <summary>The kinds of <see cref="RawData"/>.</summary>
    public const byte TypeString = 1;
    public const byte TypeBytes = 2;
    public const byte TypeNothing = 3;

    /// <summary>A record; see <see cref="CovertNativeData{T}"/>.</summary>
    public const byte TypeNativeData = 4;

    /// <summary>Copies the bytes from native memory.</summary>
    public Message(int key, int state, byte type, nint ptr, int byteSize) : this(key, state, type, Copy(ptr, byteSize))
    {
    }

    public int Key { get; set; } = key;

    public int State { get; set; } = state;

    public byte DataType { get; set; } = type;

    public byte[]? RawData { get; set; } = data;

    internal static byte[]? Copy(nint address, int size)
    {
        if (address == 0 || size < 0)
            return null;
        byte[] bytes = new byte[size];
        Marshal.Copy(address, bytes, 0, size);
        return bytes;
    }

    /// <summary>The text or the bytes.</summary>
    public T? CovertData<T>() where T : class => DataType switch
    {
        TypeString => Expect<T>(typeof(string), RawData is null ? null : Encoding.UTF8.GetString(RawData)),
        TypeBytes => Expect<T>(typeof(byte[]), RawData),
        TypeNothing => null,
        TypeNativeData => throw new ArgumentException("please call CovertNativeData"),
        _ => throw new ArgumentException($"type error.type code: {DataType}"),
    };

    T? Expect<T>(Type type, object? value) where T : class => typeof(T) == type
        ? (T?)value
        : throw new InvalidCastException($"Input Type is error.type code: {DataType}");

    public T? CovertNativeData<T>() where T : class, INativeDataReader, new()
    {
        if (DataType != TypeNativeData)
            throw new ArgumentException("type is not NativeData");
        return RawData is null ? null : ReadRecord<T>(RawData);
    }

    internal static T ReadRecord<T>(byte[] data) where T : class, INativeDataReader, new()
    {
        var record = new T();
        record.Reader(new(data));
        return record;
    }

    public override string ToString()
    {
        string payload = RawData is null ? "null"
            : DataType == TypeString ? $"\"{Encoding.UTF8.GetString(RawData)}\""
            : $"\"{BitConverter.ToString(RawData)}\"";
        return $"{{ \"Key\": {Key}, \"State\": {State}, \"Type\": {DataType}, \"RawData\": {payload}}}";
    }
}
