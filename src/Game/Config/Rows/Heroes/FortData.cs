namespace Marrowfel;

/// <summary>A turret kind.</summary>
public sealed class FortData
{
    /// <summary>Turret id.</summary>
    public int ID;

    /// <summary>Sprite name (hero atlases).</summary>
    public string icon = "";

    /// <summary>Name of the turret's object template.</summary>
    public string Model = "";

    /// <summary>Rarity.</summary>
    public EEquipQuality quality;

    /// <summary>Text key of the name.</summary>
    public string Name = "";

    /// <summary>Text key of the skill name.</summary>
    public string Skillname = "";

    /// <summary>Foes that an attack hits.</summary>
    public int Atk_num;

    /// <summary>Target choice.</summary>
    public EAtkType Atk_type;

    /// <summary>Firing pattern.</summary>
    public EAtkCharacterization Atk_method;

    /// <summary>Attack interval in milliseconds (read divided by 1000).</summary>
    public float Times;

    /// <summary>Percent by which it raises the heroes' attack.</summary>
    public int Atk;
}
