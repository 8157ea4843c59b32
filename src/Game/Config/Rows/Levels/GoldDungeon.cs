namespace Marrowfel;

/// <summary>The gold dungeon: a boss that can't fall pays for the damage that it takes.</summary>
public sealed class GoldDungeon
{
    /// <summary>Dungeon level.</summary>
    public int level;

    /// <summary>Background template name.</summary>
    public string Scene = "";

    /// <summary>Boss position (x, y).</summary>
    public int[] InitialPos = [];

    /// <summary>Boss candidates, each a monster id, a pick weight and a strength id joined by "_".</summary>
    public string[] boss_id = [];

    /// <summary>Where each step of damage ends, ascending.</summary>
    public int[] damage_section = [];

    /// <summary>Coins of each step, the least and the most joined by "_"; the highest step reached is paid.</summary>
    public string[] gold__section = [];
}
