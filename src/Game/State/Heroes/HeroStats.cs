using Utility;

namespace Marrowfel;

/// <summary>Attack, defence and health of a hero as screens show them: whole numbers.</summary>
public readonly record struct HeroStats(double Attack, double Defence, double Health)
{
    /// <summary>Cut, so that it never shows too much.</summary>
    public static BigNum Shown(double value) => new(Math.Floor(value), 0);
}
