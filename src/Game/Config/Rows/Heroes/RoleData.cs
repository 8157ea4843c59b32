namespace Marrowfel;

/// <summary>A hero.</summary>
public sealed class RoleData
{
    /// <summary>Hero id.</summary>
    public string ID = "";

    /// <summary>Text key of the name.</summary>
    public string NameID = "";

    /// <summary>Sprite name of the portrait (hero atlases).</summary>
    public string IconID = "";

    /// <summary>Sprite name of the weapon-class badge (hero atlases).</summary>
    public string ProfessionIcon = "";

    /// <summary>Name of the hero's object template (group "MFCore_Roles").</summary>
    public string Model = "";

    /// <summary>Rarity.</summary>
    public ERoleQuality hero_quality;

    /// <summary>Weapon class.</summary>
    public ERoleType hero_ues;

    /// <summary>Handbook points granted when the hero is collected.</summary>
    public int guide_num;

    /// <summary>Item id of the hero's fragment.</summary>
    public int Pieces_id;

    /// <summary>Fragments needed.</summary>
    public int Pieces_num;

    /// <summary>Fragments returned when the hero is salvaged.</summary>
    public int SalvagePieces;

    /// <summary>Foes that an attack hits.</summary>
    public int Atk_num;

    /// <summary>Target choice.</summary>
    public EAtkType Atk_type;

    /// <summary>Base attack.</summary>
    public float Atk;

    /// <summary>Base defence.</summary>
    public float Def;

    /// <summary>Base health.</summary>
    public float Hp;

    /// <summary>Pressure of hits that knocks it back.</summary>
    public int MaxThreshold;

    /// <summary>Pressure that each of its hits adds.</summary>
    public int AtkThreshold;

    /// <summary>Attack range.</summary>
    public int Atk_range;

    /// <summary>Attack cooldown.</summary>
    public float AtkCD;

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

    /// <summary>Name of the hero's skeletal-animation data (group "MFCore_SkelCostume").</summary>
    public string Skin_ID = "";
}
