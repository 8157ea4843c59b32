namespace OrvaneSDK;

/// <summary>Can be read from native data.</summary>
public interface INativeDataReader
{
    void Reader(NativeDataReader reader);
}

/// <summary>Can be written as native data.</summary>
public interface INativeDataWriter
{
    void Writer(NativeDataWriter writer);
}
