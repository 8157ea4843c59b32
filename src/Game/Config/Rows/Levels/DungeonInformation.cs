namespace Marrowfel;

/// <summary>Common settings of one dungeon kind.</summary>
public sealed class DungeonInformation
{
    /// <summary>Dungeon kind (key).</summary>
    public EDungeonType Dungeon_type;

    /// <summary>Slot award id whose Value is the payment per point.</summary>
    public string lowgift = "";

    /// <summary>Hero health bonus in percent (read divided by 100).</summary>
    public float role_hp;

    /// <summary>Daily entry counts, as numbers in text.</summary>
    public string[] into_num = [];

    /// <summary>Starting value of the run's countdown.</summary>
    public int time;
}
