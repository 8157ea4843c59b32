namespace Marrowfel;

/// <summary>One turret (base) level.</summary>
public sealed class FortLevel
{
    /// <summary>Level.</summary>
    public int ID;

    /// <summary>Cost of the next level.</summary>
    public int Levelup_cost;

    /// <summary>Turret damage at this level.</summary>
    public int FortDamage;

    /// <summary>Flat attack bonus for the heroes.</summary>
    public int Atk;

    /// <summary>Flat defence bonus.</summary>
    public int Def;

    /// <summary>Flat health bonus.</summary>
    public int Hp;

    /// <summary>Dust cost of a break at this level.</summary>
    public int DusCost;

    /// <summary>Attack bonus factor.</summary>
    public float AtkPercent;

    /// <summary>Defence bonus factor.</summary>
    public float DefPercent;

    /// <summary>Health bonus factor.</summary>
    public float HpPercent;
}
