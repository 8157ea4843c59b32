namespace Marrowfel;

/// <summary>One floor of the diamond dungeon.</summary>
public class DiamondDungeon
{
    /// <summary>Dungeon level.</summary>
    public int level;

    /// <summary>Background template name.</summary>
    public string Scene = "";

    /// <summary>Monster ids of the bosses.</summary>
    public string[] boss_id = [];

    /// <summary>Boss positions, two numbers (x, y) per boss.</summary>
    public int[] InitialPos = [];

    /// <summary>Level of each boss.</summary>
    public int[] boss_level = [];

    /// <summary>Strength id of each boss.</summary>
    public int[] MonsterStrength = [];

    /// <summary>Energy for the reel that the floor gives, the least and the most joined by "_".</summary>
    public string power = "";
}
