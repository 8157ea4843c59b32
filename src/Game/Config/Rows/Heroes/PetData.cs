namespace Marrowfel;

/// <summary>The pet drone.</summary>
public sealed class PetData
{
    /// <summary>Pet id.</summary>
    public string ID = "";

    /// <summary>Name of the pet's object template.</summary>
    public string Model = "";

    /// <summary>Pet kind.</summary>
    public EPetType pet_ues;

    /// <summary>Foes that an attack hits.</summary>
    public int Atk_num;

    /// <summary>Target choice.</summary>
    public EAtkType Atk_type;

    /// <summary>Base attack.</summary>
    public float Atk;

    /// <summary>Attack growth per level.</summary>
    public float Atk_gown_cf;

    /// <summary>Base defence.</summary>
    public float Def;

    /// <summary>Defence growth per level.</summary>
    public float Def_gown_cf;

    /// <summary>Base health.</summary>
    public float Hp;

    /// <summary>Health growth per level.</summary>
    public float Hp_gown_cf;

    /// <summary>Attack range.</summary>
    public int Atk_range;

    /// <summary>Critical-hit chance.</summary>
    public float Crit;

    /// <summary>Critical damage factor.</summary>
    public float Crit_damage;

    /// <summary>Accuracy.</summary>
    public float Hit;

    /// <summary>Dodge chance.</summary>
    public float Dodge;

    /// <summary>Attack speed.</summary>
    public float Atk_Speed;

    /// <summary>Movement speed.</summary>
    public float Move_Speed;

    /// <summary>Damage reduction.</summary>
    public float Damage_reduction;

    /// <summary>Not read by the game: a drone is never knocked back, and knocks nobody back.</summary>
    public int MaxThreshold;

    /// <summary>Not read by the game either.</summary>
    public int AtkThreshold;
}
