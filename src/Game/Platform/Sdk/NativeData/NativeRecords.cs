namespace OrvaneSDK;

/// <summary>A record of a single value.</summary>
public abstract class SingleNativeData<T>(T? data) : INativeDataReader, INativeDataWriter
{
    public T? Data { get; set; } = data;

    public abstract void Reader(NativeDataReader reader);

    public abstract void Writer(NativeDataWriter writer);
}

public sealed class BoolNativeData(bool data) : SingleNativeData<bool>(data)
{
    public BoolNativeData() : this(false)
    {
    }

    public override void Reader(NativeDataReader reader) => Data = reader.ReadBool(false);

    public override void Writer(NativeDataWriter writer) => writer.Write(Data);
}

public sealed class IntNativeData(int data) : SingleNativeData<int>(data)
{
    public IntNativeData() : this(0)
    {
    }

    public override void Reader(NativeDataReader reader) => Data = reader.ReadInt(0);

    public override void Writer(NativeDataWriter writer) => writer.Write(Data);
}

public sealed class FloatNativeData(float data) : SingleNativeData<float>(data)
{
    public FloatNativeData() : this(0)
    {
    }

    public override void Reader(NativeDataReader reader) => Data = reader.ReadFloat(0);

    public override void Writer(NativeDataWriter writer) => writer.Write(Data);
}

public sealed class DoubleNativeData(double data) : SingleNativeData<double>(data)
{
    public DoubleNativeData() : this(0)
    {
    }

    public override void Reader(NativeDataReader reader) => Data = reader.ReadDouble(0);

    public override void Writer(NativeDataWriter writer) => writer.Write(Data);
}

public sealed class StringNativeData(string? data) : SingleNativeData<string>(data)
{
    public StringNativeData() : this(null)
    {
    }

    public override void Reader(NativeDataReader reader) => Data = reader.ReadString();

    public override void Writer(NativeDataWriter writer) => writer.WriteString(Data);
}
