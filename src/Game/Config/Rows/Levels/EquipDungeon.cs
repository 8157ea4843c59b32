using OrvaneSDK;

namespace Marrowfel;

/// <summary>One floor of the abyss.</summary>
public sealed class EquipDungeon
{
    /// <summary>Dungeon level.</summary>
    public int level;

    /// <summary>Background template name.</summary>
    public string Scene = "";

    /// <summary>Added to the best hero's level for that of the monsters.</summary>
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

    /// <summary>The gifts of a weekday, one of which is won with the floor, and their weights.</summary>
    public (int[] Gifts, int[] Weights) GiftsOf(DayOfWeek day)
    {
        var (gifts, weights) = day switch
        {
            DayOfWeek.Sunday or DayOfWeek.Monday or DayOfWeek.Thursday => (gift_dropday1, gift_weight1),
            DayOfWeek.Tuesday or DayOfWeek.Friday => (gift_dropday2, gift_weight2),
            _ => (gift_dropday3, gift_weight3),
        };
        return ([.. gifts.Select(int.Parse)], [.. weights.Select(int.Parse)]);
    }

    /// <summary>The text that names the kind of a weekday's gifts.</summary>
    public static string KindOf(DayOfWeek day) => day switch
    {
        DayOfWeek.Sunday or DayOfWeek.Monday or DayOfWeek.Thursday => R.Strings.Pack_text_necklace,
        DayOfWeek.Tuesday or DayOfWeek.Friday => R.Strings.Pack_text_ring,
        _ => R.Strings.Pack_text_talisman,
    };
}
