namespace Marrowfel;

/// <summary>Knows classes by what is written above them, and makes their objects.</summary>
public interface IRegistryManager
{
    void Init();

    void Start();

    void Update();

    /// <summary>Registers the class if it carries a tag.</summary>
    void CheckType(Type type);

    /// <returns>Null when there is no such class, or when it makes something else.</returns>
    K? CreateInstance<K>(string typeName, params object?[] args) where K : class;

    RegistryClassData? GetClassData(string typeName);
}

/// <summary>A registered class and its tag.</summary>
public sealed record RegistryClassData(RegistryTagAttribute Attribute, Type Type);

/// <summary>By which number or name a class is found.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class RegistryTagAttribute : Attribute
{
    public RegistryTagAttribute(int intTag)
    {
        IntTag = intTag;
    }

    public RegistryTagAttribute(string Id)
    {
        Tag = Id;
    }

    /// <summary>−1 stands for none.</summary>
    public int IntTag { get; } = -1;

    public string? Tag { get; }
}
