namespace Marrowfel;

/// <summary>A buff offered in the equipment dungeon.</summary>
public sealed class EquipDungeon_buff
{
    /// <summary>Dungeon buff id (key).</summary>
    public string ID = "";

    /// <summary>Stat kind.</summary>
    public IntensifyType ValueId;

    /// <summary>Its strength, the least and the most joined by "_".</summary>
    public string BuffRange = "";

    /// <summary>Text key of the description.</summary>
    public string BuffDes = "";

    /// <summary>Sprite name.</summary>
    public string Icon = "";
}
