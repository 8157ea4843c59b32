namespace Marrowfel;

// The occasions that an attribution service is told of. Which token each has there is a setting.
partial class EventManager
{
    public const string Attribution_video_all = "video_all";
    public const string Attribution_video_end_4 = "video_end_4";
    public const string Attribution_video_end_8 = "video_end_8";
    public const string Attribution_video_end_14 = "video_end_14";
    public const string Attribution_Slot_10times = "Slot_10times";
    public const string Attribution_first_purchase = "first_purchase";
    public const string Attribution_second_purchase = "second_purchase";
    public const string Attribution_shop_diamond_2 = "shop_diamond_2";
    public const string Attribution_shop_diamond_3 = "shop_diamond_3";
    public const string Attribution_shop_diamond_4 = "shop_diamond_4";
    public const string Attribution_shop_diamond_5 = "shop_diamond_5";
    public const string Attribution_shop_diamond_6 = "shop_diamond_6";
    public const string Attribution_shop_diamond_7 = "shop_diamond_7";
    public const string Attribution_shop_promotion_1 = "shop_promotion_1";
    public const string Attribution_shop_promotion_2 = "shop_promotion_2";
    public const string Attribution_shop_promotion_3 = "shop_promotion_3";
    public const string Attribution_shop_promotion_4 = "shop_promotion_4";
    public const string Attribution_shop_promotion_5 = "shop_promotion_5";
    public const string Attribution_shop_promotion_6 = "shop_promotion_6";
    public const string Attribution_shop_promotion_7 = "shop_promotion_7";
    public const string Attribution_shop_promotion_8 = "shop_promotion_8";
    public const string Attribution_shop_prizewheel = "shop_prizewheel";
    public const string Attribution_shop_weekly = "shop_weekly";
    public const string Attribution_Pay_0_99 = "Pay_0_99";
    public const string Attribution_Pay_4_99 = "Pay_4_99";
    public const string Attribution_Pay_9_99 = "Pay_9_99";
    public const string Attribution_StoreBox1 = "StoreBox1";
    public const string Attribution_Achieve_30_Level = "Achieve_30_Level";
    public const string Attribution_Achieve_100_Level = "Achieve_100_Level";
    public const string Attribution_Achieve_200_Level = "Achieve_200_Level";
    public const string Attribution_Achieve_1000_Level = "Achieve_1000_Level";
}
