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

/// <summary>Marks what travels as native data.</summary>
public interface INativeData;

/// <summary>For handlers of types of one's own that meet a value they don't know.</summary>
public sealed class AnyNativeDataTypeException(string message) : Exception(message);
