namespace Marrowfel;

/// <summary>A sign-in reward.</summary>
public sealed class SignInConfig
{
    /// <summary>Row number.</summary>
    public int ID;

    /// <summary>Sign-in calendar kind.</summary>
    public int type;

    /// <summary>Day of the calendar (not read by the game).</summary>
    public int day_id;

    /// <summary>Item ids of the reward triple.</summary>
    public int[] Reward = [];

    /// <summary>Goods kinds.</summary>
    public EGoodsType[] EGoodsType = [];

    /// <summary>Amounts.</summary>
    public int[] Number = [];
}
