namespace Marrowfel;

/// <summary>One upgrade level of an equipment slot.</summary>
public sealed class EquipLevelData
{
    /// <summary>Equipment level.</summary>
    public int Level;

    /// <summary>Slot.</summary>
    public EEquipType type;

    /// <summary>Stones to upgrade from this level.</summary>
    public int strengthenCost;

    /// <summary>Extra stones of a break step; above 0 marks a break level.</summary>
    public int BreakCost;

    /// <summary>Attack bonus at this level.</summary>
    public int Atk;

    /// <summary>Defence bonus.</summary>
    public int Def;

    /// <summary>Health bonus.</summary>
    public int Hp;
}
