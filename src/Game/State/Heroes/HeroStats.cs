using Utility;

namespace Marrowfel;

/// <summary>What a hero can do, as screens show it: whole numbers, and the rest as shares.</summary>
public readonly record struct HeroStats(double Attack, double Defence, double Health)
{
    public float CritChance { get; init; }
    public float CritDamage { get; init; }
    public float Accuracy { get; init; }
    public float Dodge { get; init; }
    public float Toughness { get; init; }
    public float AttackSpeed { get; init; }

    /// <summary>Whom one blow can hit.</summary>
    public int Targets { get; init; }

    /// <summary>Cut, so that it never shows too much.</summary>
    public static BigNum Shown(double value) => new(Math.Floor(value), 0);
}
