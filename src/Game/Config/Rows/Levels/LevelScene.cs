namespace Marrowfel;

/// <summary>A battle scene.</summary>
public sealed class LevelScene
{
    /// <summary>Scene id (key).</summary>
    public int SceneId;

    /// <summary>Name of the background template (group "MFCore_LevelBGs").</summary>
    public string Scene = "";

    /// <summary>Monster ids of the scene's normal monsters.</summary>
    public string[] MonsterId = [];

    /// <summary>Monster ids of the scene's other monsters.</summary>
    public string[] BoxMonster = [];
}
