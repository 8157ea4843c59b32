namespace Marrowfel;

/// <summary>The set bonus of equipment of one quality.</summary>
public sealed class Suit
{
    /// <summary>Row number.</summary>
    public int Id;

    /// <summary>Quality of the set (key).</summary>
    public EEquipQuality SuitId;

    /// <summary>Pieces needed for each bonus tier.</summary>
    public int[] SuitNub = [];

    /// <summary>Stat kind of each tier.</summary>
    public EEquipAttributeType[] SuitType = [];

    /// <summary>Amount of each tier.</summary>
    public float[] SuitValue = [];
}
