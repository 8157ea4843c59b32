namespace Marrowfel;

/// <summary>One equipment piece.</summary>
public sealed class EquipDataConfig
{
    /// <summary>Equipment id.</summary>
    public string ID = "";

    /// <summary>Text key of the name.</summary>
    public string NameKey = "";

    /// <summary>Sprite name in the equipment atlas.</summary>
    public string Icon = "";

    /// <summary>Rarity (decides the set bonus).</summary>
    public EEquipQuality quality;

    /// <summary>Slot (weapon, head, body).</summary>
    public EEquipType type;

    /// <summary>Battle threshold of the piece.</summary>
    public int AtkThreshold;
}
