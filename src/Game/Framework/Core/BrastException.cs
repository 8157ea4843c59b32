namespace Brast;

/// <summary>A type was registered in a role that it doesn't have.</summary>
public sealed class BrastException(Type invalidType, string message) : Exception(message)
{
    public Type InvalidType { get; } = invalidType;
}
