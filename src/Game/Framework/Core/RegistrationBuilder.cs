namespace Brast;

/// <summary>Collects the roles in which a registered object serves its scope.</summary>
public sealed class RegistrationBuilder(Type implementationType)
{
    public Type ImplementationType { get; } = implementationType;
    public List<Type> InterfaceTypes { get; } = [];

    public bool IsScope() => ImplementationType.IsSubclassOf(typeof(Scope));

    public RegistrationBuilder As<T1>() => As([typeof(T1)]);

    public RegistrationBuilder As<T1, T2>() => As([typeof(T1), typeof(T2)]);

    public RegistrationBuilder As<T1, T2, T3>() => As([typeof(T1), typeof(T2), typeof(T3)]);

    public RegistrationBuilder As<T1, T2, T3, T4>() => As([typeof(T1), typeof(T2), typeof(T3), typeof(T4)]);

    public RegistrationBuilder As(Type[] interfaceTypes)
    {
        foreach (var type in interfaceTypes)
            AddInterfaceType(type);
        return this;
    }

    /// <summary>All roles that the type has; one that is listed already is listed, and so called, twice.</summary>
    public RegistrationBuilder AsImplementedInterfaces()
    {
        InterfaceTypes.AddRange(ImplementationType.GetInterfaces());
        return this;
    }

    public RegistrationBuilder AddInterfaceType(Type interfaceType)
    {
        if (!interfaceType.IsAssignableFrom(ImplementationType))
            throw new BrastException(interfaceType, $"{ImplementationType} 中不存在类型 {interfaceType}");
        if (!InterfaceTypes.Contains(interfaceType))
            InterfaceTypes.Add(interfaceType);
        return this;
    }
}
