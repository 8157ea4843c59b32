namespace Marrowfel;

/// <summary>The equipment (abyss) dungeon.</summary>
public sealed class EquipDungeon
{
    /// <summary>Dungeon level.</summary>
    public int level;

    /// <summary>Background template name.</summary>
    public string Scene = "";

    /// <summary>Added to the monster level.</summary>
    public int LevelAdd;

    /// <summary>Added to the strength id.</summary>
    public int StrengthAdd;

    /// <summary>Dungeon buff ids offered.</summary>
    public string[] buffid = [];

    /// <summary>Pick weights, parallel to buffid.</summary>
    public int[] buff_weight = [];

    /// <summary>Monster count range, a minimum and a maximum joined by "_".</summary>
    public string random_num = "";

    /// <summary>Boss level.</summary>
    public int boss_level;

    /// <summary>Drop chance of each monster.</summary>
    public float dropodds;

    /// <summary>Drop table 1.</summary>
    public string[] gift_dropday1 = [];

    /// <summary>Weights of drop table 1.</summary>
    public string[] gift_weight1 = [];

    /// <summary>Drop table 2.</summary>
    public string[] gift_dropday2 = [];

    /// <summary>Weights of drop table 2.</summary>
    public string[] gift_weight2 = [];

    /// <summary>Drop table 3.</summary>
    public string[] gift_dropday3 = [];

    /// <summary>Weights of drop table 3.</summary>
    public string[] gift_weight3 = [];
}
