namespace Marrowfel;

/// <summary>How strong the monsters of the abyss are against the player's best hero.</summary>
public sealed class EquipDungeonlevel
{
    /// <summary>The hero's level (key).</summary>
    public int level;

    /// <summary>Not read by the game.</summary>
    public int Equipsuit;

    /// <summary>Strength id, before the floor adds its own.</summary>
    public int MonsterStrength;
}
