namespace Marrowfel;

/// <summary>One floor of the tower.</summary>
public sealed class TowerDungeon
{
    /// <summary>Floor.</summary>
    public int level;

    /// <summary>Background template name.</summary>
    public string Scene = "";

    /// <summary>Monster ids of the bosses.</summary>
    public string[] boss_id = [];

    /// <summary>Boss level.</summary>
    public int boss_level;

    /// <summary>Strength id.</summary>
    public int MonsterStrength;

    /// <summary>Item ids of the floor's reward triple.</summary>
    public int[] gift = [];

    /// <summary>Goods kinds.</summary>
    public EGoodsType[] AwardType = [];

    /// <summary>Amounts.</summary>
    public int[] AwardNum = [];
}
