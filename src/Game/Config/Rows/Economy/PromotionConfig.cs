namespace Marrowfel;

/// <summary>A limited-time offer opened when a level is reached.</summary>
public sealed class PromotionConfig
{
    /// <summary>Offer number.</summary>
    public int gift_id;

    /// <summary>Level index at which the offer opens.</summary>
    public int gift_level;

    /// <summary>Duration of the offer, copied into its saved state.</summary>
    public int gift_time;

    /// <summary>Item ids of the reward triple.</summary>
    public int[] Reward = [];

    /// <summary>Goods kinds.</summary>
    public EGoodsType[] EGoodsType = [];

    /// <summary>Amounts.</summary>
    public int[] Number = [];

    /// <summary>Goods id of the purchase.</summary>
    public string goodsId = "";
}
