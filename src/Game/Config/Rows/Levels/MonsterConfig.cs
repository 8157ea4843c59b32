namespace Marrowfel;

/// <summary>One monster of a wave, put together from the tables.</summary>
public sealed class MonsterConfig
{
    /// <summary>Monster id.</summary>
    public string MonsterID = "";

    /// <summary>Monster level.</summary>
    public int Level;

    /// <summary>Strength id.</summary>
    public int MonsterStrength;

    /// <summary>Spawn position (x, y).</summary>
    public int[] InitialPos = [];

    /// <summary>Drop chance.</summary>
    public float DropOdds;

    /// <summary>Drop pool id.</summary>
    public string DropItem = "";

    /// <summary>Drop pool of a boss.</summary>
    public string DropItemBoss = "";
}
