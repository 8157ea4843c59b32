namespace Marrowfel;

/// <summary>One level-cap break of a hero.</summary>
public sealed class RoleBreak
{
    /// <summary>Hero id (key of the grouping).</summary>
    public string ID = "";

    /// <summary>Quality tier of the break.</summary>
    public int Quality;

    /// <summary>The level that the hero has to reach for it, and doesn't pass without it.</summary>
    public int LevelLimit;

    /// <summary>Dust cost.</summary>
    public int DusCost;

    /// <summary>Attack bonus factor.</summary>
    public float AtkPercent;

    /// <summary>Defence bonus factor.</summary>
    public float DefPercent;

    /// <summary>Health bonus factor.</summary>
    public float HpPercent;

    /// <summary>1: the break also grants the bonuses below.</summary>
    public int IsSkill;

    /// <summary>Stat kinds of the granted bonuses.</summary>
    public EEquipAttributeType[] SkillType = [];

    /// <summary>Amounts, parallel to SkillType.</summary>
    public float[] SkillValue = [];

    /// <summary>Text key of the bonus description.</summary>
    public string SkillDes = "";
}
