namespace Marrowfel;

/// <summary>Which equipment piece a hero class shows from a level on.</summary>
public sealed class EquipAppearance
{
    /// <summary>Row number.</summary>
    public int ID;

    /// <summary>Equipment level from which the row applies.</summary>
    public int Level;

    /// <summary>Slot (key of the grouping).</summary>
    public EEquipType type;

    /// <summary>Entries of a hero weapon class number (ERoleType) and an equipment id joined by "_".</summary>
    public string[] Appearance = [];
}
