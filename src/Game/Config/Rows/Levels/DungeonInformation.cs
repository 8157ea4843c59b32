namespace Marrowfel;

/// <summary>Common settings of one dungeon kind.</summary>
public sealed class DungeonInformation
{
    /// <summary>Dungeon kind (key).</summary>
    public EDungeonType Dungeon_type;

    /// <summary>Slot award id whose Value is the payment per point.</summary>
    public string lowgift = "";

    /// <summary>Health that heroes regain between two floors, in percent.</summary>
    public float role_hp;

    /// <summary>The entries of a day: how each is paid, an EnterType, and its price, joined by "_".</summary>
    public string[] into_num = [];

    /// <summary>Seconds of a run.</summary>
    public int time;
}
