namespace Marrowfel;

/// <summary>One stage (wave) of a chapter; the position in its list is the stage index within the chapter.</summary>
public sealed class NodeConfig
{
    /// <summary>Stage id.</summary>
    public int ID;

    /// <summary>Stage group (key of the grouping).</summary>
    public int Node;

    /// <summary>Caption of the stage, a stage number and a total joined by "/".</summary>
    public string Progress = "";

    /// <summary>Monsters in the wave.</summary>
    public int MonsterNumber;

    /// <summary>
    /// Per monster: 1 takes the monster from LevelScene.MonsterId, any other value from LevelScene.BoxMonster.
    /// </summary>
    public int[] MonsterType = [];

    /// <summary>Per monster: index into that monster list.</summary>
    public int[] MonsterIdOff = [];
}
