namespace Marrowfel;

/// <summary>
/// One chapter of the campaign; the level flow takes the row at index chapter - 1 as the current chapter.
/// </summary>
public sealed class LevelConfig
{
    /// <summary>Battle scene of the chapter (LevelScene).</summary>
    public int SceneId;

    /// <summary>Chapter number (sort key).</summary>
    public int chapter;

    /// <summary>Stage group of the chapter: its stages are the NodeConfig rows of this Node.</summary>
    public int Node;

    /// <summary>Monster id of the chapter's boss.</summary>
    public string BossId = "";

    /// <summary>Level given to the chapter's monsters.</summary>
    public int Level;

    /// <summary>Drop pool of the boss.</summary>
    public string DropItemBoss = "";

    /// <summary>Sprite name of the chapter's icon (pass atlas).</summary>
    public string StageIcon = "";

    /// <summary>Item ids of the chapter-clear reward triple.</summary>
    public int[] Rewards = [];

    /// <summary>Goods kinds of the reward triple.</summary>
    public EGoodsType[] ActAward = [];

    /// <summary>Amounts of the reward triple.</summary>
    public int[] ActAwardNum = [];

    /// <summary>Time limit of the chapter's boss stage.</summary>
    public int Time;
}
