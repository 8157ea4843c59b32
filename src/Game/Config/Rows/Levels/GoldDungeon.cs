namespace Marrowfel;

/// <summary>GoldDungeon.</summary>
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

    /// <summary>Damage thresholds of the reward bands.</summary>
    public int[] damage_section = [];

    /// <summary>Gold of the reward bands (not read by the game).</summary>
    public string[] gold__section = [];
}
