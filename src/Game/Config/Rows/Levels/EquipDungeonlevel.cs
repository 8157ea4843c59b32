namespace Marrowfel;

/// <summary>EquipDungeonlevel.</summary>
public sealed class EquipDungeonlevel
{
    /// <summary>Dungeon level (key).</summary>
    public int level;

    /// <summary>Not read by the game.</summary>
    public int Equipsuit;

    /// <summary>Strength id of the level.</summary>
    public int MonsterStrength;
}
