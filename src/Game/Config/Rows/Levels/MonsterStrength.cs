namespace Marrowfel;

/// <summary>
/// Base stats of monsters by strength id; the level flow adds the chapter number to a base strength id.
/// </summary>
public sealed class MonsterStrength
{
    /// <summary>Strength id.</summary>
    public int ID;

    /// <summary>Attack.</summary>
    public float Atk;

    /// <summary>Defence.</summary>
    public float Def;

    /// <summary>Health.</summary>
    public float Hp;

    /// <summary>Critical-hit chance.</summary>
    public float Crit;

    /// <summary>Critical damage factor.</summary>
    public float Crit_damage;

    /// <summary>Accuracy.</summary>
    public float Hit;

    /// <summary>Dodge chance.</summary>
    public float Dodge;

    /// <summary>Damage reduction.</summary>
    public float Damage_reduction;

    /// <summary>Critical resistance.</summary>
    public float CritResistRate;

    /// <summary>Damage increase.</summary>
    public float EnhancedDamage;
}
