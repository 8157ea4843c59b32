namespace Marrowfel;

/// <summary>What a dying monster may drop.</summary>
public sealed class MonsterDropPool
{
    /// <summary>Drop pool id.</summary>
    public string ID = "";

    /// <summary>Item ids of the reward triple.</summary>
    public int[] Item_id = [];

    /// <summary>Goods kinds.</summary>
    public EGoodsType[] EGoodsType = [];

    /// <summary>Amounts.</summary>
    public int[] Number = [];
}
