using Marrowfel;

namespace Library.Examples;

/// <summary>Classes that are found by a name.</summary>
public sealed class Registry
{
    sealed class AnimalAttribute(string name) : RegistryTagAttribute(name);

    sealed class Zoo : RegistryManagerBase<Zoo, AnimalAttribute>;

    [Animal("frog")]
    sealed class Frog
    {
        public string Says => "Ribbit";
    }

    [Fact]
    public void A_name_makes_an_object()
    {
        foreach (var type in typeof(Registry).GetNestedTypes(System.Reflection.BindingFlags.NonPublic))
            Zoo.Inst.CheckType(type);

        Assert.Equal("Ribbit", Zoo.Inst.CreateInstance<Frog>("frog")?.Says);
        Assert.Null(Zoo.Inst.CreateInstance<Frog>("dragon"));
    }
}
