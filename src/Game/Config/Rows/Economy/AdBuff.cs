namespace Marrowfel;

/// <summary>Timed buffs granted for watching ads.</summary>
public sealed class AdBuff
{
    /// <summary>Buff level.</summary>
    public int Level;

    /// <summary>Coin bonus factor.</summary>
    public float CoinBuff;

    /// <summary>Attack bonus factor.</summary>
    public float AtkBuff;

    /// <summary>Health bonus factor.</summary>
    public float HpBuff;

    /// <summary>Ads watched to reach the level.</summary>
    public int AdvertisingNum;

    /// <summary>Buff duration in minutes (multiplied by 60 into seconds).</summary>
    public int Cd;
}
