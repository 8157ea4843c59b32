namespace Marrowfel;

/// <summary>Says of which kind the genes of a class are.</summary>
/// <param name="intTag">A <see cref="EGeneType.BuffterType"/>.</param>
/// <param name="argCount">How many values the gene needs.</param>
public sealed class GeneAttribute(int intTag, int argCount) : RegistryTagAttribute(intTag)
{
    public int ArgCount { get; } = argCount;
}
