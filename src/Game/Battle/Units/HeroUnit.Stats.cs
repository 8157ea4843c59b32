namespace Marrowfel;

// What a unit is worth. Kinds read it anew each time, so that whatever changes counts at once.
partial class HeroUnit
{
    /// <summary>Hits from anywhere; also the distance of whoever can't be reached.</summary>
    protected const int Unlimited = int.MaxValue;

    public virtual float Atk => 0;
    public virtual float Defense => 0;

    /// <summary>Seconds from attack to attack, and how much faster they pass.</summary>
    public virtual float AtkCD => 1;
    public virtual float AtkSpeed => 1;

    public virtual float Hit => 0;
    public virtual float Dodge => 0;
    public virtual float Crit => 0;
    public virtual float CritDamage => 0;
    public virtual float CritResistRate => 0;
    public virtual float EnhancedDamage => 0;
    public virtual float DamageReduction => 0;

    /// <summary>What each of its hits adds towards a knock-back, and how much it bears itself.</summary>
    public virtual int AtkThreshold => 0;
    public virtual int MaxThreshold => 0;

    /// <summary>Targets of an attack, whom it prefers, and how it gets from one to the next.</summary>
    public virtual int Atk_num => 1;
    public virtual EAtkType Atk_type => EAtkType.Closer;
    public virtual EAtkCharacterization AtkCharacterization => EAtkCharacterization.Normal;

    /// <summary>In cells; 0 never attacks.</summary>
    public virtual int Atk_range => 1;

    public virtual float Move_Speed => 1;
}
