namespace Marrowfel;

/// <summary>A monster archetype.</summary>
public sealed class MonsterAttribute
{
    /// <summary>Monster id.</summary>
    public string ID = "";

    /// <summary>Normal, boss or box monster.</summary>
    public EMonsterType Type;

    /// <summary>Name of the monster's object template (group "MFCore_Roles").</summary>
    public string Skin = "";

    /// <summary>Name of its attack mode, an EnemyAtkModConfig.</summary>
    public string Atk_mod = "";

    /// <summary>Foes that an attack hits.</summary>
    public int Atk_num;

    /// <summary>Target choice.</summary>
    public EAtkType Atk_type;

    /// <summary>Attack factor applied to the strength row.</summary>
    public float Atk_coefficient;

    /// <summary>Defence factor.</summary>
    public float Def_coefficient;

    /// <summary>Health factor.</summary>
    public float Hp_coefficient;

    /// <summary>Attack range.</summary>
    public int Atk_range;

    /// <summary>Attack cooldown.</summary>
    public float AtkCD;

    /// <summary>Attack speed.</summary>
    public float Atk_Speed;

    /// <summary>Movement speed.</summary>
    public float Move_Speed;

    /// <summary>Pressure of hits that knocks it back.</summary>
    public int MaxThreshold;

    /// <summary>Pressure that each of its hits adds.</summary>
    public int AtkThreshold;

    /// <summary>Display scale of the monster.</summary>
    public float Size;
}
