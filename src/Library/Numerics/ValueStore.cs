using System.Runtime.Serialization;

namespace Orvane_Tools.Core;

/// <summary>Named numbers, texts and arrays: what vectors and matrices are written to and read back from.</summary>
public sealed class ValueStore : Dictionary<string, object?>
{
    public T Get<T>(string name) => TryGetValue(name, out object? value)
        ? (T)value!
        : throw new SerializationException($"There is no value named \"{name}\".");
}
