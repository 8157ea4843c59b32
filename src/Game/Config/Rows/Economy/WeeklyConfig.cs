namespace Marrowfel;

/// <summary>A privilege card.</summary>
public sealed class WeeklyConfig
{
    /// <summary>Card number.</summary>
    public int Id;

    /// <summary>Card kind (free, week, month, permanent).</summary>
    public PrivilegeType Type;

    /// <summary>Extra hours of offline income while the card is active (multiplied by 3600 into seconds).</summary>
    public int OfflineTime;

    /// <summary>Income bonus factor.</summary>
    public float GoldYield;

    /// <summary>Item ids of the reward triple.</summary>
    public int[] Reward = [];

    /// <summary>Goods kinds.</summary>
    public EGoodsType[] EGoodsType = [];

    /// <summary>Amounts.</summary>
    public int[] Number = [];

    /// <summary>Diamonds granted with the card.</summary>
    public int Diamond;

    /// <summary>Goods id of the purchase.</summary>
    public string goodsId = "";
}
