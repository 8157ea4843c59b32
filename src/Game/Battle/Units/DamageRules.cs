using Host;

namespace Marrowfel;

/// <summary>Who hits, how hard, and what armour takes away.</summary>
public sealed class DamageRules(AssetsManager assets)
{
    readonly ConstantConfig hitRange = assets.ConstantConfigPair["1"];
    readonly ConstantConfig critRange = assets.ConstantConfigPair["2"];
    readonly ConstantConfig leastShare = assets.ConstantConfigPair["3"];
    readonly ConstantConfig factorRange = assets.ConstantConfigPair["4"];

    /// <param name="ratio">The part of an attack that this shot is.</param>
    /// <param name="direct">Always hits, never critically, and nothing protects from it.</param>
    /// <returns>Whole damage; 0 is a miss.</returns>
    public (bool IsCritical, float Damage) Hit(HeroUnit attacker, HeroUnit target, float ratio, bool direct)
    {
        if (direct)
            return (false, Whole(attacker.Atk * ratio));
        if (Roll(hitRange) > attacker.Hit - target.Dodge)
            return (false, 0);
        float attack = attacker.Atk;
        bool isCritical = Roll(critRange) <= attacker.Crit - target.CritResistRate;
        if (isCritical)
            attack *= 1 + attacker.CritDamage;
        float past = MathF.Max(attack - target.Defense, attack * leastShare.value);
        float factor = 1 + attacker.EnhancedDamage - target.DamageReduction;
        factor = Math.Clamp(factor, factorRange.minimum, factorRange.maximum);
        return (isCritical, Whole(past * factor * ratio));
    }

    static float Whole(float damage) => MathF.Max(1, MathF.Floor(damage));

    static float Roll(ConstantConfig range) =>
        range.minimum + (range.maximum - range.minimum) * App.Current.Random.NextSingle();
}
